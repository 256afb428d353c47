/*
 * Lets the player feed, heal, brush and pet one horse, and send it to an event or sell it. A press
 * on a need goes through begin, which puts away the earlier work and lays out the new; the herd
 * then changes the record, and finish shows the result and any reward. Only one need is worked on
 * at a time, and its things are kept in work until rest destroys them. Time passing refreshes the
 * header and the events, while the buttons are refreshed by rest and finish. When the horse
 * leaves, part closes the screen before the record changes.
 */
import type { Container } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';
import { type CareNeed, careNeeds, horseAway, openNeeds } from '../../record/horses';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { tell } from '../../ui/popUps/tell';
import { offerStep, stepDone, teach } from '../../ui/walkthrough/steps';
import type { Care } from '../Herd';
import type { HorseEvent } from '../horses/events';
import { isFirstMeal } from '../horses/food';
import { showEvent } from '../popUps/showEvent';
import { CareButton } from './CareButton';
import { CareHeader } from './CareHeader';
import { EventColumn } from './EventColumn';
import { beginFeeding, besideHorse } from './feeding';
import { HorseFigure } from './HorseFigure';
import { askForStars, askToSell, askToStart } from './questions';
import { Shelf } from './Shelf';
import { Stroke } from './Stroke';
import { tellOfCoins } from './tellOfCoins';

/**
 * One height for each need, in the order of careNeeds.
 */
const heights = [185, 296.6, 407.2, 519.8] as const;
/** The horse's joy can be seen before a pop-up covers it. */
const joy = 900;
/** How the statistics know the needs, in their order. */
const interests = [
  ['pr1', 'feeding'],
  ['pr3', 'healing'],
  ['pr2', 'grooming'],
  ['pr4', 'petting'],
] as const;

interface CareOptions {
  /** With what to begin. */
  need?: CareNeed;
  /** The horse has gone: to its event, or to its buyer. */
  onGone: () => void;
  onClose: () => void;
}

/** One horse in its box, and the player with all that is good for it. */
export class CareScreen extends PopUpLayer {
  private readonly figure: HorseFigure;
  /** What the player works with lies between the horse and the walls. */
  private readonly workplace: Group;
  private readonly buttons: Record<CareNeed, CareButton>;
  private readonly events: EventColumn;
  private readonly header: CareHeader;
  private work: Container[] = [];

  constructor(
    game: Game,
    private readonly horse: HorseRecord,
    private readonly options: CareOptions,
  ) {
    super(game);
    const { clock, game_width: width, herd, recordClock, sounds } = game;
    // The visit goes into the record first, since the figure, the buttons and the header are all
    // built from the same horse.
    herd.visit(horse);
    sounds.play('show_popup_audio');
    const ground = new Picture('horse_selection_bg', { x: width / 2, anchor: { x: 0.5, y: 0 }, parent: this });
    pressable(ground).onTap.add(() => {
      // What explains her first meal is tapped away, not the food.
      if (this.buttons.pr1.isChosen && isFirstMeal(game.config.global)) return;
      // A tap beside the horse puts the work away. If she has still fed no horse, the lesson about
      // the first meal starts again.
      this.rest();
      this.teachFirstMeal();
    });
    this.figure = new HorseFigure(game, horse, this);
    this.workplace = new Group({ parent: this });
    pressable(new Picture('horse_selection_bg_panel_left', { parent: this }));
    pressable(new Picture('horse_selection_bg_panel_right', { x: width, anchor: { x: 1, y: 0 }, parent: this }));
    const onPress = (need: CareNeed) => this.begin(need);
    const button = (need: CareNeed, at: number) => new CareButton(game, horse, { need, y: heights[at], parent: this, onPress });
    this.buttons = Object.fromEntries(careNeeds.map((need, at) => [need, button(need, at)])) as Record<CareNeed, CareButton>;
    this.events = new EventColumn(game, horse, {
      parent: this,
      onLook: (event) => showEvent(game, event, horse.progress),
      onStart: (event) => this.start(event),
    });
    this.header = new CareHeader(game, horse, {
      parent: this,
      onWait: () => askForStars(game, horse),
      onSell: () => this.sell(),
      onClose: () => this.close(),
    });
    recordClock.passed.addUntilGone(this.refresh, this);
    this.alpha = 0;
    clock.tween<PopUpLayer>(this, { alpha: 1 }, 200);
    // The lesson about the first meal goes before the need she came for, and a need that has been
    // met meanwhile isn't begun.
    if (!this.teachFirstMeal() && options.need && openNeeds(horse).includes(options.need)) this.begin(options.need);
    this.teachStart();
  }

  override close(): void {
    super.close();
    const { clock, shell } = this.game;
    const open = openNeeds(this.horse);
    // Each word brings its own comma: with feeding and petting open, the statistics get "feeding,
    // petting, ".
    const missing = interests.filter(([need]) => open.includes(need)).map(([, word]) => `${word}, `);
    if (missing.length > 0) shell.analytics?.log('HorseInterest', { needs_not_satisfied: missing.join('') });
    // The screen lives on for the 200 ms of its fading, but onClose is called right away, so the
    // yard is up to date while it comes into view.
    clock.tween<PopUpLayer>(this, { alpha: 0 }, 200, { onEnd: () => this.destroy() });
    this.options.onClose();
  }

  private refresh(): void {
    this.header.refresh();
    this.events.refresh(true);
  }

  /** True when she has never fed a horse: then she is shown how that begins. */
  private teachFirstMeal(): boolean {
    const { buttons, game } = this;
    const isFirst = isFirstMeal(game.config.global);
    if (isFirst) teach(game, 'feed_horse_selection', buttons.pr1.button, besideHorse);
    return isFirst;
  }

  /** Puts away what the player works with. */
  private rest(): void {
    // Some of the things may be gone already, and those must not be destroyed twice.
    for (const thing of this.work) if (!thing.destroyed) thing.destroy();
    this.work = [];
    for (const need of careNeeds) {
      this.buttons[need].isChosen = false;
      // Bars that ran ahead of the record, as in brushing, fall back to what it says.
      this.buttons[need].refresh();
    }
  }

  private begin(need: CareNeed): void {
    // Has to come before the choice is marked, because rest takes the mark from every button.
    this.rest();
    this.buttons[need].isChosen = true;
    if (need === 'pr1') this.feed();
    else if (need === 'pr3') this.heal();
    else this.stroke(need);
  }

  private feed(): void {
    const { buttons, figure, game, horse, workplace: parent } = this;
    const onDone = (care: Care) => this.finish('pr1', care);
    // What beginFeeding returns is kept, so that rest can put it away.
    this.work = beginFeeding(game, { horse, figure, button: buttons.pr1, parent, onDone });
  }

  private heal(): void {
    const { figure, game, horse, workplace: parent } = this;
    const medicines = game.config.global.medicineItemsConf;
    const shelf = new Shelf(game, {
      title: 'Healing',
      horse: figure,
      first: 1,
      parent,
      wares: medicines.map(({ id, name, price }) => ({ name, price, picture: `horse_medicine_${id}`, missing: 0 })),
      // The wares are made from medicines in the same order, so the place on the shelf is also the
      // index of the medicine. Without enough coins heal gives undefined: the player is told, and
      // the need stays open.
      onGive: (at) => {
        const care = game.herd.heal(horse, medicines[at].price);
        if (!care) return tellOfCoins(game, 'heal');
        this.finish('pr3', care);
        return true;
      },
    });
    this.work = [shelf];
  }

  private stroke(need: 'pr2' | 'pr4'): void {
    const { buttons, figure, game, horse, workplace: parent } = this;
    const { walkthrough_drag_brush_selection: brush, walkthrough_drag_hand_selection: hand } = game.config.global;
    const stroke = new Stroke(game, {
      need,
      horse: figure,
      parent,
      // This moves only the bar; the record changes when the stroking is done and the herd is
      // told.
      onShare: (share) => buttons[need].bar.show(share, true),
      onDone: () => this.finish(need, game.herd.stroke(horse, need)),
      // The tool is put away and the bar falls back before the message; the same need is handed to
      // tell, to begin afresh from there.
      onStopped: (reason) => {
        this.rest();
        tell(game, reason, () => this.begin(need));
      },
    });
    this.work = [stroke];
    // Brush and hand teach the same movement, so once either step is passed neither is offered.
    if (!brush.pass && !hand.pass)
      offerStep(game, need === 'pr2' ? 'drag_brush_selection' : 'drag_hand_selection', stroke.tool, { angle: 'down' });
  }

  /** A need is met: the horse is glad, and so is the player. */
  private finish(need: CareNeed, { reward }: Care): void {
    const { buttons, figure, game, horse } = this;
    const { attention, challengeManager, clock } = game;
    const hasEaten = need === 'pr1';
    // Must run before rest: the button's refresh with true plays the animation while the tick is
    // still hidden. The plain refresh in rest then finds the same share and lets the bar go on
    // growing.
    buttons[need].refresh(true);
    figure.neigh();
    clock.after(hasEaten ? joy : 0, () => !this.destroyed && figure.rest());
    this.rest();
    this.refresh();
    // The needs are counted from 1 here, so the first of careNeeds is sent as 1.
    const facts = { horse_need_finished: { horse_id: Number(horse.horse_type), need_type_id: careNeeds.indexOf(need) + 1 } };
    const praise = () => {
      if (!reward) return;
      // The herd has already put the reward into the purse, in secret. This only announces it, so
      // nothing is lost if the screen is gone before the praise comes.
      const claim = () => game.purse.changed.dispatch(reward);
      if (this.destroyed) {
        claim();
        return;
      }
      const onEnd = () => {
        claim();
        // While another horse is away a ready one can't leave either.
        if (horse.eventCounter === null) this.close();
        else this.teachStart();
      };
      game.show.rewards({ look: 'care', goods: reward, text: 'You took good care of your horse!' }, onEnd);
    };
    // The challenges come first, then the pause for the horse's joy, and then the praise waits for
    // its turn with attention.
    challengeManager.did(facts, () => clock.after(joy, () => attention.ask(praise, { place: this })));
  }

  private teachStart(): void {
    const { start } = this.events;
    // The step is offered only if there is a start button and no horse is away.
    if (start && !horseAway(this.game.config.global))
      offerStep(this.game, 'event_horse_selection', start, { ...besideHorse, angle: 'left' });
  }

  private sell(): void {
    const { game, horse } = this;
    askToSell(game, horse, () => {
      // The coins come from where the horse stood in the yard.
      this.part(() => game.herd.sell(horse, { x: game.game_width / 2 + horse.x, y: game.game_height / 2 + horse.y }));
    });
  }

  private start(event: HorseEvent): void {
    const { game, horse } = this;
    // The step counts as done with the press, before she has answered the question.
    stepDone(game, 'event_horse_selection');
    askToStart(game, horse, event, () => this.part(() => game.herd.send(horse)));
  }

  /** The horse goes, and the player is back in the yard. */
  private part(go: () => void): void {
    // The order matters: close reads the open needs for the statistics while the record is still
    // untouched, and onGone comes last because it looks at what go has changed.
    this.close();
    go();
    this.options.onGone();
  }
}
