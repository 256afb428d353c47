/** The shortest list that still shows something: leaves out ever smaller parts, for as long as that works. */
export async function shorten<Item>(items: readonly Item[], shows: (items: readonly Item[]) => Promise<boolean>): Promise<readonly Item[]> {
  let list = items;
  for (let size = Math.ceil(list.length / 2); size > 0; ) {
    const { length } = list;
    for (let at = 0; at < list.length; ) {
      const rest = [...list.slice(0, at), ...list.slice(at + size)];
      if (await shows(rest)) list = rest;
      else at += size;
    }
    // One left out can make others needless.
    if (size > 1 || list.length === length) size = size === 1 ? 0 : Math.ceil(size / 2);
  }
  return list;
}
