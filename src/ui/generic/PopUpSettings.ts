import { Color } from '../enums';

/** How a generic pop-up looks and what it offers. What is left out is as here. */
export const usualSettings = {
  panel_width: 300,
  panel_height: 300,
  isTwoPiecePanel: false,
  color: 0xffffff,
  secondary_color: 0xaaff00,
  /** Neither a tap nor a close button takes it away. */
  mustConfirm: false,
  hasCancelButton: false,

  /** A button without a text is not there. */
  button_1_text: '',
  button_2_text: '',
  button_1_icon_key: '',
  button_2_icon_key: '',
  buttonsWidth: 200,
  buttonsHeight: 50,
  buttons_color: Color.ORVIA_BUTTON_GREEN as number,
  buttons_secondary_color: Color.ORVIA_BUTTON_YELLOW as number,
  buttonFontSize: 30,
  buttonsShouldShine: false,

  headline_text: '',
  headlineShouldHaveStripes: true,
  /** So far from the panel's left edge something lies over the headline. */
  headlineIndent: 0,
  message_text: '',
  cameo: '',
  /** A badge on the panel's upper edge. */
  regalia_key: '',
  character_key: '',
  character_isRight: false,

  hasBorders: true,
  hasShadow: false,
  strokePosition: 0,
  hasInsidePanel: false,
  hasGlow: false,
  hasGlitterAnimation: false,
  glitter_color: 0xffffff,
  hasFlowers: false,
  hasVines: false,
  hasVinesOnPanelTwo: false,
  shouldAnimateCreation: true,
};

export type PopUpSettings = typeof usualSettings;
