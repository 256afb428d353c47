/*
 * Draws what is shown around loading and in general popups: the loading frame and bar, tips,
 * confirmations, account connection and the choice between two saves. Small factories fix the look
 * of a family, such as tips or parchment popups, and the entries supply the size, text and view.
 * The views are functions of an area, so one scene can serve popups of different widths. The
 * loading bar and its frame are separate pictures that must agree on the groove's measurements.
 */
import { mix } from '../../kit/colour';
import { lettering, paragraph } from '../../kit/lettering';
import { area, down, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { horses } from '../../people/horse';
import type { Area } from '../../scenes/lib/brush';
import { button, closeButton } from '../buttons';
import { beads, laptop, tablet } from '../devices';
import { dogHead } from '../icons/dogHead';
import * as goods from '../icons/goods';
import { horseHead } from '../icons/horseCare';
import type { Icon } from '../icons/icon';
import * as signs from '../icons/signs';
import * as things from '../icons/things';
import { logo } from '../logo';
import { goldLine, planks, sunken } from '../materials';
import { medallion } from '../medallion';
import { type Tone, tones } from '../paint';
import { butterflies, sunnyValley } from '../paintings/sunnyValley';
import { valleyAtDusk } from '../paintings/valleyAtDusk';
import { panel, panelMargin } from '../panels';
import { alone, object, onVeil, type Pictures, sized, veiledPanel, whole } from '../picture';
import { picturePanel } from '../picturePanel';
import { box, circle } from '../shapes';

/** A band along the screen's edge that fades into the screen. */
const shade = (width: number, height: number, ...strengths: [top: number, bottom: number]) =>
  sized(width, height, () => {
    // Both ends use the same colour and differ in opacity alone, so the band does not shift in hue
    // as it fades. Strengths of 0 and 0.85 go from fully clear at the top to nearly solid at the
    // bottom.
    const [top, bottom] = strengths.map((strength) => `rgba(27,13,30,${strength})`);
    // The tuple type guarantees two strengths, but map returns a plain array of strings, which is
    // why the exclamation marks are needed under strict index checks.
    return area(box(0, 0, width, height), down(top!, bottom!));
  });

/** Where the loading frame has the groove for its bar. */
const groove = { x: 50, y: 35, width: 320, height: 10 };

/**
 * The picture of the bar is 320 by 10, the same as the groove; changing one without the other
 * makes the filling too long or too short for its frame.
 */
function loadingFrame(width: number, height: number): string {
  const { x, y, width: long, height: thick } = groove;
  // Three units wider than the groove on each side: 47..373 across and 32..48 down. The radius of
  // 8 is half of the resulting height of 16.
  const rim = box(x - 3, y - 3, long + 6, thick + 6, 8);
  // The blurred shadow starts at y = 18 but keeps the full height, so at 92 it ends at 110 and its
  // rounded foot lies below the canvas. The gold line comes before the rim's fill, which covers
  // whatever part of it falls inside.
  return (
    `<g filter="blur(6px)">${area(box(14, 18, width - 28, height, 26), palette.night, 'opacity="0.72"')}</g>` +
    goldLine(rim, 3) +
    area(rim, mix(palette.night, palette.woodDark, 0.4)) +
    sunken(rim, 3, 0.8)
  );
}

/** One thing worth knowing, to read while the game loads. */
const tip = (icon: Icon, text: string) =>
  sized(600, 90, (width, height) => {
    // On the 600 by 90 canvas this covers 40..588 by 12..78, and the radius of 33 is half of its
    // height.
    const plate = box(40, 12, width - 52, height - 24, 33);
    // The medallion spans x = 10..82 and so hides the plate's left end, which starts at 40. It has
    // to follow the plate and its gold outline.
    return (
      area(plate, palette.night, 'opacity="0.72"') +
      line(plate, tones.gold.base, 1.6, 'opacity="0.8"') +
      medallion({ x: 46, y: height / 2, radius: 36, picture: icon, tone: tones.paper }) +
      paragraph(text, { x: 322, y: height / 2, size: 23, wrap: 440, colour: palette.cream })
    );
  });

/**
 * The width and height passed in leave out the panel's margins, which are added here on both
 * sides; viewHeight is handed on unchanged. For 560 by 440 the popup becomes 560 and 440 plus
 * twice panelMargin, with a view 232 high.
 */
const parchmentWith = (width: number, height: number, viewHeight: number, view: (area: Area) => string) =>
  onVeil(width + 2 * panelMargin, height + 2 * panelMargin, (wide, high) =>
    picturePanel({ width: wide, height: high, viewHeight, view, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 96 }),
  );

/** The same valley on all the devices of a player. */
function devices({ x, y, width, height }: Area): string {
  // Horizontal places are counted from the middle, so the group stays centred in a wider view. The
  // distances are fixed, however: the left tablet begins 302 from the middle, and a much narrower
  // view would cut it off.
  const middle = x + width / 2;
  // The table's edge is 2 below this line, which leaves 40 of the view for the wood.
  const foot = y + height - 42;
  // The planks are 60 high and run 20 past the view's foot, and the sunken shape also sticks out
  // 20 at both sides, so its top edge is the one that falls within the view. Beads come before the
  // devices and stand in the gaps beside the laptop, at -163 and -149 and at 153 and 170 from the
  // middle. The tablets reach 14 lower than the laptop, which sets them nearer to the front.
  return (
    area(box(x, y, width, height), slant(palette.cream, palette.skyWarm, palette.goldLight)) +
    planks(box(x, foot + 2, width, 60), 'right') +
    sunken(box(x - 20, foot + 2, width + 40, 80), 6, 0.4) +
    beads(...[-163, -149, 153, 170].map((away) => [middle + away, foot - 70] as const)) +
    laptop({ x: middle - 114, y: foot - 148, width: 228, height: 144 }) +
    tablet({ x: middle - 302, y: foot - 88, width: 126, height: 98 }) +
    tablet({ x: middle + 190, y: foot - 116, width: 70, height: 126 })
  );
}

/** A letter on its way to the valley. */
const letter = ({ x, y, width, height }: Area) =>
  sunnyValley({ x, y, width, height }) +
  things.envelope({ x: x + width / 2, y: y + height / 2, size: height * 0.74, rotation: -8 }) +
  butterflies([x + width * 0.24, y + height * 0.36, 44, -18], [x + width * 0.76, y + height * 0.3, 54, 20]);

/**
 * Positions are fractions of the area, so the butterflies spread out with it: in a view 500 wide
 * they are at 70, 275 and 430 from its left edge. The numbers after each position are fixed and do
 * not grow with the view.
 */
const decorated = (area: Area) =>
  sunnyValley(area) +
  butterflies(
    [area.x + area.width * 0.14, area.y + area.height * 0.34, 40, -20],
    [area.x + area.width * 0.55, area.y + area.height * 0.2, 30, 12],
    [area.x + area.width * 0.86, area.y + area.height * 0.4, 52, 22],
  );

/** The question which of two saved games to go on with. */
function twoSaves(width: number, height: number): string {
  const middle = width / 2;
  // Side is -1 for the left half and 1 for the right. The default leaf tone and the blue passed
  // for the other device match the tones of the two Keep this buttons, so a colour changed here
  // should be changed there too.
  const half = (side: -1 | 1, text: string, icon: Icon, tone: Tone = tones.leaf) => {
    // Half a field is 138 wide, so centres 150 from the middle leave a gap of 24 between the two
    // fields.
    const x = middle + side * 150;
    // The field starts at y = 104, below the title at 74, and ends 44 above the panel's lower
    // edge.
    const field = box(x - 138, 104, 276, height - 148, 14);
    // The header strip repeats the field's top, width and corner radius, so the two outlines
    // coincide there. It is drawn after the field's border to cover its upper part. Icon and text
    // share y = 127, the middle of the strip's 46.
    return (
      area(field, mix(tone.light, palette.cream, 0.55)) +
      sunken(field, 5, 0.35) +
      line(field, tone.base, 3) +
      area(box(x - 138, 104, 276, 46, 14), down(tone.base, tone.dark)) +
      icon({ x: x - 104, y: 127, size: 34 }) +
      lettering(text, { x: x + 14, y: 127, size: 25, colour: palette.cream, outline: tone.edge, outlineWidth: 3 })
    );
  };
  const title = lettering('Which saved game progress would you like to use?', { x: middle, y: 74, size: 25 });
  return panel({
    width,
    height,
    flowers: ['topLeft', 'topRight'],
    flowerSize: 84,
    content: title + half(-1, 'This device', signs.phone) + half(1, 'Other device', signs.cloud, tones.blue),
  });
}

/** Apple asks for a plain dark button with exactly these words. */
const signInWithApple = (width: number, height: number) =>
  sized(width, height, () => {
    // Corner and text size follow the height: 60 gives a radius of 13.2 and lettering of 25.2,
    // while 46 gives about 10.1 and 19.3. The width has no influence on the text, so a narrower
    // button needs a check that the words still fit.
    const plate = box(2, 2, width - 4, height - 4, height * 0.22);
    return (
      area(plate, palette.night) +
      lettering('Sign in with Apple', { x: width / 2, y: height / 2, size: height * 0.42, colour: palette.cream })
    );
  });

/** What is on the screen before the game is: the loading frame, and the questions and messages of every screen. */
export const start: Pictures = {
  splash_background_image: whole(valleyAtDusk),
  splash_logo: sized(560, 330, logo),
  loader_bar: sized(320, 10, (width, height) => area(box(0, 0, width, height), down(tones.sun.light, tones.sun.base, tones.gold.dark))),
  loader_bar_bg: sized(420, 92, loadingFrame),
  loader_bar_glow: sized(
    48,
    48,
    (size) =>
      area(circle(size / 2, size / 2, size / 2), fading(tones.sun.light, 0.2)) +
      area(circle(size / 2, size / 2, 12), fading('#ffffff', 0.4)),
  ),

  tip1: tip(things.cottage, 'Construct buildings to get butterflies!'),
  tip2: tip(horseHead(horses[1]!), 'Send your horses on events to earn butterflies!'),
  tip3: tip(goods.brick, 'Use the materials you earn to upgrade special buildings!'),
  tip4: tip(dogHead(), 'A happy dog finds things faster. Keep him in a good mood!'),
  tip5: tip(goods.star, 'Five stars in a scene win you a surprise gift.'),
  tip6: tip(goods.map, 'Use maps to clear the bushland and make room for new buildings.'),
  tip7: tip(goods.clue, 'Find things quickly one after the other: a combo scores more.'),
  tip8: tip(object('ferris-wheel'), 'Spin the wheel of fortune once a day for free.'),
  tip9: tip(goods.heart, 'Visit the valleys of your friends and leave them a gift.'),
  tip10: tip(goods.ruby, 'In a hurry? Rubies finish a building at once.'),

  transp: sized(1280, 640, (width, height) => area(box(0, 0, width, height), palette.night, 'opacity="0.7"')),
  transp_bottom: shade(1400, 120, 0, 0.85),

  pop_up_notification_popup: veiledPanel(470, 230),
  pop_up_confirm_bg: veiledPanel(490, 260),
  pop_up_confirm_btn_yes: sized(184, 60, (width, height) => button({ width, height, text: 'Yes' })),
  pop_up_confirm_btn_no: sized(184, 60, (width, height) => button({ width, height, text: 'No', tone: tones.ruby })),
  btn_cancel: sized(70, 70, closeButton),
  btn_cancel2: sized(70, 70, closeButton),

  pop_up_confirm_popup: parchmentWith(560, 440, 232, decorated),
  pop_up_go_to_valley_popup: parchmentWith(640, 440, 232, decorated),
  pop_up_confirm_btn_decorate: sized(230, 64, (width, height) =>
    button({ width, height, text: 'Decorate', icon: goods.butterfly, tone: tones.leaf }),
  ),
  btn_update_purple: sized(220, 60, (width, height) => button({ width, height, text: 'Update', tone: tones.violet })),

  popup_facebook_connect_bg_no_reward: parchmentWith(700, 480, 222, devices),
  popup_facebook_btn_connect: sized(230, 60, (width, height) =>
    button({ width, height, text: 'Connect', icon: signs.people, tone: tones.blue }),
  ),
  popup_facebook_reward: alone(36, 34, goods.ruby),
  popup_gamesync_connect_bg: onVeil(680 + 2 * panelMargin, 430 + 2 * panelMargin, twoSaves),
  popup_gamesync_btn_local: sized(220, 60, (width, height) => button({ width, height, text: 'Keep this', tone: tones.leaf })),
  popup_gamesync_btn_server: sized(220, 60, (width, height) => button({ width, height, text: 'Keep this', tone: tones.blue })),
  sign_in_apple_popup_bg: parchmentWith(700, 480, 222, letter),
  sign_in_apple: signInWithApple(280, 60),
  sign_in_apple_settings: signInWithApple(240, 46),
};
