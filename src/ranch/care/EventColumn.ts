/*
 * Draws a horse's events as a column of frames near the right edge and hangs a start bubble beside
 * the next event while the horse is ready. The frames are built once, in the constructor, from the
 * events as they stand then; refresh later changes only the progress bar and the bubble. Presses
 * are not acted on here but handed to the owner through onLook and onStart. After the horse's
 * progress or readiness changes, refresh has to be called for the column to follow.
 */
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';
import { isReady } from '../../record/horses';
import { addButton } from '../../ui/addButton';
import { Countdown } from '../../ui/Countdown';
import { Color } from '../../ui/enums';
import { shortClockText } from '../../ui/timeTexts';
import { eventsOf, type HorseEvent, readyTimeLeft } from '../horses/events';
import { CareBar } from './CareBar';
import { Shine } from './Shine';

/** Middles of the four frames; the golden one stands apart. */
const heights = [128, 256, 384, 544] as const;
const fromEdge = 98;

interface ColumnOptions {
  parent: Group;
  onLook: (event: HorseEvent) => void;
  onStart: (event: HorseEvent) => void;
}

/** The events of the horse's cycle, and how near the next one is. */
export class EventColumn extends Group {
  /** With which the player sends the horse off, when it is ready. */
  start?: Picture;
  private bar?: CareBar;
  private bubble?: Group;

  constructor(
    private readonly game: Game,
    private readonly horse: HorseRecord,
    private readonly options: ColumnOptions,
  ) {
    super({ x: game.game_width - fromEdge, parent: options.parent });
    // Must run before refresh, which fills the bar that addEvent keeps for the next event. An
    // event's place in the list picks its height, so the third lies at 384; a list longer than
    // heights would get no y.
    eventsOf(game.config.global, horse).forEach((event, at) => this.addEvent(event, heights[at]));
    this.refresh();
  }

  refresh(isNew = false): void {
    this.bar?.show(this.horse.progress, isNew);
    const event = eventsOf(this.game.config.global, this.horse).findIndex(({ state }) => state === 'next');
    // Goes on only when readiness and bubble disagree. Repeated calls therefore neither rebuild a
    // standing bubble nor replay its entrance.
    if (isReady(this.horse) === Boolean(this.bubble)) return;
    this.bubble?.destroy();
    // Both go together, since the button lies in the bubble. A reference left behind would make
    // the check above take the destroyed bubble for a standing one.
    this.bubble = this.start = undefined;
    if (isReady(this.horse) && event >= 0) this.offerStart(eventsOf(this.game.config.global, this.horse)[event], heights[event]);
  }

  private addEvent(event: HorseEvent, y: number): void {
    const { isGolden, picture, state, title } = event;
    const frame = new Group({ y, parent: this });
    // Added before the button, so that it is drawn behind it.
    if (state === 'next') new Shine({ scale: 1.15, parent: frame });
    const look = { parent: frame, onPress: () => this.options.onLook(event) };
    addButton(this.game, isGolden ? 'golden_event_thumb' : 'normal_event_thumb', look);
    new Picture(picture, { y: -1, anchor: 0.5, width: 110, height: 60.5, alpha: state === 'locked' ? 0.5 : 1, parent: frame });
    new Label(title, { y: -44, size: 17, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: frame }).fitInto(116);
    if (state === 'locked') {
      new Picture('event_locked', { anchor: 0.5, parent: frame });
      return;
    }
    const bar = new CareBar(this.game, { y: 41, parent: frame });
    // Only the next event's bar is kept for refresh; the bar of an event already passed is filled
    // once and stays full.
    if (state === 'next') this.bar = bar;
    else {
      bar.show(1);
      new Picture('runch_progress_bar_completed', { x: 44, y: 24, anchor: 0.5, parent: frame });
    }
  }

  private offerStart(event: HorseEvent, y: number): void {
    const { game, horse } = this;
    const { global } = game.config;
    const bubble = new Group({ x: -164, y: event.isGolden ? y + 3.5 : y, parent: this });
    this.bubble = bubble;
    new Picture('start_event_panel', { anchor: 0.5, parent: bubble });
    const written = { x: -8, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: bubble };
    const text = 'Start the event while the horse is ready';
    new Label(text, { ...written, y: -38, size: 16, wrap: 138 }).fitInto(138, 42);
    new Countdown(game, {
      ...written,
      y: 0,
      size: 20,
      // Without a time left, infinity stands in for it, and the text below turns that into dashes
      // instead of a clock.
      left: () => readyTimeLeft(global, horse) ?? Number.POSITIVE_INFINITY,
      text: (seconds) => (seconds === Number.POSITIVE_INFINITY ? '- - : - -' : shortClockText(seconds)),
    });
    this.start = addButton(game, 'btn_start_event', { x: -8, y: 36, parent: bubble, onPress: () => this.options.onStart(event) });
    // Starts at nothing and springs to full size in half a second, going slightly past it on the
    // way.
    bubble.scale.set(0);
    game.clock.tween<Group>(bubble, { scale: { x: 1, y: 1 } }, 500, { ease: 'Back.Out' });
  }
}
