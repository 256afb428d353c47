/** The beginning of a name that is too long for its place. */
export const cut = (name: string, most: number): string => (name.length <= most ? name : `${name.slice(0, most)}...`);
