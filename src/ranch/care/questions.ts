/*
 * Puts the questions and refusals of the horse's stable into words and runs an action only once
 * the player agrees. Selling and starting are left to the caller's onYes; only the way to the
 * scenes is taken here.
 */
import type { Game } from '../../Game';
import { go } from '../../loading/go';
import type { HorseRecord } from '../../record';
import { horseAway, horseName, isReady } from '../../record/horses';
import { ask } from '../../ui/popUps/ask';
import { tell } from '../../ui/popUps/tell';
import { durationText } from '../../ui/timeTexts';
import { untilNextCare } from '../horses/care';
import type { HorseEvent } from '../horses/events';
import { worthOf } from '../horses/places';

/** The horse has had all its care: it wants more when the player has been to the scenes. */
export function askForStars(game: Game, horse: HorseRecord): void {
  const wait = untilNextCare(game.config, horse);
  const text = `You need ${wait} more stars for a next care. Do you want to earn stars by playing hidden object scenes?`;
  ask(game, text, () => go(game, 'level_select'));
}

export function askToSell(game: Game, horse: HorseRecord, onYes: () => void): void {
  const { global } = game.config;
  const name = horseName(global, Number(horse.horse_type));
  ask(game, `Are you sure you want to sell ${name} for ${worthOf(global, horse)} coins?`, onYes);
}

/**
 * Two refusals come before the question: a horse that isn't ready, then any horse that is still
 * away. The player is told just the first that applies.
 */
export function askToStart(game: Game, horse: HorseRecord, { seconds, title }: HorseEvent, onYes: () => void): void {
  if (!isReady(horse)) tell(game, 'This horse is not ready yet');
  else if (horseAway(game.config.global)) tell(game, 'Wait for the current event to finish');
  else {
    // An event of 0 seconds gets no mention of its length, and the question ends after the title.
    const length = seconds > 0 ? `, it will last ${durationText(seconds)}` : '';
    // Its hour can end while the player thinks.
    ask(game, `Do you want to start the ${title} event${length}?`, () => isReady(horse) && onYes());
  }
}
