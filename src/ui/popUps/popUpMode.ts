import type { Game } from '../../Game';

/** While a pop-up is open only one finger counts, so that nobody pinches what lies behind it. */
export function setInPopup(game: Game, isOpen: boolean): void {
  game.config.global.inPopUp = isOpen;
  game.input.maxPointers = isOpen ? 1 : 2;
}

export function setMapDraggable(game: Game, isDraggable: boolean): void {
  game.config.global.map_draggable = isDraggable;
  game.config.global.map_zoomable = isDraggable;
}
