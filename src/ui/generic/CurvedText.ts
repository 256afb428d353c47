import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';

const rise = 4;
const skew = 0.05;
const shadow = { color: 'rgba(0, 0, 0, 0.5)', distance: 3, blur: 4 };

/** What a letter takes of the line; its shadow lies under the next one. */
const advance = ({ width }: Label) => width - shadow.distance;

/** A title whose letters stand on a shallow arch. It is centred on its place. */
export class CurvedText extends Group {
  constructor(text: string, { size = 54, ...placement }: Placement & { size?: number } = {}) {
    super(placement);
    const letters = [...text].map((letter, at) => {
      const angle = (Math.PI * at) / text.length;
      const label = new Label(letter, { size, shadow, y: -Math.sin(angle) * rise, anchor: { x: 0, y: 0.5 }, parent: this });
      label.skew.y = -Math.cos(angle) * skew;
      return label;
    });
    let x = -letters.reduce((width, letter) => width + advance(letter), 0) / 2;
    for (const letter of letters) {
      letter.x = x;
      x += advance(letter);
    }
  }
}
