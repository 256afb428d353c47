/*
 * Builds a drawer of controls on the pretended phone's screen, closed at first. Whoever owns it
 * adds buttons, boxes, choices and lists, which stand in the order of the calls, and hands over a
 * function for each. The controls only call these functions and keep no state beyond what their
 * elements show. Notes of the game gather in a log.
 */
import { element } from './element';
import type { PhoneScreen } from './PhoneScreen';

const longestLog = 30;

/** The drawer at the edge of the page from which the phone's events are fired by hand. */
export class ControlPanel {
  private readonly panel = element('section', { className: 'panel', hidden: true });
  private readonly log = element('ul');

  constructor(screen: PhoneScreen, title: string) {
    const toggle = () => {
      this.panel.hidden = !this.panel.hidden;
    };
    this.panel.append(element('h3', { textContent: title }));
    // The handle stands beside the panel and not in it, or it would vanish with the closed drawer.
    screen.put(this.panel, element('button', { className: 'handle', textContent: '▸', title, ariaLabel: title, onclick: toggle }));
  }

  button(name: string, onclick: () => void): void {
    this.panel.append(element('button', { className: 'push', textContent: name, onclick }));
  }

  toggle(name: string, checked: boolean, onChange: (checked: boolean) => void): void {
    // The handler reads the box when it is changed, by which time the constant is set.
    const box = element('input', { type: 'checkbox', checked, onchange: () => onChange(box.checked) });
    this.panel.append(element('label', {}, name, box));
  }

  choice<Option extends string>(name: string, options: readonly Option[], onChange: (option: Option) => void): void {
    // The cast holds because the list offers nothing but the given options.
    const list = element('select', { onchange: () => onChange(list.value as Option) });
    list.append(...options.map((option) => element('option', { textContent: option })));
    this.panel.append(element('label', {}, name, list));
  }

  /** A list that is filled anew with each call of the function it gives. */
  list(name: string): (rows: readonly { text: string; action: string; onclick: () => void }[]) => void {
    const list = element('ul');
    const section = element('div', { hidden: true }, element('h3', { textContent: name }), list);
    this.panel.append(section);
    // The rows replace the former ones entirely, so callers pass the full list each time. With no
    // rows the heading disappears too.
    return (rows) => {
      section.hidden = rows.length === 0;
      const items = rows.map(({ text, action, onclick }) =>
        element('li', {}, text, element('button', { className: 'push', textContent: action, onclick })),
      );
      list.replaceChildren(...items);
    };
  }

  /** Shows what the game has told the phone, the latest first. */
  note(text: string): void {
    // The log and its heading join the panel with the first note, below whatever was added before
    // it.
    if (!this.log.isConnected) this.panel.append(element('h3', { textContent: 'Reports of the game' }), this.log);
    this.log.prepend(element('li', { textContent: text }));
    // Each note adds one line, so removing one is enough: the 31st pushes out the oldest.
    if (this.log.childElementCount > longestLog) this.log.lastChild!.remove();
  }
}
