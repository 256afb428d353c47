/*
 * Puts an advert card over the game with a countdown and a cross. An interval counts down; when it
 * reaches zero it calls onEarned and adds a second button for closing. The cross and that button
 * share one `close`, which ends the promise. The promise does not tell whether the reward was
 * earned; only onEarned does.
 */
import { advertPicture } from './advertPicture';
import { drawing, element } from './element';
import type { PhoneScreen } from './PhoneScreen';

/**
 * Used for the number and for the ring's animation, so that both end together.
 */
const secondsToReward = 5;

/** Shows a pretended advert until the player closes it. Who closes it before the countdown ends earns nothing. */
export function playAdvert(screen: PhoneScreen, onEarned: () => void): Promise<void> {
  return new Promise((resolve) => {
    let left = secondsToReward;
    const number = element('span', { textContent: String(left) });
    const text = element('p', { textContent: 'A spoonful of summer, from the bees next door. Your reward is on its way ...' });
    const offer = element('div', { className: 'offer' }, ring(number), text);
    // Names the timer and the veil, which are declared further down. That works because it runs on
    // a click at the earliest, when both exist. Stopping the timer is what keeps an early closer
    // from earning the reward later.
    const close = () => {
      clearInterval(timer);
      veil.remove();
      resolve();
    };
    const cross = element('button', { className: 'cross', ariaLabel: 'Close the advert', onclick: close });
    cross.append(drawing('<svg viewBox="0 0 24 24"><path d="M4,4L20,20M20,4L4,20"/></svg>'));
    const card = element('section', { className: 'card advert' }, element('h2', { textContent: 'A short break' }), cross);
    card.append(drawing(advertPicture), offer);
    const veil = element('div', { className: 'veil' }, card);
    const timer = setInterval(() => {
      left -= 1;
      // The number starts at 5, and the ticks show 4, 3, 2, 1 and then the tick mark, five seconds
      // after the start.
      number.textContent = left > 0 ? String(left) : '✓';
      if (left > 0) return;
      // Without this the next second would pay the reward again and add another button.
      clearInterval(timer);
      text.textContent = 'Thank you for watching!';
      offer.append(element('button', { className: 'push gold', textContent: 'Continue', onclick: close }));
      onEarned();
    }, 1000);
    screen.put(veil);
  });
}

function ring(number: Node): HTMLElement {
  // pathLength makes the circle count as 100 long whatever its radius, which fits the dash of 100
  // and the `run` keyframes in style.ts.
  const circles = `<svg viewBox="0 0 66 66" stroke-width="7"><circle class="track" cx="33" cy="33" r="28"/>
    <circle class="run" cx="33" cy="33" r="28" pathLength="100" style="animation-duration: ${secondsToReward}s"/></svg>`;
  return element('div', { className: 'ring' }, drawing(circles), number);
}
