/** Keeps what a drawing comes to, for parts that look the same in many pictures and take long to compose. */
export function kept<Looks extends unknown[]>(draw: (...looks: Looks) => string): typeof draw {
  const drawings = new Map<string, string>();
  return (...looks) => {
    const key = JSON.stringify(looks);
    const drawing = drawings.get(key) ?? draw(...looks);
    drawings.set(key, drawing);
    return drawing;
  };
}
