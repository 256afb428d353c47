/*
 * Lays three closed boxes over the game and pays out what is in them. The first press on a box
 * enters the goods of all three into the purse, without news, and takes the cross away. That press
 * and the two after it then play the opening of the box that was pressed. After the third opening
 * the map may be explained, and a tap anywhere leaves. Leaving destroys the layer first and then
 * hands the goods to `onClose`, so the receiver acts when the boxes are gone.
 */
import { type Pressable, pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import { type DrawnReward, drawnGoods } from '../../record/drawnReward';
import type { Goods } from '../../record/goods';
import { addButton } from '../../ui/addButton';
import { addScenery } from '../../ui/addScenery';
import { playForever } from '../../ui/playForever';
import { playOnce } from '../../ui/playOnce';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { tell } from '../../ui/popUps/tell';
import { offerStep } from '../../ui/walkthrough/steps';

/**
 * The index of a place is also the index of its box and of its gift, and the length tells when the
 * last box is open. Another place therefore needs another gift, in `welcome` as well as in the
 * draw.
 */
const places = [205, 512, 815];
/** What every player finds in her first boxes. */
const welcome: readonly DrawnReward[] = [
  { name: 'coins', value: 30 },
  { name: 'map', value: 1 },
  { name: 'bricks', value: 4 },
];
const ease = 'Exponential.Out';

/** Three boxes, each with a gift. With the first tap all three gifts are the player's; she opens them one by one. */
export class SurpriseBoxes extends PopUpLayer {
  /**
   * Unset until a box is pressed. This is how `open` knows that it is the first, and how `leave`
   * knows that there is nothing to hand on.
   */
  private gifts?: readonly DrawnReward[];
  private readonly boxes: Picture[];
  private readonly cross: Picture;
  private opened = 0;
  /**
   * The picture of the map that came out, if one did; `explainMap` points at it.
   */
  private map?: Picture;

  constructor(
    game: Game,
    /** Hears what came out, when the player puts the boxes away, and lets it fly into the bar. */
    private readonly onClose: (goods: Goods) => void,
  ) {
    super(game);
    const { config, game_width, sounds } = game;
    sounds.play('show_surprise_audio');
    addScenery(game, 'surprise_boxes_bg', this);
    game.popUps.cover(this);
    const title = { x: game_width / 2, anchor: 0.5, parent: this };
    new Label('Click on the boxes and earn gifts', { ...title, y: centred(game, 0, 84).y, size: 30, fill: '#f8c562' });
    new Label('Surprise Boxes', { ...title, y: centred(game, 0, 132).y, size: 60 });
    this.boxes = places.map((x, at) => this.addBox(x, at));
    // The way out for a player who opens nothing. `take` destroys it, so it works only before the
    // first box.
    this.cross = addButton(game, 'btn_cancel', { x: game_width - 56, y: 46, parent: this, onPress: () => this.leave() });
    if (config.global.daily_gift_sent) tell(game, 'You just earned\nDaily gift');
    // Cleared as soon as it has been read, so the message doesn't return with the next boxes.
    config.global.daily_gift_sent = false;
  }

  private addBox(x: number, at: number): Picture {
    const box = new Picture('box_closed', { ...centred(this.game, x, 445), anchor: { x: 0.5, y: 1 }, parent: this });
    const press: Pressable = pressable(box);
    press.onDown.addOnce(() => {
      // One press per box. A second one would raise `opened` again, and the end would come while
      // another box is still closed.
      press.enabled = false;
      this.open(at);
    });
    return box;
  }

  /** Drawn only now, so that a look at the boxes costs nothing. */
  private take(): readonly DrawnReward[] {
    const { challengeManager, config, purse, rewards } = this.game;
    const { global } = config;
    const drawn = rewards.draw('box');
    // Must be read before `earn`, since `change` sets this very flag: the first boxes hold
    // `welcome`, later ones the draw.
    const gifts = global.openSurpriseBox ? drawn : welcome;
    // The goods are the player's from here on. Without the cross she can't leave before she has
    // seen the three of them.
    this.cross.destroy();
    const change = () => {
      global.openSurpriseBox = true;
      challengeManager.count({ surprise_box_opened: true });
    };
    // The price of one box is in the same entry as the gifts, so neither is booked without the
    // other. `isSecret` keeps the bar at its old numbers until the goods are dispatched.
    purse.earn({ ...drawnGoods(gifts), surprise_boxes: -1 }, { change, isSecret: true });
    return gifts;
  }

  private open(at: number): void {
    // `??=` calls `take` for the first box and leaves it out for the other two, which find their
    // gift by index.
    this.gifts ??= this.take();
    const { game } = this;
    const { clock, sounds } = game;
    const { name, value } = this.gifts[at];
    const box = this.boxes[at];
    const { x, y } = box;
    const rising = { x, y: centred(game, 0, 296).y, anchor: 0.5, alpha: 0, parent: this };
    const top = centred(game, 0, 276).y;
    sounds.play('suprise_box_open_audio');
    playOnce('diamonds_explosion', this, { x, y: y - 169 }, 40);
    const light = new Picture('suprise_highlight', rising);
    const sparkles = playForever('suprise_boxes_particles', 20, { ...rising, y: centred(game, 0, 321).y });
    const gift = new Picture(`suprise_boxes_${name}`, rising);
    // Light and gift start unseen at 296 and rise by 20 to 276 while they fade in.
    for (const part of [light, gift]) clock.tween(part, { y: top, alpha: 1 }, 500, { ease });
    clock.tween(sparkles, { alpha: 1 }, 300);
    const outline = { color: '#5b2a4a', width: 5 };
    const amount = new Label(`+${value}`, { x, y: y - 169, size: 40, outline, anchor: 0.5, parent: this });
    clock.tween(amount, { y: y - 245 }, 500, { ease });
    box.show('box_opened').alpha = 0.8;
    this.opened += 1;
    if (name === 'map') this.map = gift;
    // With three places the first and second box end here; the third goes on to the explanation
    // and the way out.
    if (this.opened < places.length) return;
    this.explainMap();
    this.letGo();
  }

  /** Once, unless the player has learned of maps before. */
  private explainMap(): void {
    const { game, map } = this;
    const { global } = game.config;
    if (!map || global.surprise_box_first_map || global.walkthrough_map.pass) return;
    offerStep(game, 'first_map_surprise', map, { angle: 'down', darkLayer: true, lit: map });
    // Each of the two flags is enough to keep this step from coming again. Setting both also
    // counts the walkthrough of maps as done.
    global.surprise_box_first_map = true;
    global.walkthrough_map.pass = true;
  }

  private letGo(): void {
    const { clock, game_width, game_height } = this.game;
    const place = { x: game_width / 2, y: game_height - 52, anchor: 0.5, alpha: 0, parent: this };
    const hint = new Label('Click anywhere to continue', { ...place, size: 22, fill: '#f8c562' });
    // Added last, so this unseen picture lies above the boxes and takes a tap wherever it lands.
    const screen = new Picture('transp', { width: game_width, height: game_height, alpha: 0, parent: this });
    const listen = () => pressable(screen).onDown.addOnce(() => this.leave());
    // Listening starts when the hint has faded in, half a second later. A hasty second tap on the
    // last box thus doesn't close the layer before its gift is seen.
    clock.tween(hint, { alpha: 1 }, 500, { onEnd: listen });
  }

  private leave(): void {
    this.game.sounds.play('button_clicked_audio');
    this.destroy();
    this.onClose(drawnGoods(this.gifts ?? []));
  }
}
