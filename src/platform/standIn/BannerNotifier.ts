/*
 * Puts notifications on the pretended phone's screen as banners, each a button with a bell and the
 * texts. Banners are kept by the notification's id, by which a tap or the scheduler takes them
 * away. A tap also calls the function given at the start.
 */
import type { LocalNotification } from '../AppShell';
import { drawing, element } from './element';
import type { PhoneScreen } from './PhoneScreen';
import type { Notifier } from './ScheduledNotifications';

const bell = `<svg viewBox="0 0 40 40"><circle cx="20" cy="20" r="19" fill="#2f9c8c"/>
  <path d="M9,27Q13,24 13,17Q13,10 20,10Q27,10 27,17Q27,24 31,27ZM17,29H23Q22,32 20,32Q18,32 17,29Z" fill="#fff6e3"/></svg>`;

/** Shows notifications as a phone does, at the top of the screen, until they are tapped. */
export class BannerNotifier implements Notifier {
  /**
   * Read anew at each call: turning it off stops new banners but leaves those on the screen.
   */
  allowed = true;
  private readonly banners = new Map<number, HTMLElement>();

  constructor(
    private readonly screen: PhoneScreen,
    private readonly onTap: () => void,
  ) {}

  isAllowed(): boolean {
    return this.allowed;
  }

  /** The player has made up her mind already. */
  async ask(): Promise<boolean> {
    return this.allowed;
  }

  show({ id, title, text }: LocalNotification): void {
    if (!this.allowed) return;
    const words = element('div', {}, element('b', { textContent: title }), element('span', { textContent: text }));
    const tap = () => {
      this.hide(id);
      this.onTap();
    };
    const banner = element('button', { className: 'banner', onclick: tap });
    banner.append(drawing(bell), words);
    this.banners.set(id, banner);
    this.screen.put(banner);
  }

  hide(id: number): void {
    // An id without a banner is fine; cancelling asks for that often, as most have not been shown
    // yet.
    this.banners.get(id)?.remove();
    this.banners.delete(id);
  }
}
