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

/** The shape of the cards in a scrolled panel, which also tells how it moves. */
export const Orientation = {
  /** Wide cards, one above the other: up and down. */
  HORIZONTAL: 'ORIENTATION_HORIZONTAL',
  /** Tall cards, side by side: left and right. */
  VERTICAL: 'ORIENTATION_VERTICAL',
} as const;
export type Orientation = (typeof Orientation)[keyof typeof Orientation];

/** The drawn letters of the memory room's posters. */
export const BitmapFont = {
  CHI_TOWN: 'ChiTown',
  GRADO: 'Grado',
  GRENADIER: 'Grenadier',
  ROCHESTER: 'Rochester',
  RITZY_REMIX: 'RitzyRemix',
} as const;

/** What falls from the valley's sky, by the picture of one drop or flake. */
export const WeatherType = { RAIN: 'raindrop', SNOW: 'snowflake' } as const;
