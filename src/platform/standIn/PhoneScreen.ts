import { element } from './element';
import { style } from './style';

/** What a phone's own system shows over the game. Its styles and the page's don't touch each other. */
export class PhoneScreen {
  private readonly layer: ShadowRoot;

  constructor() {
    const host = element('div');
    host.style.cssText = 'position: fixed; inset: 0; z-index: 10; pointer-events: none';
    this.layer = host.attachShadow({ mode: 'open' });
    this.layer.append(element('style', { textContent: style }));
    document.body.append(host);
  }

  put(...nodes: Node[]): void {
    this.layer.append(...nodes);
  }

  /** Asks the player and gives the answer that was tapped; the last answer stands out. */
  ask<Answer extends string>(title: string, content: string | Node, answers: readonly Answer[]): Promise<Answer> {
    return new Promise((resolve) => {
      const choose = (answer: Answer) => {
        card.remove();
        resolve(answer);
      };
      const card = this.showCard(title, content, answers, choose);
    });
  }

  /** A card over the darkened game. Whoever shows it takes it away. */
  showCard<Answer extends string>(
    title: string,
    content: string | Node,
    answers: readonly Answer[],
    onAnswer: (answer: Answer) => void,
  ): HTMLElement {
    const buttons = answers.map((answer, index) => {
      const className = index === answers.length - 1 ? 'push gold' : 'push';
      return element('button', { className, textContent: answer, onclick: () => onAnswer(answer) });
    });
    const text = typeof content === 'string' ? element('p', { textContent: content }) : content;
    const choices = element('div', { className: 'answers' }, ...buttons);
    const card = element('section', { className: 'card' }, element('h2', { textContent: title }), text, choices);
    const veil = element('div', { className: 'veil' }, card);
    this.put(veil);
    return veil;
  }
}
