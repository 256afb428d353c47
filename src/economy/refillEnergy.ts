/*
 * Credits a gift to the purse at once, then presents it in a pop-up. The buttons therefore don't
 * decide whether she gets the gift, only when the rest of the game hears of it: each ends in
 * `claimed`, which dispatches `purse.changed` with the goods and calls `onEnd`. The doubling
 * button first waits for an advert, and adds a second portion itself if none came.
 */
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { Goods } from '../record/goods';
import { addButton } from '../ui/addButton';
import { addOrvia } from '../ui/addOrvia';
import { addScenery } from '../ui/addScenery';
import { Color } from '../ui/enums';
import { playForever } from '../ui/playForever';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { goodsOf, type Reward } from './Reward';

const freePlays: Reward = { name: 'freePlays', value: 10 };

const gifts = {
  energy: {
    panel: 'popup_energy_refill',
    invitation: "Don't stop now, there is still plenty to do!",
    gift: 'Take this free Energy Bar!',
    claim: 'fivestar_btn_claim',
    goods: { energy: 300 },
    mark: 'free_energy_refill',
  },
  'free plays': {
    panel: 'popup_energy_refill_energized',
    invitation: "Save your energy, don't stop now!",
    gift: 'Take these free plays!',
    claim: 'btn_free_plays',
    goods: goodsOf(freePlays),
    mark: 'free_energized_bar',
  },
} as const;
/**
 * A new entry in `gifts` is a new kind here too. Its `mark` must be a field of the record that can
 * be set to true.
 */
export type EnergyGift = keyof typeof gifts;

/** Helps a player who has run out of energy: with a whole bar or with free plays, which an advert doubles. */
export function refillEnergy(game: Game, kind: EnergyGift, onEnd: () => void): void {
  const { clock, config, game_height, game_width, purse, shell, sounds } = game;
  const { panel: picture, invitation, gift, claim, goods, mark } = gifts[kind];
  const change = () => {
    config[mark] = true;
  };
  // This comes before anything is drawn, so the goods don't depend on an answer to the pop-up.
  purse.earn(goods, { change, isSecret: true });
  sounds.play('show_popup_audio');

  const [x, y] = [game_width / 2, game_height / 2];
  const parent = new PopUpLayer(game);
  const backdrop = new Group({ alpha: 0, parent });
  addScenery(game, 'new_chapter_bg', backdrop);
  const orvia = addOrvia(game, x - 385, backdrop, 0);
  clock.tween(backdrop, { alpha: 1 }, 500);

  const panel = new Picture(picture, { x, y: y + 16, anchor: 0.5, scale: 0, parent });
  playForever('new_chapter_available_title_animation', 12, { y: -125, anchor: 0.5, parent: panel });
  const written = { fill: Color.ORVIA_BLACK, wrap: 520, anchor: 0.5, parent: panel };
  new Label(invitation, { ...written, y: -81, size: 26 });
  new Label(gift, { ...written, y: 82, size: 29 });
  // Decided once, when the pop-up opens. An advert that finishes loading later adds no second
  // button.
  const canDouble = kind === 'free plays' && shell.adverts?.isLoaded();
  // `picture` and `x` hide the outer ones here: this `x` counts from the middle of the panel, not
  // of the screen.
  const addAnswer = (picture: string, x: number, answer: () => void) => {
    const onPress = () => {
      // The layer goes first, so that whatever the answer opens doesn't share the screen with it.
      parent.destroy();
      answer();
    };
    addButton(game, picture, { x, y: 134, parent: panel, onPress });
  };
  const claimed = (got: Goods) => {
    purse.changed.dispatch(got);
    onEnd();
  };
  // A single button sits in the middle, two sit 128 to either side.
  addAnswer(claim, canDouble ? -128 : 0, () => claimed(goods));
  if (canDouble) addAnswer('btn_free_plays_double', 128, () => void doublePlays(game).then(claimed));
  const showOrvia = () => clock.tween(orvia, { alpha: 1 }, 300);
  // The panel grows from scale 0, and Orvia, added with alpha 0, fades in only when it has
  // finished.
  clock.tween(panel, { scale: { x: 1, y: 1 } }, 1000, { ease: 'Elastic.Out', onEnd: showOrvia });
}

/** Who can't be shown the advert gets twice as many all the same. */
async function doublePlays({ purse, show }: Game): Promise<Goods> {
  const got = await show.advert('Energized Bar double reward', freePlays);
  if (got) return goodsOf(got);
  purse.earn(goodsOf(freePlays), { isSecret: true });
  // The first 10 plays were credited when the pop-up opened and 10 more just now, so 20 are
  // announced.
  return { freePlays: 2 * freePlays.value };
}
