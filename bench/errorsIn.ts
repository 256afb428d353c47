/** Runs something in which the game is expected to fail, and gives what its errors say. Anywhere else they fail the test. */
export async function errorsIn(run: () => Promise<void>): Promise<string[]> {
  const errors: string[] = [];
  const listeners = process.listeners('uncaughtException');
  process.removeAllListeners('uncaughtException');
  process.on('uncaughtException', ({ message }) => errors.push(message));
  await run().finally(() => {
    process.removeAllListeners('uncaughtException');
    for (const listener of listeners) process.on('uncaughtException', listener);
  });
  return errors;
}
