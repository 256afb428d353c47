import type { Game } from '../../Game';
import { type PlayerRecord, today } from '../../record';
import { ask } from '../../ui/popUps/ask';
import { tell } from '../../ui/popUps/tell';
import { durationText, roundText } from '../../ui/timeTexts';

/** Until a store's billing is connected, one pack a day is free, whichever the player takes. Gives the seconds until the next one. */
export function untilFreePack({ global }: PlayerRecord): number {
  if (global.freePackDay !== today()) return 0;
  return (new Date().setHours(24, 0, 0, 0) - Date.now()) / 1000;
}

/** What stands on a pack in place of a price. */
export function packPrice(config: PlayerRecord): string {
  const wait = untilFreePack(config);
  return wait > 0 ? `Free in ${roundText(wait)}` : 'Free';
}

let isAsking = false;

/** Whether a pack is paid. A second tap while the store still asks buys nothing. */
export async function payMoney(game: Game): Promise<boolean> {
  if (isAsking) return false;
  isAsking = true;
  const isPaid = await askStore(game).catch(() => false);
  isAsking = false;
  return isPaid;
}

/** Here a store's billing would ask for money and answer whether it was paid. */
async function askStore(game: Game): Promise<boolean> {
  const { global } = game.config;
  const wait = untilFreePack(game.config);
  if (wait > 0) {
    tell(game, `You have had today's free pack.\nThe next one comes in ${durationText(wait)}.`);
    return false;
  }
  const isWanted = await new Promise<boolean>((resolve) => {
    const question = ask(game, "Take this as today's free pack?", () => resolve(true));
    question.once('destroyed', () => resolve(false));
  });
  if (isWanted) global.freePackDay = today();
  return isWanted;
}
