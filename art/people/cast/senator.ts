import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { builds } from '../body';
import { bottom, bowTie, jacket, lapels, pointedCollar, top, waistcoat } from '../clothes';
import type { Fabric } from '../fabric';
import { moustache, short, underHat } from '../hairstyles';
import { hat, hats } from '../headwear';
import type { Person } from '../puppet';
import { eyes, fabrics, faces, plain, skin } from '../tones';

const rust = '#a06a4a';
const coat: Fabric = { colour: mix(palette.tealDark, palette.water, 0.22), weave: 'tweed' };
/** A blue butterfly sits on its ribbon, because that is what he calls his daughter. */
export const senatorsHat =
  hat(hats.fedora, plain(mix(palette.tealDark, palette.night, 0.25)), plain(palette.gold)) +
  noto('butterfly', { x: 42, y: -96, size: 34, rotation: -18 });

/** Senator Foster, Orvia's father: her hair, grown grey, a hat that everybody knows, and a smile that plans something. */
export const senator: Person = {
  facing: 'right',
  build: builds.stout,
  hair: underHat(short(rust)),
  shorter: 14,
  strength: 1,
  extras: moustache(rust, 1.2) + senatorsHat,
  face: { ...faces.man, skin: skin.rosy, eyes: eyes.blue, brows: rust, jaw: 0.8, age: 0.75, nose: 1.3 },
  sleeve: { fabric: coat, cuff: coat, width: 29 },
  clothes: (sewing) => ({
    body:
      top(sewing, fabrics.linen, 'high') +
      bottom(sewing, plain(mix(palette.night, palette.stoneDark, 0.4)), palette.woodDark) +
      waistcoat(sewing, plain(mix(palette.gold, palette.goldDark, 0.4)), palette.cream) +
      jacket(sewing, coat, { hem: 540, open: 48 }),
    collar: pointedCollar(sewing, fabrics.linen, 0.4) + lapels(sewing, coat, 366) + bowTie(sewing, { colour: palette.ruby, weave: 'dots' }),
  }),
};
