/** The ids in a drawing depend on what was drawn before it: with their numbers counted from its beginning, equal drawings are equal texts. */
export function numberedAnew(drawing: string): string {
  const names = new Map<string, number>();
  return drawing.replace(/(\bid=\\?"|url\(#|href=\\?"#)([^"\\)]+)/g, (_, before: string, name: string) => {
    if (!names.has(name)) names.set(name, names.size);
    return `${before}${names.get(name)}`;
  });
}
