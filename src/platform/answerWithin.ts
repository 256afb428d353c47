/** What a service answers; undefined when it fails, or says nothing for so many milliseconds. */
export function answerWithin<Answer>(milliseconds: number, answer: Promise<Answer>): Promise<Answer | undefined> {
  const silence = new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds));
  return Promise.race([answer.catch(() => undefined), silence]);
}
