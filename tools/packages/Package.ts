/** Files that travel under one name. */
export interface Package {
  name: string;
  /** The paths of its files, in lists of what is needed together. */
  groups: string[][];
}

/** What was written of a package. */
export interface Packed {
  fingerprint: string;
  files: string[];
}
