/*
 * Answers a wish for energy with either a notice or a question. The reasons against an advert are
 * tried one after the other, and the first that holds becomes the notice. Without one the question
 * is shown, and only a yes to it starts the advert.
 */
import type { Game } from '../Game';
import { now } from '../record';
import { hasFreePlays } from '../record/hasFreePlays';
import { PopUpConfirm } from '../ui/popUps/PopUpConfirm';
import { PopUpNotification } from '../ui/popUps/PopUpNotification';
import { minutesToAdvert } from './advertWindow';
import { isFull } from './energy';
import { shopProducts } from './ShopProducts';

/** Until the energy shop opens, an advert is the way to more energy. */
export function offerEnergy(game: Game): void {
  const refusal = refuse(game);
  if (refusal) {
    new PopUpNotification().show(refusal, game);
    return;
  }
  const question = new PopUpConfirm();
  question.answerYes.addOnce(() => void game.show.advert());
  question.show(`Would you like to watch an ad\nand get ${shopProducts(game).energy_popup.product1.value} energy?`, game);
}

/** Why the player gets no energy for an advert now. */
function refuse({ config, shell }: Game): string | undefined {
  const { global } = config;
  // The order decides which text wins: with free plays and a full bar, the player hears about the
  // plays.
  if (hasFreePlays(global)) return 'You already have an\nEnergized bar!';
  if (isFull(config)) return 'Your energy is full!';
  if (!shell.adverts) return 'The energy shop opens soon.\nUntil then you get a new point of energy every minute.';
  if (!shell.adverts.isLoaded()) {
    // Loading starts here so that a later try may find an advert.
    shell.adverts.load();
    return 'An ad is not available at the moment. Please try again later.';
  }
  const minutes = minutesToAdvert(global, now());
  // No minutes to wait means no refusal.
  if (minutes === undefined) return undefined;
  return `We're sorry, there are no ads for you at the moment. Come back in about ${minutes} minutes.`;
}
