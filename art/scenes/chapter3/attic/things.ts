/*
 * Builds small standalone pictures as SVG markup from path data written in fixed coordinates, with
 * no randomness and no shared state, so the same colour gives the same string. Within a picture
 * the order of the joined parts is the order of painting: limbs and undersides first, then bodies,
 * then faces, gilding and highlights. Where a base colour can be passed in, its shades are mostly
 * derived from it by darkening and lightening, while details such as eyes and gold keep their own
 * colours.
 */
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { shaped } from '../../lib/shading';

/** Toys, creatures and figures under Adele's roof, each in a box of 128 by 128. */

/** A tram of the city, made of tin. */
export function tinTram(): string {
  const [red, cream] = ['#c43a36', '#fff0d0'];
  // The panes start at 24, 45, 66 and 87 and are 16 wide, so the last ends at 103, inside the
  // cream body that ends at 116.
  const panes = times(4, (index) => pen`M${24 + index * 21} 48h16v20h-16Z`);
  // The slanted glints use the same step of 21 as the panes and start 2 further in, which keeps
  // them within the glass. A new step has to go into both. The wheels come last so that they cover
  // the dark strip along the bottom.
  return (
    line('M44 30L64 8L84 30M52 8H76', '#4a5560', 3) +
    shaped('M16 34Q18 28 28 28H100Q110 28 112 34V40H16Z', '#8a929c') +
    shaped('M12 40H116V72H12Z', cream, 0.12) +
    fill(panes, '#5f86a8') +
    fill(
      times(4, (index) => pen`M${26 + index * 21} 66l8 -16h4l-8 16Z`),
      '#ffffff',
      0.5,
    ) +
    shaped('M10 72H118L116 98H12Z', red, 0.2) +
    line('M12 78H116', palette.gold, 2) +
    shaped(oval(64, 87, 17), cream, 0.1) +
    fill('M62 81h4v12h-4ZM60 83l4 -3v3Z', red) +
    fill(oval(18, 86, 9) + oval(110, 86, 9), palette.goldLight) +
    fill('M18 98H110V104H18Z', palette.ink) +
    [36, 56, 74, 94].map((x) => shaped(oval(x, 106, 17), '#4a5560') + fill(oval(x, 106, 6), '#c9ced4')).join('')
  );
}

/** The clay man whom a rabbi of this city once brought to life. */
export const golem = (clay = '#a9744f') =>
  shaped('M38 88H60V118H34ZM68 88H90L94 118H68Z', darker(clay, 0.1)) +
  shaped('M34 44Q64 34 94 44L98 92Q64 102 30 92Z', clay) +
  shaped('M32 46Q14 50 14 76L18 96Q28 100 32 92L30 74L40 60Z', clay) +
  shaped('M96 46Q114 50 114 76L110 96Q100 100 96 92L98 74L88 60Z', clay) +
  shaped('M42 14Q64 2 86 14L90 42Q64 54 38 42Z', lighter(clay, 0.08)) +
  fill('M48 26H60V33H48ZM68 26H80V33H68Z', '#ffe08a') +
  line('M52 41H76', darker(clay, 0.6), 3.4) +
  fill('M56 10H72V19H56Z', '#fff6e3') +
  line('M59 13H69M59 16H67', palette.ink, 1.2) +
  line('M40 62Q52 70 62 64M70 82Q80 86 90 80M44 106L54 104', darker(clay, 0.4), 2.2, 0.7) +
  fill(dab(50, 54, 22, -0.2, 0.12), lighter(clay, 0.5), 0.5);

/** One of the thousand that live on these roofs. */
export const pigeon = (grey = '#8f9ab4') =>
  line('M60 96V114M74 96V114M52 115H66M66 115H82', '#d8705a', 4) +
  shaped('M4 84L46 54Q52 40 72 42Q86 36 90 22Q98 8 112 16Q120 24 114 36Q116 82 82 96Q52 102 34 84Z', grey) +
  shaped('M22 80Q40 54 74 58Q84 76 62 84Q40 90 22 80Z', lighter(grey, 0.3)) +
  line('M34 80Q54 80 72 68M42 86Q60 86 74 76', darker(grey, 0.5), 5) +
  fill('M88 32Q100 44 114 36Q114 48 108 56Q92 54 86 42Z', '#5f9a86') +
  fill('M90 46Q100 54 110 50L106 60Q94 60 88 52Z', '#a06aa8', 0.8) +
  fill('M114 22L126 28L114 31Z', '#e8c8a0') +
  fill(oval(104, 22, 8), '#f0a050') +
  fill(oval(104, 22, 4), palette.ink);

/** Long, low and sure that the basket is his. */
export const dachshund = (fur = '#a0582c') =>
  line('M12 66Q0 50 8 36', fur, 7) +
  line('M24 84L22 104M38 88V104M84 88V104M98 84L100 104', darker(fur, 0.2), 10) +
  shaped('M10 72Q12 56 32 56H88Q104 58 104 76Q100 94 80 94H30Q12 92 10 72Z', fur) +
  shaped('M84 66Q80 34 98 30Q112 30 114 42L127 48Q128 58 112 60Q106 76 96 78Z', lighter(fur, 0.08)) +
  shaped('M90 34Q78 36 78 58Q80 68 88 66Q96 54 98 36Z', darker(fur, 0.35)) +
  fill(oval(126, 49, 8, 7) + oval(107, 41, 6), palette.ink) +
  fill(oval(106, 40, 2), '#ffffff') +
  line('M88 78Q96 82 104 72', '#3f7aa8', 6) +
  fill(oval(98, 84, 8), palette.gold);

/** The pair of it fell from the mantelpiece at the premiere of Carmen. */
export const porcelainDog = () =>
  shaped('M36 116Q24 84 44 66L82 66Q102 84 94 116Z', '#fffaf2', 0.14) +
  line('M54 84V114M74 84V114', '#d8c8c8', 3) +
  shaped('M40 50Q36 14 64 12Q92 14 88 50Q84 72 64 74Q44 72 40 50Z', '#fffaf2', 0.12) +
  shaped('M44 20Q22 18 24 48Q26 66 38 62Q44 44 50 28ZM84 20Q106 18 104 48Q102 66 90 62Q84 44 78 28Z', '#b8683a') +
  fill(oval(54, 42, 7) + oval(74, 42, 7) + oval(64, 54, 12, 8), palette.ink) +
  line('M56 63Q64 69 72 63', palette.ink, 2.4) +
  line('M44 74Q64 84 84 74', palette.gold, 5) +
  shaped(oval(64, 84, 10), palette.gold) +
  fill(dab(40, 98, 20, 1.2, 0.4) + dab(90, 100, 16, 1.9, 0.4), '#b8683a', 0.8) +
  shaped('M26 112H102V122H26Z', '#3a62a8');

/** Sewn together from six colours; it has never seen the sea. */
export function beachBall(): string {
  const ball = oval(64, 64, 116);
  // One colour per slice. The step of 0.785 below is an eighth of a turn, so the list has to keep
  // eight entries to go round the ball once.
  const colours = ['#d0443f', '#fff3dc', '#3f7aa8', palette.gold, '#fff3dc', '#5f9a86', '#8a5ab0', palette.gold];
  const slices = colours
    .map((colour, index) => {
      // The slices meet at (50, 44), up and left of the ball's middle at (64, 64), which makes the
      // ball look turned. The far rim is about 82 from that point, and the straight outer edge of
      // a slice with corners at 120 comes no nearer than about 111. The clip can therefore cut all
      // of them to the round outline. The first slice runs from (170, 44) to about (135, 129).
      const [from, to] = [index, index + 1].map((side) => [50 + Math.cos(side * 0.785) * 120, 44 + Math.sin(side * 0.785) * 120] as const);
      return fill(pen`M50 44L${from![0]} ${from![1]}L${to![0]} ${to![1]}Z`, colour);
    })
    .join('');
  // The shadow lies inside the clip, so it cannot spill over the rim. The pale cap is painted
  // after the slices and hides the point where they meet.
  return (
    clipped(ball, slices + fill(dab(96, 96, 96, 2.36, 0.2), '#2e1530', 0.2)) +
    fill(oval(50, 44, 15), '#fff3dc') +
    fill(dab(36, 30, 26, -0.8, 0.3), '#ffffff', 0.7)
  );
}

/** Steers the ghost ship of a Dutchman, every second Thursday. */
export const shipWheel = () =>
  line(
    times(8, (spoke) => pen`M64 64L${64 + Math.cos(spoke * 0.785) * 58} ${64 + Math.sin(spoke * 0.785) * 58}`),
    darker(palette.wood, 0.3),
    10,
  ) +
  line(
    times(8, (spoke) => pen`M64 64L${64 + Math.cos(spoke * 0.785) * 57} ${64 + Math.sin(spoke * 0.785) * 57}`),
    palette.woodLight,
    6,
  ) +
  line(oval(64, 64, 78), darker(palette.wood, 0.35), 15) +
  line(oval(64, 64, 78), palette.woodLight, 10) +
  line(oval(64, 64, 78), palette.goldLight, 2, 0.8) +
  shaped(oval(64, 64, 28), palette.gold, 0.4);

/**
 * The same path is stroked twice, at 21 and then at 17, which leaves a greyish rim of 2 on both
 * sides. Both strokes need the same path data, or the rim becomes uneven. The red stripes are
 * separate short lines placed by hand along the stem and round the crook, so a change to the path
 * means placing them again. The thin highlight goes over them.
 */
export const candyCane = () =>
  line('M84 120V44C84 10 36 10 38 46', '#c8b4b8', 21) +
  line('M84 120V44C84 10 36 10 38 46', '#fffaf4', 17) +
  line('M76 112L92 104M76 92L92 84M76 72L92 64M76 52L91 42M74 30L84 22M56 28V14M44 42L32 32', '#d8323f', 7) +
  line('M80 118V46C80 22 50 16 42 34', '#ffffff', 2.4, 0.6);
