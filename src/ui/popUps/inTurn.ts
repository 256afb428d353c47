/** Shows one thing after the other: each calls `next` when the player is done with it. */
export function inTurn([first, ...rest]: readonly ((next: () => void) => void)[], onEnd?: () => void): void {
  if (first) first(() => inTurn(rest, onEnd));
  else onEnd?.();
}
