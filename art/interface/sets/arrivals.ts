import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { darkCorners } from '../backdrops';
import { sunken } from '../materials';
import { tones } from '../paint';
import { airfield } from '../paintings/airfield';
import { harbour } from '../paintings/harbour';
import type { View } from '../paintings/painting';
import { type Pictures, sized } from '../picture';
import { picturePanel } from '../picturePanel';
import { ribbon } from '../ribbons';
import { box } from '../shapes';

/** Somebody arrives and brings presents: below the picture a line of text, two hollows for the presents, and the button on the edge. */
const presents = (view: View, title: string) =>
  sized(600, 500, (width, height) => {
    const hollows = [-98, 62].map((x) => box(width / 2 + x - 50, height / 2 + 83, 148, 86, 22)).join('');
    return (
      picturePanel({ width, height, view, viewHeight: 216, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 84 }) +
      area(hollows, palette.woodLight, 'opacity="0.35"') +
      sunken(hollows, 4, 0.4) +
      line(hollows, tones.gold.dark, 1.4, 'opacity="0.7"') +
      ribbon({ x: width / 2, y: 38, width: 330, height: 50, text: title })
    );
  });

/** The same news in one or two lines. */
const notice = (view: View, title: string) =>
  sized(
    600,
    380,
    (width, height) =>
      picturePanel({ width, height, view, viewHeight: 240, flowers: [] }) +
      ribbon({ x: width / 2, y: 38, width: 330, height: 50, text: title }),
  );

/** The place itself, far behind all that is said about it. */
const backdrop = (view: View) =>
  sized(1400, 640, (width, height) => {
    const screen = box(0, 0, width, height);
    return (
      clipped(screen, `<g filter="blur(10px)">${view({ x: -20, y: -20, width: width + 40, height: height + 40 })}</g>`) +
      area(screen, palette.night, 'opacity="0.5"') +
      darkCorners(width, height, 0.8)
    );
  });

/** Ships at the dock and planes at the airport. */
export const arrivals: Pictures = {
  lake_dock_popup_bg: backdrop(harbour),
  lake_dock_popup: presents(harbour, 'Lake Dock'),
  lake_dock_notif_popup: notice(harbour, 'Lake Dock'),
  airport_popup_bg: backdrop(airfield),
  airport_popup: presents(airfield, 'Airport'),
  airport_notif_popup: notice(airfield, 'Airport'),
};
