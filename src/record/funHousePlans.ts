import shipped from '../../content/popUpFunHouseReminder/fun_house_config.json';
import { type FunHouseGameRecord, type Numbered, row } from './types';

type Named = string | readonly [key: string, file: string];

/** All that the hall, the loading screen, the lessons and the game itself need to know of one game of the fun house. */
export interface FunHousePlan {
  title: string;
  /** Its picture in the hall, in `assets/funHouseState`. */
  poster: string;
  background: string;
  music?: string;
  /** How it is played: the step `walkthrough_first_time_...` of the tutorial. */
  howTo?: { step: string; text: string /** The height of its picture, when that is a large one. */; picture_y?: number };
  /** What it is drawn with, by folder. */
  files: readonly {
    folder: string;
    density?: number;
    images?: readonly Named[];
    atlases?: readonly Named[];
    sounds?: readonly Named[];
    tables?: readonly Named[];
  }[];
}

/** The games as they ship. Who adds one writes its row in this table, and its class into `funhouse/games/openGame.ts`. */
export const funHouseGames = shipped as unknown as Numbered<FunHouseGameRecord & { plan: FunHousePlan }>;

export const planOf = (id: number): FunHousePlan => row(funHouseGames, id).plan;
