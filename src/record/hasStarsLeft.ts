import { type GlobalRecord, rows } from './types';

/** Whether a scene, open or not, has a star that the player hasn't won. If none has, each play wins one until the next chapter is there. */
export const hasStarsLeft = ({ chapters }: Pick<GlobalRecord, 'chapters'>): boolean =>
  rows(chapters).some(({ levels }) => rows(levels).some(({ progress }) => progress < 1));
