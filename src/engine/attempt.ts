/** Runs one call of many. An error ends only that one: it is reported like any other that nobody has caught. False when it has failed. */
export function attempt(run: () => void): boolean {
  try {
    run();
    return true;
  } catch (error) {
    queueMicrotask(() => {
      throw error;
    });
    return false;
  }
}
