/*
 * Turns a hint that carries a card number into a pop-up and records how the player answers it. The
 * table supplies the fixed wording and pictures, while the hint fills in what depends on the
 * player, such as a horse or a building. Showing a card is saved before the pop-up opens, and the
 * answer then leads either to `followHint` or to a second note that counts a refusal.
 */
import type { Game } from '../Game';
import { getIsoBuildingVersion } from '../record/specialBuildings';
import { showCard } from '../ui/popUps/showCard';
import { followHint } from './followHint';
import { type CardHint, noteCard } from './hints';

interface HintCard {
  title: string;
  /**
   * Left out where the wording depends on the player; `showHint` then takes the text of the hint.
   */
  text?: string;
  picture: string | ((game: Game, hint: CardHint) => string);
  speaker: string;
  /**
   * An empty string makes a card without a button, on the plain panel.
   */
  button: string;
}

const upgrade = (building: Parameters<typeof getIsoBuildingVersion>[1], speaker = 'character30_0'): HintCard => ({
  title: 'Upgrade unlocked',
  picture: ({ config }) => getIsoBuildingVersion(config.global, building),
  speaker,
  button: 'hookPopUp_btn_upgrade',
});

const horse = (title: string): HintCard => ({
  title,
  // `hint.horse` is the type of the horse, not its place on the ranch, which is `slot`.
  picture: (_, hint) => `horse_${hint.horse}_selection`,
  speaker: 'character16_2',
  button: 'hookPopUp_btn_open_ranch',
});

/** By their numbers in the record. */
const cards: { readonly [card: number]: HintCard } = {
  0.1: {
    title: 'Low energy',
    text: "It seems you're low on energy. Watch ads or buy energy to refill it.",
    picture: 'hookPopUp_low_energy',
    speaker: 'character1_2',
    button: 'hookPopUp_btn_get_energy',
  },
  0.2: {
    title: 'Low coins',
    text: "You're low on coins. You can buy them or collect them after waiting.",
    picture: 'hookPopUp_low_coins',
    speaker: 'character1_2',
    button: 'hookPopUp_btn_get_coins',
  },
  0.3: { title: 'Maps', picture: 'hookPopUp_maps', speaker: 'character30_0', button: '' },
  1: upgrade('home'),
  2: upgrade('stable', 'character16_2'),
  2.1: upgrade('hippodrome', 'character16_2'),
  2.3: horse('Care needed'),
  2.4: {
    title: 'Reward ready',
    text: 'Some rewards are waiting to be taken on the Ranch',
    picture: 'hookPopUp_reward_ready',
    speaker: 'character16_2',
    button: 'hookPopUp_btn_open_ranch',
  },
  2.5: horse('Horse event'),
  3: upgrade('lakeDock'),
  3.1: upgrade('airport'),
};

/** A card with the thing worth doing, and the way there. Without a button it only reminds. */
export function showHint(game: Game, hint: CardHint): void {
  const { title, text = hint.text, picture, speaker, button } = cards[hint.card];
  const note = (isRefused: boolean) => {
    noteCard(game.config, hint.card, isRefused);
    game.saveGameManager.saveGame();
  };
  // Noted before any answer, so a card whose button is pressed also rests until the player's
  // standing changes, without counting as refused.
  note(false);
  const panel = button ? 'simple_popup_btn' : 'simple_popup';
  const shown = typeof picture === 'string' ? picture : picture(game, hint);
  showCard(game, { panel, title, text, picture: shown, speaker: { picture: speaker }, button: button || undefined }, (pressed) => {
    if (pressed) followHint(game, hint);
    else note(true);
  });
}
