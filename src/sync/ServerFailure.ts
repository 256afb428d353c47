/**
 * "silent": no answer at all; "refused": an error answer with the server's own words;
 * "broken": an answer that cannot be read.
 */
type FailureKind = 'silent' | 'refused' | 'broken';

/** Why a request to the game server came to nothing. */
export class ServerFailure extends Error {
  constructor(
    readonly kind: FailureKind,
    message = '',
    readonly status = '',
  ) {
    super(message);
  }

  get needsNewToken(): boolean {
    return this.status === 'Expired' || this.message === 'Syntax error, malformed JSON';
  }
}
