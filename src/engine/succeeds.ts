/**
 * Turns the outcome of a promise into a boolean; the returned promise never rejects, and the
 * reason of a failure is dropped.
 */
export function succeeds(work: Promise<unknown>): Promise<boolean> {
  return work.then(
    () => true,
    () => false,
  );
}
