/*
 * Joins groups of exhibits into the gallery's one list; their order here decides their places in
 * its columns.
 */
import type { Exhibit } from '../Exhibit';
import { generic } from './generic';
import { lettering } from './lettering';
import { lists } from './lists';
import { pieces } from './pieces';
import { popUps } from './popUps';
import { steps } from './steps';

export const exhibits: readonly Exhibit[] = [...popUps, ...steps, ...lists, ...generic, ...pieces, ...lettering];
