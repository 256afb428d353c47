/*
 * Draws the news of an unlocked game and the reward for horse care: a poster, a paper panel, a
 * dark background and the buttons that go with them. The poster does most of the work: it makes
 * curtains, swag and bulbs as separate strings first and then stacks them over the paper.
 */
import { area, fading } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { rays } from '../effects/light';
import { horseshoe } from '../icons/things';
import { goldLine, paper } from '../materials';
import { goldShine, lifted, tones } from '../paint';
import { panel } from '../panels';
import { labelled, type Pictures, sized } from '../picture';
import { box, circle, oval } from '../shapes';
import { stageCurtain } from '../stageCurtain';

/** A carnival poster: a little stage whose curtain is drawn aside, with bulbs all around. */
function carnivalPoster(width: number, height: number): string {
  const frame = box(14, 14, width - 28, height - 30, 26);
  const sheet = box(32, 32, width - 64, height - 66, 14);
  const wide = width - 64;
  const side = (x: number, flip: 1 | -1) => {
    const [out, bottom] = [x, height - 34];
    const fall = `M${out},30H${out + flip * 54}C${out + flip * 52},${height * 0.24} ${out + flip * 34},${height * 0.4} ${out + flip * 18},${height * 0.52}Q${out + flip * 30},${height * 0.76} ${out + flip * 28},${bottom}H${out}Z`;
    // A negative scale turns the cloth around, so the right side starts 12 beyond its outer edge
    // and runs to the left. At 240 * 0.62 = 148.8 the cloth is wider than the fall, at most 54,
    // which then cuts it to shape.
    const cloth = `<g transform="translate(${flip === 1 ? out - 12 : out + 12} 20) scale(${flip * 0.62} 0.98)">${stageCurtain(240, height)}</g>`;
    return lifted(clipped(fall, cloth), 4);
  };
  // Nine scallops share a length of wide + 4, which is 500 for a poster 560 wide. Each curve
  // reaches only halfway to its control point, so they hang down to 43 and not to 58.
  const swag = Array.from({ length: 9 }, (_, at) => {
    const [from, step] = [30 + (at * (wide + 4)) / 9, (wide + 4) / 9];
    return `M${from},28H${from + step}Q${from + step / 2},${58} ${from},28Z`;
  }).join('');
  // The bulbs sit in the middle of the rim, which is 18 wide: 14 + 9 = 23. The upright rows begin
  // at 64, clear of the top row at 23, so no bulb is drawn twice.
  const places = [
    ...Array.from({ length: 13 }, (_, at) => [42 + (at * (width - 84)) / 12, 23] as const),
    ...Array.from({ length: 13 }, (_, at) => [42 + (at * (width - 84)) / 12, height - 25] as const),
    ...Array.from({ length: 10 }, (_, at) => [23, 64 + (at * (height - 130)) / 9] as const),
    ...Array.from({ length: 10 }, (_, at) => [width - 23, 64 + (at * (height - 130)) / 9] as const),
  ];
  const lights = places.map(
    ([x, y]) =>
      area(circle(x, y, 11), fading(tones.sun.light, 0.2, 0.85)) +
      area(circle(x, y, 5), tones.gold.edge) +
      area(circle(x, y, 4), goldShine),
  );
  // The swag comes after the curtains to cover their upper ends, and the bulbs come last so that
  // nothing hides their glow.
  return (
    lifted(area(frame, tones.ruby.edge), 5) +
    area(frame, tones.ruby.dark) +
    goldLine(frame, 5) +
    paper(sheet, 4) +
    area(oval(width / 2, height * 0.46, 250, 170), fading('#ffffff', 0.1, 0.7)) +
    clipped(sheet, side(30, 1) + side(width - 30, -1)) +
    lifted(area(swag, tones.ruby.base) + goldLine(swag, 2.6), 3) +
    goldLine(sheet, 3) +
    lights.join('')
  );
}

/** Paper with a horseshoe for luck on its upper edge. */
const luckyPanel = (width: number, height: number) =>
  `<g transform="translate(0 16)">${panel({ width, height: height - 16, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 88 })}</g>` +
  lifted(horseshoe({ x: width / 2, y: 38, size: 72 }), 3);

/** Darkness over the screen, with light where the reward appears. */
const lightInTheDark = (width: number, height: number) =>
  area(box(0, 0, width, height), palette.night, 'opacity="0.68"') +
  rays(width / 2, height / 2 + 20, height * 0.86, 0.1, 0.4, tones.sun.light) +
  area(oval(width / 2, height / 2 + 20, 560, 350), fading(tones.sun.base, 0.15, 0.5));

/** What the valley announces: games that open, rewards for good care. */
export const announcements: Pictures = {
  popup_fun_house_game_unlocked_popup: sized(560, 500, carnivalPoster),
  popup_fun_house_game_unlocked_btn_play: labelled(200, 62, { text: 'Play', tone: tones.leaf }),
  horse_care_reward_popup: sized(560, 360, luckyPanel),
  horse_care_reward_bg: sized(1400, 640, lightInTheDark),
  horse_care_reward_btn_claim: labelled(210, 62, { text: 'Claim', tone: tones.leaf }),
};
