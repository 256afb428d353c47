import { isStoryFinished, readChapters, writeChapters } from '../record/chapterProgress';
import type { SyncGame } from './SyncGame';

/** The progress that the server knows in each chapter (`apiChapters`), also in those that this device has yet to download. */
type Story = Pick<SyncGame, 'config' | 'apiChapters'>;

/** Keeps the progress in chapters that are downloaded anew until they are there. */
export function setApiChapters(game: Story): void {
  const { chapters } = game.config.global;
  if (chapters.length > game.apiChapters.length) game.apiChapters = writeChapters(chapters);
}

/** Writes the server's progress onto the chapters that are there. Those still to come wait for the next call. */
export function getApiChapters(game: Story): void {
  const { chapters } = game.config.global;
  readChapters(game.apiChapters, chapters);
  const isLeft = game.apiChapters.length > chapters.length;
  game.apiChapters = isLeft ? game.apiChapters.map((chapter, index) => (index < chapters.length ? null : chapter)) : [];
}

export const checkApiChaptersClues = ({ apiChapters }: Story): boolean => isStoryFinished(apiChapters);

/** In the save that the player's devices share. */
export const checkSyncClues = ({ config }: Story): boolean => isStoryFinished(config.synchronized_chapters ?? []);

export const checkIfAllCluesFound = ({ config }: Story): boolean => isStoryFinished(writeChapters(config.global.chapters));
