/** The device id that a text file beside the page holds. Where there is none the browser goes by an id of its own. */
export async function readDeviceId(file: string): Promise<string | undefined> {
  try {
    const answer = await fetch(file);
    return answer.ok ? (await answer.text()).trim() : undefined;
  } catch {
    return undefined; // the connection is lost
  }
}
