import type { Container } from 'pixi.js';
import type { Game } from '../../Game';
import type { WalkthroughKey } from '../../record';
import type { StepOptions } from '../../ui/walkthrough/StepOptions';

/** At this mood the dog is worth a word. */
const sadMood = 20;

/** The steps of the tutorial that explain how to play a scene. */
export class SceneTutorial {
  constructor(private readonly game: Game) {}

  /** Points a new player at the first thing to find; false when there is nothing to explain. */
  begin(first: Container | undefined, isFirstPlay: boolean): boolean {
    const { first_hog_completed, config } = this.game;
    const { global } = config;
    if (!first_hog_completed) {
      global.walkthrough_first_item.pass = false;
      global.walkthrough_event_click_on_dog.pass = false;
    }
    if (!first || !isFirstPlay || this.shownStep) return false;
    const { left, right, top, bottom } = first.getBounds();
    const target = { x: (left + right) / 2, y: (top + bottom) / 2 - 20 };
    const angle = target.x > this.game.game_width / 2 ? 'left' : 'right'; // where the bubble has room
    // Higher up, so that it covers nothing that is to be found on the lawn.
    return this.show('first_item', 'walkthrough_first_item', target, { designCoords: false, angle, drop: -180, lasts: true });
  }

  found(): void {
    const { attention, clock, config, hud, shell } = this.game;
    const { selected_level, zoom_used } = config.global;
    const step = this.shownStep;
    if (step === 'zoom_map') this.endZoomStep();
    if (step === 'first_item' || step === 'first_clue') this.hide();
    if (selected_level !== 3 || zoom_used) return;
    const key = shell.device.hasTouch ? 'walkthrough_zoom_map_mobile' : 'walkthrough_zoom_map';
    const explain = () => void this.show('zoom_map', key, { x: -120, y: 466.5 });
    clock.after(200, () => attention.ask(explain, { place: hud }));
  }

  zoomed(): void {
    this.game.config.global.zoom_used = true;
    if (this.shownStep === 'zoom_map') this.endZoomStep();
    else if (this.shownStep) this.hide();
  }

  hinted(): void {
    const { mood_points } = this.game.config;
    if (this.shownStep === 'first_hint') this.hide();
    if (mood_points <= sadMood) this.show('sad_dog', 'walkthrough_sad_dog', { x: 588, y: 534 }, { angle: 'up' });
  }

  private get shownStep(): string {
    return this.game.screen?.getComponent('walkthrough')?.shownStep ?? '';
  }

  private endZoomStep(): void {
    this.game.config.global.map_zoom_walk = true;
    this.hide();
  }

  private show(id: string, step: WalkthroughKey, target: { x: number; y: number }, options?: StepOptions): boolean {
    const { config, screen } = this.game;
    return screen?.getComponent('walkthrough')?.show(target, config.global[step], id, options) ?? false;
  }

  private hide(): void {
    this.game.screen?.getComponent('walkthrough')?.hide();
  }
}
