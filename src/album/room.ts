import type { Room } from '../Room';

export const room: Room = {};
