/** Text colours on parchment, and the tints of grey button parts. */
export const colours = {
  ink: '#3b1e18',
  brown: '#3f280f',
  purple: '#95243c',
  darkPurple: '#32144d',
  gold: '#8f670e',
  hint: '#876239',
  cream: '#fbf4e6',
  buttonGreen: 0x7ed334,
  buttonYellow: 0xadcf07,
  darkRed: 0xc41f2a,
  darkerRed: 0x7d0d0f,
} as const;
