/** Text colours on parchment and on dark ground, and the tints of grey button parts. */
export const Color = {
  ORVIA_BROWN: '#3f280f',
  ORVIA_PURPLE: '#95243c',
  ORVIA_BLACK: '#3b1e18',
  ORVIA_GOLD: '#8f670e',
  ORVIA_DARK_PURPLE: '#32144d',
  ORVIA_CREAM: '#fbf4e6',
  ORVIA_BUTTON_GREEN: 0x7ed334,
  ORVIA_BUTTON_YELLOW: 0xadcf07,
  ORVIA_DARK_RED: 0xc41f2a,
  ORVIA_DARKER_RED: 0x7d0d0f,
} as const;

/** The drawn letters of the memory room's posters. */
export const BitmapFont = {
  CHI_TOWN: 'ChiTown',
  GRADO: 'Grado',
  GRENADIER: 'Grenadier',
  ROCHESTER: 'Rochester',
  RITZY_REMIX: 'RitzyRemix',
} as const;
