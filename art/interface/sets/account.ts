import { lettering } from '../../kit/lettering';
import { area, down, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { players } from '../../people/cast/players';
import { tablet } from '../devices';
import * as goods from '../goods';
import { medallion } from '../medallion';
import { tones } from '../paint';
import { panel, panelMargin } from '../panels';
import { labelled, onVeil, type Pictures, sized } from '../picture';
import { portrait } from '../portraits';
import { box, circle, oval } from '../shapes';
import * as signs from '../signs';
import * as things from '../things';

/** A letter with a heart: the makers would like to hear from the player. */
const writeToUs = (width: number, height: number) =>
  panel({
    width,
    height,
    flowers: ['bottomLeft', 'bottomRight'],
    flowerSize: 84,
    content:
      area(oval(width / 2, 86, 120, 54), fading(tones.sun.base, 0.1, 0.6)) +
      things.envelope({ x: width / 2, y: 84, size: 106, rotation: -6 }) +
      goods.heart({ x: width / 2 + 56, y: 58, size: 42, rotation: 12 }),
  });

/** Friends around a phone on which the valley is open, and the energy that sharing brings. */
function share(width: number, height: number): string {
  const middle = width / 2;
  const friends = [players[0]!, players[5]!, players[3]!, players[7]!].map((person, at) =>
    medallion({
      x: middle + [-158, 158, -176, 176][at]!,
      y: [height / 2 + 22, height / 2 + 18, height / 2 + 112, height / 2 + 108][at]!,
      radius: 34,
      picture: portrait(person),
      share: 1,
    }),
  );
  return panel({
    width,
    height,
    flowers: ['topLeft', 'topRight'],
    flowerSize: 90,
    content:
      friends.join('') +
      area(oval(middle, height / 2 + 58, 110, 64), fading(tones.sun.base, 0.1, 0.75)) +
      tablet({ x: middle - 82, y: height / 2 + 6, width: 164, height: 104 }) +
      goods.energy({ x: middle, y: height / 2 + 58, size: 92 }),
  });
}

/** A game from the same makers. */
function sisterGame(width: number, height: number): string {
  const castle =
    'M236,170V96h16V82h10v8h10v-8h10v14h14V62L280,38L262,62V96M296,170V54h12V42h10v8h12v-8h12v8h10v-8h10v12h12V170ZM374,170V100h14V88h9v7h9v-7h9v7h9v-7h9v12h12V170Z';
  return (
    area(box(0, 0, width, height), down('#141b38', '#34457c', '#7f86b8')) +
    area(
      Array.from({ length: 40 }, (_, at) => circle((at * 131) % width, (at * 47) % 110, 0.6 + (at % 3) * 0.5)).join(''),
      '#ffffff',
      'opacity="0.8"',
    ) +
    area(oval(130, 62, 74, 74), fading('#ffffff', 0.1, 0.5)) +
    area(circle(130, 62, 30), '#fdf6dc') +
    area(`M0,${height}V150Q120,110 230,160T460,150T${width},130V${height}Z`, '#1d2440') +
    area(castle, '#2c3560') +
    line(castle, '#8fa0d8', 1.5, 'opacity="0.6"') +
    area('M318,92h10v16h-10ZM340,92h10v16h-10ZM402,122h8v13h-8ZM256,116h8v13h-8Z', palette.goldLight) +
    area(oval(width / 2, 186, 280, 30), fading('#dfe6ff', 0.1, 0.4)) +
    lettering('Thornvale', { x: width / 2, y: 178, size: 62, colour: '#e6ecff', outline: '#1b2140' })
  );
}

/** Friends, feedback and the player's account. */
export const account: Pictures = {
  popup_feedback2: sized(480, 370, writeToUs),
  popup_rateus_btn_no_thanks: labelled(240, 52, { text: 'No, thanks', tone: tones.stone }),
  popup_rateus_btn_write_us: labelled(240, 52, { text: 'Write to us', icon: signs.speech }),
  bg_feedback2: sized(1400, 640, (width, height) => area(box(0, 0, width, height), palette.night, 'opacity="0.7"')),
  popup_share_popup: onVeil(470 + 2 * panelMargin, 430 + 2 * panelMargin, share),
  popup_share_share_btn: labelled(220, 64, { text: 'Share', icon: signs.people, tone: tones.blue }),
  thornvale_banner: sized(560, 220, sisterGame),
};
