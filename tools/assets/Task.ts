import type { AssetEntry } from '../../src/engine/AssetEntry';

/** Assets whose files are made in one go, because they share a file or are cut from one painting. */
export interface Task {
  name: string;
  entries: AssetEntry[];
}

/** The files of a task by their paths. */
export type Files = Map<string, string | Uint8Array>;

/** What a task comes to. */
export interface Work {
  /** Changes with everything that the files depend on. */
  fingerprint: string;
  make(): Promise<Files>;
  /** Nobody has made the real thing yet. */
  isPlaceholder?: boolean;
}

/** What was made of a task. */
export interface Made {
  fingerprint: string;
  files: string[];
  isPlaceholder: boolean;
}
