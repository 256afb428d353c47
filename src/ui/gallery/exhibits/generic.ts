/*
 * Puts the generic buttons, cards and pop-ups on screen with sample settings. The button and card
 * exhibits place their pieces straight on the hud, in positions counted from the middle of the
 * screen. The pop-up exhibits are plain settings wrapped by one helper, so a new variant needs no
 * more than another entry in the list. Nothing is built until the gallery calls an entry's `show`.
 */
import type { Game } from '../../../Game';
import { addButton } from '../../addButton';
import { Color } from '../../enums';
import { GenericButton } from '../../generic/GenericButton';
import { GenericCard } from '../../generic/GenericCard';
import { PopUpGeneric } from '../../generic/PopUpGeneric';
import type { PopUpSettings } from '../../generic/PopUpSettings';
import type { Exhibit } from '../Exhibit';

/**
 * Works in two steps: the outer call only keeps the settings while the list is set up, and the
 * inner one builds a new pop-up each time the exhibit is opened.
 */
const show = (settings: Partial<PopUpSettings>) => (game: Game) => {
  const popUp = new PopUpGeneric(game, settings);
  // Confirming takes the same way out as cancelling, so no entry needs a handler of its own.
  popUp.onConfirm.add(() => popUp.onCancel());
};

function showButtons(game: Game): void {
  const { game_width, hud: parent } = game;
  const x = game_width / 2 - 300;
  // Shared by the buttons that should take a press without any effect; 'Off' is the one built
  // without a handler.
  const onPress = () => {};
  new GenericButton(game, { text: 'Place', x, y: 80, parent, onPress });
  new GenericButton(game, { text: 'Buy for 300', icon: 'daily_reward_icon_diamonds', x, y: 160, height: 55, parent, onPress });
  new GenericButton(game, { text: 'Delete', color: Color.ORVIA_DARK_RED, color2: Color.ORVIA_DARKER_RED, x, y: 240, parent, onPress });
  new GenericButton(game, { text: 'Too long for one line', x, y: 320, width: 180, parent, onPress });
  new GenericButton(game, { text: 'Off', color: 0x999999, color2: 0xcccccc, x, y: 400, width: 120, parent });
  const pictures = ['pop_up_confirm_btn_yes', 'pop_up_confirm_btn_no', 'mapSB_btn_buy', 'mapSB_btn_buy_special', 'btn_cancel2'];
  // The same steps of 80 as in the left column, from 80 to 400, so each picture button stands
  // level with a drawn one.
  for (const [at, picture] of pictures.entries()) addButton(game, picture, { x: x + 380, y: 80 + at * 80, parent, onPress });
}

function showCards(game: Game): void {
  const { game_width, game_height, hud: parent } = game;
  // The side is a sign: -1 puts the card 210 left of the middle, 1 as far to the right. `as const`
  // keeps each pair a tuple; without it `side` could also be an object for the compiler, and the
  // multiplication would not pass.
  for (const [side, size] of [
    [-1, {}],
    [1, { panel_width: 260, panel_height: 400 }],
  ] as const) {
    new GenericCard(game, 100, { ...size, x: game_width / 2 + side * 210, y: game_height / 2, parent });
  }
}

const message = "Relive Orvia's adventure by following her past events in your new Memory Room!";

/**
 * Keys differ by case: 'x' opens the buttons here, while 'X' belongs to the countdowns.
 */
export const generic: readonly Exhibit[] = [
  { key: 'x', name: 'buttons', show: showButtons },
  { key: 'y', name: 'cards', show: showCards },
  { key: 'z', name: 'generic pop-up, bare', show: show({ message_text: 'A message in the smallest panel.' }) },
  {
    key: 'A',
    name: 'with picture, badge and glow',
    show: show({
      panel_width: 518,
      panel_height: 478,
      color: Color.ORVIA_DARK_RED,
      secondary_color: Color.ORVIA_DARKER_RED,
      button_1_text: 'Enter',
      cameo: 'memory_room_cameo',
      regalia_key: 'memory_room_regalia',
      headline_text: 'Memory Room',
      message_text: message,
      character_key: 'character1_2',
      hasGlow: true,
      hasGlitterAnimation: true,
      glitter_color: 0xffffaa,
    }),
  },
  {
    key: 'B',
    name: 'with vines, flowers and close button',
    show: show({
      panel_width: 624,
      panel_height: 370,
      hasCancelButton: true,
      hasFlowers: true,
      hasVines: true,
      character_key: 'character16_2',
    }),
  },
  {
    key: 'C',
    name: 'with two buttons and a line',
    show: show({
      panel_width: 518,
      panel_height: 278,
      message_text: 'Do you want to keep this?',
      button_1_text: 'Yes',
      button_2_text: 'No',
      buttonsShouldShine: true,
      strokePosition: 60,
      hasShadow: true,
      mustConfirm: true,
    }),
  },
  {
    key: 'D',
    name: 'in two pieces',
    show: show({
      isTwoPiecePanel: true,
      panel_width: 560,
      panel_height: 460,
      headline_text: 'Premium Building',
      cameo: 'memory_room_cameo',
      color: 0x2f9c8c,
      secondary_color: 0xffe39a,
      hasInsidePanel: true,
      hasFlowers: true,
      hasVines: true,
      hasGlow: true,
      hasCancelButton: true,
      button_1_text: 'Buy for $4.99',
      buttonsWidth: 300,
    }),
  },
];
