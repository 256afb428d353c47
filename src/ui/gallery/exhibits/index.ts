import type { Exhibit } from '../Exhibit';
import { generic } from './generic';
import { lists } from './lists';
import { menus } from './menus';
import { popUps } from './popUps';
import { steps } from './steps';

export const exhibits: readonly Exhibit[] = [...popUps, ...steps, ...lists, ...generic, ...menus];
