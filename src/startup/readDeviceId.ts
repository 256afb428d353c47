/** The device id that a text file beside the page holds. Where there is none the browser goes by an id of its own. */
export async function readDeviceId(file: string): Promise<string | undefined> {
  const answer = await fetch(file).catch(() => undefined);
  return answer?.ok ? (await answer.text()).trim() : undefined;
}
