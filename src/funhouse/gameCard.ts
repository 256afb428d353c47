/*
 * Builds the two cards about a game of the fun house: an invitation to play, and a notice that the
 * game still rests. Both take their look from the record through gameCard and their measures from
 * frame, then add their own words.
 */
import type { Game } from '../Game';
import { type FunHouseGameRecord, now } from '../record';
import { restLeft } from '../record/funHouseGames';
import { type Card, showCard } from '../ui/popUps/showCard';
import { durationText } from '../ui/timeTexts';

/**
 * The height of the text is missing here because it differs: 111 where a button stands below it at
 * 187, and 150 where there is none.
 */
const frame = { panel: 9, title: -168, picture: -30, textSize: 30, wrap: 450, room: { width: 300, height: 190 } };

/** The showman presents one of his games. */
const gameCard = ({ name, info_img }: FunHouseGameRecord): Card => ({
  panel: 'popup_fun_house_game_unlocked_popup',
  backdrop: 'popup_daily_challenge_reward_bg',
  speaker: { picture: 'character29_0', x: 935 },
  title: `${name.replace('Match 3', 'Match three')} Game`,
  picture: info_img,
  cross: { x: 260, y: -239 },
});

/** A game can be played; `onClose` hears whether the player wants to. */
export function inviteToGame(game: Game, record: FunHouseGameRecord, onClose: (play: boolean) => void): void {
  const card = {
    ...gameCard(record),
    text: 'Play it to receive a special reward!',
    button: 'popup_fun_house_game_unlocked_btn_play',
    layout: { ...frame, text: 111, button: 187 },
  };
  // The player's answer goes straight to the caller; nothing here starts the game.
  showCard(game, card, onClose);
}

/** The game behind this door rests. */
export function askForPatience(game: Game, record: FunHouseGameRecord): void {
  // The time left is worked out once, when the card is made, so the text doesn't count down while
  // the card is open.
  const text = `You need to wait some time to play again!\nIt opens in ${durationText(restLeft(record, now()))}.`;
  showCard(game, { ...gameCard(record), text, layout: { ...frame, text: 150 } });
}
