import { darker, lighter } from '../lib/colour';
import { blend } from '../lib/shading';

/** The round side that every drawn thing to find has: light on its left, shade on its right. */
export const shaded = (path: string, colour: string, depth = 0.28) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');
