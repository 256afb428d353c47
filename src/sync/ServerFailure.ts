/**
 * "silent": no answer at all; "refused": an error answer with the server's own words;
 * "broken": the server has trouble of its own, no time just now, or says what cannot be read.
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

/** Asking again would not help. */
export const isRefusal = (failure: unknown): boolean => failure instanceof ServerFailure && failure.kind === 'refused';

/** The server has no account for the device: none was made yet, or it was deleted. */
export const isUnknownDevice = (failure: unknown): boolean => failure instanceof ServerFailure && failure.message === 'Device not found';
