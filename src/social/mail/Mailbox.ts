import { Rectangle } from 'pixi.js';
import type { Group } from '../../engine/Group';
import { topModal } from '../../engine/input/modals';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addBadge } from '../../ui/addBadge';
import { addButton } from '../../ui/addButton';
import { addScenery } from '../../ui/addScenery';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { LetterList } from './LetterList';
import { PresentList } from './PresentList';

/** So long goods are on their way from a letter. */
const flight = 2000;

type Tab = 'messages' | 'social';

/** The player's letters, and the presents of her friends. */
export class Mailbox extends PopUpLayer {
  private tab: Tab = 'messages';
  private readonly buttons: { readonly [Name in Tab]: Picture };
  private readonly window: Rectangle;
  private list?: Group;
  private badge?: Picture;

  constructor(game: Game) {
    super(game);
    const { config, game_width, game_height, refreshSocialVisits, sounds } = game;
    const [x, y] = [game_width / 2, game_height / 2];
    sounds.play('show_popup_audio');
    addScenery(game, 'message_box_bg', this);
    new Picture('pannel', { x, y: y + 48, anchor: 0.5, parent: this });
    this.window = new Rectangle(x - 390, y - 177, 780, 442);

    const turn = () => this.open(this.tab === 'messages' ? 'social' : 'messages');
    const tabButton = (tab: Tab, at: number) => {
      const place = { x: x + at, y: y - 193, anchor: { x: 0.5, y: 1 }, parent: this };
      return addButton(game, `tab_btn_${tab}_closed`, { ...place, onPress: turn });
    };
    this.buttons = { messages: tabButton('messages', -206), social: tabButton('social', 168) };
    addButton(game, 'btn_cancel2', { x: x + 389, y: y - 194, parent: this, onPress: () => this.destroy() });

    refreshSocialVisits.addUntilGone(this.refresh, this);
    const hasNews = [...config.customMessages, ...config.global.activeMessages].some(({ read }) => !read);
    this.open(config.socialVisits.length > 0 && !hasNews ? 'social' : 'messages');
  }

  /** Makes way for what flies from a letter to the counters, and is there again where she was, unless she has opened something else. */
  stepAside(): void {
    this.visible = false;
    this.game.clock.after(flight, () => {
      if (this.destroyed) return;
      if (topModal()) this.destroy();
      else this.visible = true;
    });
  }

  private open(tab: Tab): void {
    const { game, buttons, window } = this;
    this.tab = tab;
    for (const name of ['messages', 'social'] as const) buttons[name].show(`tab_btn_${name}_${name === tab ? 'opened' : 'closed'}`);
    this.list?.destroy();
    this.list = tab === 'messages' ? new LetterList(game, this, window) : new PresentList(game, this, window);
    this.showCount();
  }

  /** Presents have come, or the player has signed in, while she looks. */
  private refresh(): void {
    if (this.tab === 'social') this.open('social');
    else this.showCount();
  }

  /** How many presents wait behind the other tab. */
  private showCount(): void {
    this.badge?.destroy();
    this.badge = undefined;
    const { length } = this.game.config.socialVisits;
    if (this.tab === 'messages' && length > 0) this.badge = addBadge(length, { x: 149, y: -36 }, this.buttons.social);
  }
}
