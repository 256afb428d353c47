/*
 * Draws the pictures for feedback, sharing, the player's profile, the keyboard, visits to friends
 * and photo mode, and gathers them in one record under their picture names. A drawing takes a
 * width and a height and returns a string, and helpers such as sized and labelled tie it to its
 * measure. Layers are joined with plus signs, so what comes later in a sum lies above what came
 * before. The blinking text cursor stands apart, as a strip with frames.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { players } from '../../people/cast/players';
import { closeButton, roundButton } from '../buttons';
import { tablet } from '../devices';
import { goldenWords } from '../effects/goldenWords';
import { flowerCorner } from '../flowers';
import { building } from '../icons/buildings';
import * as goods from '../icons/goods';
import type { Icon } from '../icons/icon';
import { nobody, portrait } from '../icons/portraits';
import * as signs from '../icons/signs';
import * as things from '../icons/things';
import { logo } from '../logo';
import { goldLine, paper, planks, sunken } from '../materials';
import { medallion } from '../medallion';
import { lifted, pierced, solid, type Tone, tones, volume } from '../paint';
import { shown } from '../paintings/painting';
import { sunnyValley } from '../paintings/sunnyValley';
import { valleyAtDusk } from '../paintings/valleyAtDusk';
import { panel, panelMargin } from '../panels';
import { alone, labelled, onVeil, type Pictures, roundOf, sized } from '../picture';
import { picturePanel } from '../picturePanel';
import { ribbon } from '../ribbons';
import { box, circle, oval } from '../shapes';
import type { Strips } from '../strips';

/** A question to the player, with what it is about in a soft light above its text. */
const request =
  (lightWidth: number, subject: (middle: number) => string) =>
  (width: number, height: number): string =>
    panel({
      width,
      height,
      flowers: ['bottomLeft', 'bottomRight'],
      flowerSize: 84,
      content: area(oval(width / 2, 88, lightWidth, 54), fading(tones.sun.base, 0.1, 0.6)) + subject(width / 2),
    });

/** A letter with a heart: the makers would like to hear from the player. */
const writeToUs = request(
  120,
  (x) => things.envelope({ x, y: 84, size: 106, rotation: -6 }) + goods.heart({ x: x + 56, y: 58, size: 42, rotation: 12 }),
);

/** Friends around a phone on which the valley is open, and the energy that sharing brings. */
function share(width: number, height: number): string {
  const middle = width / 2;
  // The four players are paired by index with the two lists of offsets, so a fifth friend needs an
  // entry in both. The third one, for example, sits 176 left of the middle and 112 below it.
  const friends = [players[0]!, players[5]!, players[3]!, players[7]!].map((person, at) =>
    medallion({
      x: middle + [-158, 158, -176, 176][at]!,
      y: [height / 2 + 22, height / 2 + 18, height / 2 + 112, height / 2 + 108][at]!,
      radius: 34,
      picture: portrait(person),
      share: 1,
    }),
  );
  // The light, the tablet and the energy share one centre, 58 below the middle: the tablet starts
  // at 6 and is 104 high, and 6 + 52 = 58. Moving one means moving all three. The friends come
  // first in the sum and so lie beneath them.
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

/** A game from the same makers: a castle in the moonlight. */
function sisterGame(width: number, height: number): string {
  const view = box(6, 5, width - 12, height - 13, 14);
  // The remainders scatter the stars without chance, so the sky is the same at each drawing. At a
  // width of 560 the star with index 5 lands at 655 % 560 = 95 and 235 % 100 = 35, with a radius
  // of 0.6 + 2 * 0.5 = 1.6.
  const stars = Array.from({ length: 40 }, (_, at) => circle((at * 131) % width, (at * 47) % 100, 0.6 + (at % 3) * 0.5)).join('');
  // The dark blue goes over the painting before the stars, the moon and the castle are added;
  // placed after them it would dim them too.
  const scenery =
    shown(valleyAtDusk, { x: 720, y: 370, width: 440 })({ x: 0, y: 0, width, height }) +
    area(box(0, 0, width, height), down('#141b38', '#34457c'), 'opacity="0.62"') +
    area(stars, '#ffffff', 'opacity="0.8"') +
    area(oval(96, 56, 84, 84), fading('#ffffff', 0.1, 0.55)) +
    area(circle(96, 56, 30), '#fdf6dc') +
    area(oval(440, 140, 190, 130), fading(tones.sun.light, 0.05, 0.5)) +
    `<g transform="translate(330 4)">${building('map_shop_group4_item6')(204, 204)}</g>`;
  return (
    clipped(view, scenery) +
    sunken(view, 6) +
    goldLine(view, 4) +
    goldenWords('Thornvale', { x: 190, y: 142, size: 64, arch: { span: 1000, rise: 0 } })
  );
}

/** The profile: name above, portrait in the middle, the stock on both sides. */
function profile(width: number, height: number): string {
  const [x, y] = [width / 2, height / 2];
  const name = box(x - 166, y - 162, 332, 68, 24);
  const frame = box(x - 98, y - 82, 196, 196, 18);
  // Offsets count from the middle of the panel, with below giving the row's centre and fieldX the
  // left end of its field. The two columns mirror each other: on the left the icon sits -305 + 333
  // = 28 from the outer end, on the right 172 + 174 - 318 = 28. Rows are 64 apart, so the two on
  // the right line up with the first two on the left.
  const stock = (icon: Icon, iconX: number, below: number, fieldX: number, wide = 152) => {
    const field = box(x + fieldX, y + below - 27, wide, 54, 27);
    return area(field, palette.paperEdge, 'opacity="0.7"') + sunken(field, 4, 0.4) + icon({ x: x + iconX, y: y + below, size: 50 });
  };
  return panel({
    width,
    height,
    flowers: ['bottomLeft', 'bottomRight'],
    flowerSize: 84,
    content:
      paper(name, 3) +
      sunken(name, 4, 0.4) +
      goldLine(name, 3) +
      planks(frame, 'right', tones.oak) +
      goldLine(frame, 4) +
      [goods.brick, goods.wood, goods.tile, goods.cement].map((icon, at) => stock(icon, -305, -127 + at * 64, -333)).join('') +
      stock(goods.speedUp, 318, -127, 172, 174) +
      stock(goods.map, 318, -63, 172, 174),
  });
}

/** Eight places for the faces to choose from. */
function faces(width: number, height: number): string {
  const place = (at: number) => {
    // The remainder picks one of four columns and the division one of two rows. In a panel of 930
    // by 540, place 5 is column 1 of row 1: its centre is 465 - 323 + 215.4 = 357.4 across and 270
    // - 59 + 194 = 405 down. Taking 95 off both gives the corner of a square of 190.
    const frame = box(width / 2 - 323 + (at % 4) * 215.4 - 95, height / 2 - 59 + Math.floor(at / 4) * 194 - 95, 190, 190, 16);
    return area(frame, palette.paperEdge, 'opacity="0.7"') + sunken(frame, 5, 0.45) + line(frame, tones.gold.dark, 2);
  };
  return panel({ width, height, flowers: ['topLeft', 'topRight'], flowerSize: 84, content: [0, 1, 2, 3, 4, 5, 6, 7].map(place).join('') });
}

/** A face in its square, as the profile shows it. */
const faceInSquare = (number: number) =>
  sized(177, 177, (size) => {
    const field = box(0, 0, size, size, 12);
    // Number 0 asks for index -1, which is undefined, and so gets the nobody figure below; number
    // 1 gets the first player.
    const person = players[number - 1];
    // The tones are indexed by the number itself, not by the player's place, so each number from 0
    // to 8 needs one. Without it, reading the light shade below would throw.
    const tone = [tones.stone, tones.rosy, tones.leaf, tones.violet, tones.sun, tones.water, tones.clay, tones.leaf, tones.sun][number]!;
    return clipped(
      field,
      area(field, slant(palette.cream, tone.light, tone.base)) +
        (person ? portrait(person) : nobody)({ x: size / 2, y: size / 2 + 6, size }),
    );
  });

const switchPlate = (on: boolean) =>
  sized(156, 46, (width, height) => {
    // The knob has a radius of 13 and sits 13 to either side of the track's middle at 32, so it
    // keeps 2 from the end: 45 + 13 = 58 against 60.
    const track = box(4, 8, 56, 30, 15);
    const tone = on ? tones.leaf : tones.stone;
    return (
      area(track, tone.base) +
      sunken(track, 4, 0.5) +
      goldLine(track, 2) +
      lifted(solid(circle(on ? 45 : 19, 23, 13), tones.paper, { edge: 2, depth: 4 }), 1.5) +
      lettering('Use my photo', { x: 66, y: height / 2, size: 17, anchor: 'start', maxWidth: width - 70 })
    );
  });

/** The profile's frame with a round window; a square photo lies below. */
const photoFrame = (size: number) => {
  const window = circle(size / 2, size / 2 - 6, 83);
  const frame = box(4, 4, size - 8, size - 8, 18);
  // The hole goes through the planks and the outer gold line together. The ring around the window
  // is added afterwards, because the piercing would cut into it.
  return pierced(planks(frame, 'right', tones.oak) + goldLine(frame, 4), window, size, size) + goldLine(window, 5);
};

/**
 * The face is drawn in the key's own coordinates and does not follow the width, so a sign has to
 * be made for its key: Done is centred on 98 for a width of 196, the sign of the space key on 354
 * for 708.
 */
const key = (width: number, tone: Tone = tones.oak, face = '') =>
  sized(width, 76, (_, height) => {
    const cap = box(3, 3, width - 6, height - 11, 11);
    return (
      area(box(3, 8, width - 6, height - 11, 11), tone.edge) +
      planks(cap, 'right', tone, 6) +
      volume(cap, mix(tone.light, '#ffffff', 0.3), tone.edge, 4, 0.7) +
      face
    );
  });
const keySign = (path: string, filled: boolean) => (filled ? area(path, palette.cream) : '') + line(path, palette.cream, 5);
const shift = 'M48,16L68,38H57V54H39V38H28Z';

const friendCard = (width: number, height: number) => {
  const card = box(5, 4, width - 10, height - 13, 14);
  const photo = circle(width / 2, height / 2 - 60, 53);
  return (
    lifted(area(card, tones.wood.base), 3) +
    paper(card, 3) +
    goldLine(card, 3) +
    area(photo, palette.paperEdge) +
    sunken(photo, 5, 0.45) +
    goldLine(photo, 3)
  );
};

const visitFriends = (width: number, height: number) =>
  picturePanel({
    width,
    height,
    viewHeight: 158,
    flowers: ['bottomLeft', 'bottomRight'],
    flowerSize: 84,
    // The balloons are placed across by shares of the view's width but down by fixed offsets, so a
    // wider view spreads them while they keep their distance from its top.
    view: (at) =>
      sunnyValley(at) +
      things.balloon({ x: at.x + at.width * 0.2, y: at.y + 62, size: 112 }) +
      things.balloon({ x: at.x + at.width * 0.86, y: at.y + 46, size: 62 }),
  }) + ribbon({ x: width / 2, y: 194, width: 400, height: 48, text: 'Visit your friends' });

/** The network's badge: two people, and no copied mark. */
const networkBadge: Icon = ({ x, y, size }) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2})">${roundButton(signs.people, size, tones.blue, 0.62)}</g>`;

/** A frame that makes a picture of the valley a keepsake. */
const photoPrint = (width: number, height: number) => {
  const outer = box(10, 8, width - 20, height - 18, 10);
  // The rim is 34 wide on all four sides: at 1310 by 670 the paper ends at 1300 and 660, the
  // window at 1266 and 626.
  const window = box(44, 42, width - 88, height - 86, 8);
  const corner = (x: number, y: number, toX: 1 | -1, toY: 1 | -1) => flowerCorner({ x, y, size: 150, toX, toY });
  return (
    pierced(lifted(area(outer, palette.cream), 4) + paper(outer, 2), window, width, height) +
    goldLine(window, 5) +
    corner(30, 28, 1, 1) +
    corner(width - 30, height - 32, -1, -1)
  );
};

/** Friends, feedback and the player's account. */
export const account: Pictures = {
  popup_feedback2: sized(480, 370, writeToUs),
  popup_rateus_btn_no_thanks: labelled(240, 52, { text: 'No, thanks', tone: tones.stone }),
  popup_rateus_btn_write_us: labelled(240, 52, { text: 'Write to us', icon: signs.speech }),
  bg_feedback2: sized(1400, 640, (width, height) => area(box(0, 0, width, height), palette.night, 'opacity="0.7"')),
  popup_share_popup: onVeil(470 + 2 * panelMargin, 430 + 2 * panelMargin, share),
  popup_share_share_btn: labelled(220, 64, { text: 'Share', icon: signs.people, tone: tones.blue }),
  thornvale_banner: sized(560, 220, sisterGame),

  score_box_popup: sized(786, 462, profile),
  score_box_popup_choose_avatar: sized(930, 540, faces),
  ...Object.fromEntries([0, 1, 2, 3, 4, 5, 6, 7, 8].map((number) => [`score_box_avatar${number}`, faceInSquare(number)])),
  score_box_btn_change_avatar: roundOf(44, 44, signs.pencil),
  score_box_locker: sized(48, 58, (width, height) => goods.lock({ x: width / 2, y: height / 2, size: 54 })),
  fb_frame: sized(204, 204, photoFrame),
  fb_pic_on: switchPlate(true),
  fb_pic_off: switchPlate(false),
  text_field: sized(360, 66, () => ''),
  btn_like_us: labelled(160, 56, { text: 'Like us', icon: goods.heart, tone: tones.blue }),

  // It reaches below the screen's lower edge.
  keyboard_panel: sized(1064, 524, (width, height) => {
    // The board takes the full height although it starts at 36, so it ends 36 past the picture and
    // its lower rim and rounded corners fall outside.
    const board = box(8, 36, width - 16, height, 22);
    return lifted(area(board, tones.wood.edge), 4) + planks(board, 'right', tones.wood, 3) + sunken(board, 9, 0.7) + goldLine(board, 4);
  }),
  keyboard_key: key(96),
  keyboard_key_done: key(196, tones.leaf, lettering('Done', { x: 98, y: 35, size: 38, colour: palette.cream, outline: tones.leaf.edge })),
  keyboard_key_backspace: key(96, tones.oak, keySign('M24,35L42,18H72V52H42ZM50,28L64,42M64,28L50,42', false)),
  keyboard_key_capslock: key(96, tones.oak, keySign(shift, false)),
  keyboard_key_capslock_on: key(96, tones.teal, keySign(shift, true)),
  keyboard_key_accents: key(96, tones.oak, lettering('é ü', { x: 48, y: 35, size: 34, colour: palette.cream, outline: tones.oak.edge })),
  keyboard_key_accents_on: key(
    96,
    tones.teal,
    lettering('é ü', { x: 48, y: 35, size: 34, colour: palette.cream, outline: tones.teal.edge }),
  ),
  keyboard_key_space: key(708, tones.oak, keySign('M314,30V44H394V30', false)),

  popup_social_popup: sized(600, 530, visitFriends),
  popup_social_panel: sized(164, 246, friendCard),
  popup_social_btn_visit: labelled(148, 48, { text: 'Visit', tone: tones.leaf }),
  btn_connect_small: labelled(148, 48, { text: 'Connect', tone: tones.blue }),
  popup_social_icon_fb: alone(38, 38, networkBadge),
  facebook_icon_circle: alone(177, 177, networkBadge),

  photo_mode_frame: sized(1310, 670, photoPrint),
  photo_mode_logo: sized(210, 124, () => `<g transform="scale(0.375)">${logo(560)}</g>`),
  photo_mode_btn_cancel: sized(60, 60, closeButton),
  photo_mode_white_bg: sized(1400, 640, (width, height) => area(box(0, 0, width, height), '#ffffff')),
  photo_mode_btn_share: labelled(250, 70, { text: 'Share', tone: tones.leaf }),
  photo_mode_btn_share_fb: labelled(250, 70, { text: 'Share with friends', icon: signs.people, tone: tones.blue }),
};

export const accountStrips: Strips = {
  text_cursor: {
    width: 5,
    height: 50,
    frames: 2,
    loop: true,
    // A time below 0.5 gives the bar and the rest an empty string, so the looping strip blinks.
    draw: (time) => (time < 0.5 ? area(box(1, 0, 3, 50, 1.5), palette.ink) : ''),
  },
};
