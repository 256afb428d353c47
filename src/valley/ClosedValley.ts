import { butterflyCost } from '../record/butterflyCost';
import { PlainScreen } from '../ui/PlainScreen';

/** Until the valley can be decorated, its butterflies come by themselves: without them no more scenes would open. */
export class ClosedValley extends PlainScreen {
  constructor() {
    super('The valley');
  }

  protected override news(): string {
    const { config, saveGameManager } = this.game;
    const scenes = 2;
    const gift = scenes * butterflyCost(config.global.selected_chapter);
    if (config.butterflies >= gift / scenes) return super.news();
    config.butterflies += gift;
    saveGameManager.saveGame();
    return `${super.news()}\nUntil then its butterflies come to you: here are ${gift}!`;
  }
}
