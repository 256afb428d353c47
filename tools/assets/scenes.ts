import sharp, { type Sharp } from 'sharp';
import { sceneThumb } from '../../art/interface/cards';
import type { Picture } from '../../art/kit/svg';
import { scenes } from '../../art/scenes';
import { picture } from '../../art/scenes/lib/pixels';
import { type FinishedScene, finishScene, type Scene } from '../../art/scenes/lib/scene';
import { shadingDefs, solid } from '../../art/scenes/lib/shading';
import { sceneDensity } from '../../src/loading/sets/chapters';
import { ofCode, ofDrawing } from './fingerprint';
import { pixelsOf, webp } from './pictures';
import { placeholderScene } from './placeholderScene';
import type { Files, Task, Work } from './Task';

const finishing = ofCode('art/scenes/lib/scene.ts');

/** A scene, everything in it, and the pictures that other screens show of it. */
export function sceneWork({ name, entries }: Task): Work {
  const painted = scenes[name];
  const scene = painted ?? placeholderScene(name);
  return {
    fingerprint: ofDrawing(JSON.stringify(scene), sceneThumb('')) + finishing,
    isPlaceholder: !painted,
    async make() {
      const finished = finishScene(scene, sceneDensity);
      const large = new Map<string, Promise<Buffer>>();
      const files: Files = new Map();
      for (const { key, path } of entries) {
        const [, kind, number] = /(thumb|bg|items_positions|item|bigclue|smallclue)(\d*)/.exec(key)!;
        files.set(path, await fileOf(kind!, Number(number), scene, finished, large));
      }
      return files;
    },
  };
}

function fileOf(kind: string, number: number, { things }: Scene, finished: FinishedScene, large: Map<string, Promise<Buffer>>) {
  if (kind === 'items_positions') return JSON.stringify(layoutOf(finished));
  if (kind === 'bg') return webp(picture(finished.background).removeAlpha(), 'painting');
  if (kind === 'thumb') return thumb(finished);
  if (kind === 'item') return packed(picture(finished.things[number]!.pixels));
  return closeUp(things[number]!.art, kind === 'bigclue' ? 280 : 66, large);
}

/** Things are small and colourful: their colours keep their edges, which takes longer than it is worth elsewhere. */
const packed = (thing: Sharp): Promise<Buffer> => thing.webp({ quality: 84, alphaQuality: 92, smartSubsample: true }).toBuffer();

/** Where everything lies, in the form of a skeleton's slots: y counts upwards from the upper edge. */
function layoutOf({ things }: FinishedScene): object {
  const slots = things.map(({ slot: { label, ...place } }, index) => {
    const name = `item${index}`;
    return [name, { [name]: { ...place, y: -place.y, label } }];
  });
  return { skins: { default: Object.fromEntries(slots) } };
}

/** The middle of the painting, in the window of a card. */
async function thumb({ background }: FinishedScene): Promise<Buffer> {
  const [width, height] = [348, 340];
  const view = await picture(background).resize(width, height, { fit: 'cover' }).jpeg({ quality: 95 }).toBuffer();
  const painting = `<image width="${width}" height="${height}" xlink:href="data:image/jpeg;base64,${view.toString('base64')}"/>`;
  return webp(pixelsOf({ width, height, body: sceneThumb(painting) }));
}

/** A thing alone, as large as the square allows; `drawn` keeps the things that are shown at several sizes. */
async function closeUp(art: string, size: number, drawn: Map<string, Promise<Buffer>>): Promise<Buffer> {
  const large = drawn.get(art) ?? alone(art);
  drawn.set(art, large);
  return packed(sharp(await large).resize(size, size, { fit: 'contain', background: { r: 0, g: 0, b: 0, alpha: 0 } }));
}

/** A thing in its box of about 128, drawn three times as large. */
function alone(art: string): Promise<Buffer> {
  const paper: Picture = { width: 256, height: 256, body: `${shadingDefs}<g transform="translate(64 64)">${solid(art)}</g>` };
  return pixelsOf(paper, 3).trim().png().toBuffer();
}
