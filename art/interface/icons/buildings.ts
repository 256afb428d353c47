import { frozen } from '../../kit/render';
import { buildings, bushland } from '../../valley/pictures';

const all = { ...buildings, ...bushland };

/** A building or a thicket of the valley, as large as fits into a picture. */
export const building = (key: string) => (width: number, height: number) => {
  const picture = all[key]!;
  const scale = Math.min(width / picture.width, height / picture.height);
  const place = `translate(${(width - picture.width * scale) / 2} ${(height - picture.height * scale) / 2}) scale(${scale})`;
  return `<g transform="${place}">${frozen(picture, Math.min(2, scale * 3))}</g>`;
};
