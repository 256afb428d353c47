/**
 * "connection": none, or lost on the way; "missing": the server has no such file; "archive": damaged, or no archive at all;
 * "storage": no room or no access; "unmade": the server is still making the file.
 */
type DownloadFailure = 'connection' | 'missing' | 'archive' | 'storage' | 'unmade' | 'aborted';

export class DownloadError extends Error {
  constructor(
    readonly reason: DownloadFailure,
    readonly detail: string,
  ) {
    super(`Download failed (${reason}): ${detail}`);
  }
}
