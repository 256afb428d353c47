/*
 * Paints the mailbox: the framed box with its tabs, the letters open and sealed, the rows for
 * gifts and the round portraits of senders. The backgrounds are layered in one manner, a lifted
 * wooden shape, paper on it, then lines and shading. Texts of the letters are not painted here;
 * only tabs and buttons carry words.
 */
import { lettering } from '../../kit/lettering';
import { area, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { edward, mother } from '../../people/cast/family';
import { adele } from '../../people/cast/prague';
import { robert } from '../../people/cast/town';
import { william } from '../../people/cast/valley';
import type { Person } from '../../people/puppet';
import * as goods from '../icons/goods';
import type { Icon } from '../icons/icon';
import { portrait } from '../icons/portraits';
import * as things from '../icons/things';
import { goldLine, paper, planks, sunken, woodFrame } from '../materials';
import { medallion } from '../medallion';
import { lifted, solid, type Tone, tones } from '../paint';
import { alone, labelled, object, type Pictures, sized } from '../picture';
import { box, circle, polygon } from '../shapes';

/**
 * A radius of 92 in a square of 200 leaves 8 free around the medallion.
 */
const round = (picture: Icon, tone: Tone, share = 1) =>
  sized(200, 200, (size) => medallion({ x: size / 2, y: size / 2, radius: 92, picture, tone, share }));
/**
 * A portrait in a medallion, in the colour of water unless another tone is given.
 */
const sender = (person: Person, tone: Tone = tones.water) => round(portrait(person), tone);

/** The letter box, open at its top for two tabs. */
const letterBox = (width: number, height: number) => {
  // The sheet begins 12 inside the frame's outer edge at the left, right and top.
  const sheet = box(20, 19, width - 40, height - 38, 10);
  return lifted(woodFrame(8, 7, width - 16, height - 16, 14, 18), 5) + paper(sheet, 3) + sunken(sheet, 7, 0.45) + goldLine(sheet, 2.4);
};

/**
 * An open tab is paper with dark letters, a closed one wood with light, outlined letters. Shape
 * and positions are the same, so nothing jumps when they are swapped.
 */
const tab = (text: string, icon: Icon, open: boolean) =>
  sized(366, 74, (width, height) => {
    // The outline runs 10 below the picture, so its gold line shows at the sides and top but not
    // along the bottom, where the tab meets the box.
    const outline = `M8,${height + 10}V26Q8,8 26,8H${width - 26}Q${width - 8},8 ${width - 8},26V${height + 10}Z`;
    return (
      (open ? paper(outline, 2) : planks(outline, 'right', tones.wood)) +
      goldLine(outline, 4) +
      icon({ x: 62, y: height / 2 + 2, size: 46 }) +
      lettering(text, {
        x: width / 2 + 18,
        y: height / 2 + 2,
        size: 32,
        colour: open ? palette.ink : palette.cream,
        outline: open ? undefined : tones.wood.edge,
      })
    );
  });

/** A letter, with its sender at the left. */
function letterCard(width: number, height: number): string {
  // Leaves more room at the right and below than at the left and top, which the shadow needs.
  const card = box(4, 3, width - 9, height - 10, 12);
  return lifted(area(card, tones.wood.base), 2.5) + paper(card, 5) + line(card, tones.gold.dark, 2.4);
}

/** Where gifts lie on a letter. */
function giftField(width: number, height: number): string {
  const field = box(2, 2, width - 4, height - 4, 10);
  return area(field, palette.paperEdge, 'opacity="0.6"') + sunken(field, 4, 0.35);
}

/** The same letter, still in its envelope. */
function closedLetter(width: number, height: number): string {
  // The same card as that of the open letter, and both pictures are 768 by 168, so one can take
  // the other's place.
  const card = box(4, 3, width - 9, height - 10, 12);
  // The flap's tip lies at 66% of the height, about 111 of 168. The seal is centred at 60% with a
  // radius of 27 and so covers it. The flap has square corners and needs the clip to follow the
  // card's round ones.
  const flap = `M4,12L${width / 2},${height * 0.66}L${width - 5},12V3H4Z`;
  return (
    lifted(area(card, tones.wood.base), 3) +
    paper(card, 6) +
    clipped(card, area(flap, slant('#ffffff', palette.paper, palette.paperEdge)) + line(flap, palette.woodLight, 3)) +
    line(card, tones.gold.dark, 2.4) +
    lifted(solid(circle(width / 2, height * 0.6, 27), tones.ruby, { edge: 3, depth: 6 }), 3) +
    goods.heart({ x: width / 2, y: height * 0.6, size: 26 })
  );
}

const sheetOfPaper = (width: number, height: number) => {
  // The corners are a little out of square, as with a loose sheet: at 700 by 540 they are 22,18,
  // 674,14, 680,514 and 18,520.
  const sheet = polygon(
    [
      [22, 18],
      [width - 26, 14],
      [width - 20, height - 26],
      [18, height - 20],
    ],
    8,
  );
  // The thin border is a true rectangle and stays well inside the slanting edges.
  return (
    lifted(area(sheet, palette.wood), 6) +
    paper(sheet, 8) +
    line(box(44, 40, width - 90, height - 88, 10), tones.gold.dark, 1.6, 'opacity="0.55"')
  );
};

const giftRow = (width: number, height: number) => {
  const card = box(4, 3, width - 9, height - 10, 12);
  // Fixed at 50,48 and not worked out from the height. In a row of 104 the circle spans 11 to 85
  // within a card from 3 to 97; another height needs another centre.
  const photo = circle(50, 48, 37);
  return (
    lifted(area(card, tones.wood.base), 2.5) +
    paper(card, 5) +
    line(card, tones.gold.dark, 2.4) +
    area(photo, palette.paperEdge) +
    sunken(photo, 4, 0.45) +
    goldLine(photo, 2.4)
  );
};

/** The mailbox: letters of the story, gifts of friends. */
export const mail: Pictures = {
  pannel: sized(830, 490, letterBox),
  tab_btn_messages_opened: tab('Messages', things.envelope, true),
  tab_btn_messages_closed: tab('Messages', things.envelope, false),
  tab_btn_social_opened: tab('Social', things.balloon, true),
  tab_btn_social_closed: tab('Social', things.balloon, false),
  message: sized(768, 168, letterCard),
  message_gift_field: sized(168, 144, giftField),
  message_envelope: sized(768, 168, closedLetter),
  message_pop_message: sized(700, 540, sheetOfPaper),
  message_read_more: labelled(180, 52, { text: 'Read more', tone: tones.oak }),
  btn_collect: labelled(150, 60, { text: 'Collect', tone: tones.leaf }),
  btn_accept: labelled(150, 64, { text: 'Accept', tone: tones.leaf }),
  social_record: sized(768, 104, giftRow),
  message_gift_coins: alone(50, 50, goods.coins),
  message_gift_energy: alone(50, 50, goods.energy),
  message_gift_rubies: alone(50, 50, goods.ruby),

  avatar2: sender(adele.person, tones.rosy),
  'avatar-edward': sender(edward.person),
  'avatar-rancher': sender(william.person, tones.leaf),
  'avatar-richard': sender(robert.person, tones.clay),
  'avatar-mother': sender(mother.person, tones.sun),
  'avatar-team': round(goods.butterfly, tones.violet, 0.7),
  'avatar-thornvale': round(object('castle'), tones.blue, 0.7),
};
