/*
 * Builds the pictures for special offers: treasures scaled into their frames, round notched
 * stickers, a timer banner, and a ribbon. Treasures are drawing functions for a square of 240,
 * which standing shrinks and places, so one chest serves several sizes. The stickers lay several
 * copies of the notched outline over each other.
 */
import { area, down, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { roundButton } from '../buttons';
import * as goods from '../icons/goods';
import { energyOffers, packs } from '../icons/treasure';
import { goldLine, paper } from '../materials';
import { lifted, tones, volume } from '../paint';
import { alone, type Pictures, sized } from '../picture';
import { ribbon } from '../ribbons';
import { polygon } from '../shapes';

/**
 * Both are the fifth entry of their list. The exclamation mark only quiets the type check: with a
 * shorter list the value would be undefined and the call in a drawing would fail.
 */
const [coinChest, rubyChest] = [packs(goods.coin)[4]!, packs(goods.ruby)[4]!];

/** A treasure in a picture of any size; it stands on the lower edge. */
const standing = (width: number, height: number, treasure: () => string) =>
  sized(width, height, () => {
    // The shorter side decides. For 240 by 220 the scale is 220 / 240 = 0.917, the treasure
    // becomes 220 wide, and the shift is 10 across and 0 down.
    const scale = Math.min(width, height) / 240;
    return `<g transform="translate(${width / 2 - 120 * scale} ${height - 240 * scale}) scale(${scale})">${treasure()}</g>`;
  });

/** A round sticker with notches all around. */
const notched = (size: number, radius: number) =>
  polygon(
    Array.from({ length: 40 }, (_, at) => {
      // Odd points lie on the full radius and even ones at nine tenths, so 40 points give 20
      // teeth. The number of points must stay even, or two equal points would meet where the
      // outline closes.
      const reach = at % 2 ? radius : radius * 0.9;
      const angle = (at / 40) * Math.PI * 2;
      // The assertion makes each point a fixed pair instead of a number array of unknown length.
      return [size / 2 + Math.cos(angle) * reach, size / 2 + Math.sin(angle) * reach] as const;
    }),
    4,
  );

/** Special offers. */
export const offers: Pictures = {
  specialOffer_clock: alone(62, 62, goods.stopwatch),
  timer_banner: sized(300, 44, (width, height) => {
    // Both ends are cut in by 12. For 300 by 44 the corners are at heights 6 and 36 and the cuts
    // at 21, halfway between them; hence the odd height / 2 - 1.
    const band = polygon(
      `6,6 ${width - 6},6 ${width - 18},${height / 2 - 1} ${width - 6},${height - 8} 6,${height - 8} 18,${height / 2 - 1}`,
      3,
    );
    return lifted(line(band, tones.gold.edge, 4), 3) + paper(band) + goldLine(band, 2.4);
  }),
  blank_sticker_base: sized(
    210,
    210,
    (size) => lifted(area(notched(size, 100), tones.gold.edge), 5) + area(notched(size, 98), down(tones.gold.light, tones.gold.dark)),
  ),
  blank_sticker_white: sized(
    200,
    200,
    (size) => area(notched(size, 90), down('#ffffff', '#e6e6e6')) + volume(notched(size, 90), '#ffffff', '#b4b4b4', 7, 0.7),
  ),
  treasure_coins: standing(260, 240, coinChest),
  treasure_diamonds: standing(260, 240, rubyChest),
  specialOffer_big_coins: standing(240, 220, coinChest),
  specialOffer_big_rubies: standing(240, 220, rubyChest),
  specialOffer_big_energy: standing(240, 220, energyOffers[2]!),
  specialOffer_big_energized: standing(240, 220, energyOffers[3]!),
  specialOffer_combo_circle: sized(
    176,
    176,
    (size) =>
      `${roundButton(() => '', size, tones.violet)}<g transform="translate(${size / 2 - 64} ${size / 2 - 70}) scale(0.535)">${coinChest()}</g>`,
  ),
  specialOffer_lenta: sized(200, 64, (width, height) =>
    ribbon({ x: width / 2, y: height / 2, width: width - 6, height: 36, tone: { ...tones.paper, base: palette.paper } }),
  ),
};
