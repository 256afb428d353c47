import type { PlayerRecord } from './types';

/** Whether any bushland is left to clear in the valley. */
export const haveBushlands = ({ global }: PlayerRecord): boolean => global.map_locks.flat().some((cell) => cell !== '-');
