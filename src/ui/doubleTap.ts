/** The second tap of a hasty finger comes within so many milliseconds. It must not reach what the first one has brought up or laid open. */
export const doubleTap = 400;
