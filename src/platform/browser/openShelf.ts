import type { Shelf } from './ResumableFetch';

/** Where the browser keeps unfinished downloads; some have no such place. */
export const openShelf = async (): Promise<Shelf | undefined> => window.caches?.open('unfinished-downloads').catch(() => undefined);
