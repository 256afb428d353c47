/** What one screen leaves for the next. */
export class HandOver {
  /** The memory room closed with its stage curtain, so the next screen opens with it. */
  fromMemoryRoom = false;
}
