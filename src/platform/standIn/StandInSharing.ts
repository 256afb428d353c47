/*
 * Plays the phone's sharing sheets as cards that show what would be shared. 'Cancel' rejects in
 * both methods; otherwise share resolves with the chosen app, and shareToSocialNetwork with
 * nothing.
 */
import type { SharedContent, Sharing } from '../AppShell';
import { element } from './element';
import type { PhoneScreen } from './PhoneScreen';

export class StandInSharing implements Sharing {
  constructor(private readonly screen: PhoneScreen) {}

  async share({ subject = '', link = '', picture }: SharedContent): Promise<string> {
    // Missing parts are filtered out before joining, so a link without a subject does not begin
    // with a blank line. The card's style keeps the line break between the two.
    const words = element('p', { textContent: [subject, link].filter(Boolean).join('\n') });
    const content = picture ? element('div', {}, element('img', { src: picture }), words) : words;
    const answer = await this.screen.ask('Share', content, ['Cancel', 'An app without a name', 'Messages']);
    if (answer === 'Cancel') throw new Error('Nothing was shared');
    // Covers the app that does not tell its name: the sharing counts as done, but no name is
    // given.
    return answer === 'Messages' ? answer : '';
  }

  async shareToSocialNetwork(picture: string): Promise<void> {
    const answer = await this.screen.ask('Social network', element('img', { src: picture }), ['Cancel', 'Post']);
    if (answer === 'Cancel') throw new Error('Nothing was shared');
  }
}
