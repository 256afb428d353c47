import type { GlobalRecord } from './types';

/** Whether the next scene costs a free play in place of energy. */
export const hasFreePlays = ({ freePlays }: Pick<GlobalRecord, 'freePlays'>): boolean => freePlays.buyed && freePlays.counter > 0;
