/** Thrown while a request is answered: the client gets the text and nothing has changed. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
    readonly status: 'Error' | 'Expired' | 'Outdated' = 'Error',
  ) {
    super(message);
  }
}
