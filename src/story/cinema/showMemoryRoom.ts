/*
 * Builds a dark red pop-up with a headline, a message and glitter, and leaves what entering means
 * to the caller's onEnter.
 */
import type { Game } from '../../Game';
import { Color } from '../../ui/enums';
import { PopUpGeneric } from '../../ui/generic/PopUpGeneric';

/** Tells once that the memory room is open. */
export function showMemoryRoom(game: Game, onEnter: () => void): void {
  const popUp = new PopUpGeneric(game, {
    panel_width: 518,
    panel_height: 478,
    color: Color.ORVIA_DARK_RED,
    secondary_color: Color.ORVIA_DARKER_RED,
    headline_text: 'Memory Room',
    message_text: "Relive Orvia's adventure by following her past events in your new Memory Room!",
    button_1_text: 'Enter',
    cameo: 'memory_room_cameo',
    regalia_key: 'memory_room_regalia',
    character_key: 'character1_2',
    hasGlow: true,
    hasGlitterAnimation: true,
    glitter_color: 0xffffaa,
  });
  // The handler is dropped after its first call, so confirming again can't enter twice.
  popUp.onConfirm.addOnce(onEnter);
}
