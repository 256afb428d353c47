export interface Progress {
  chapter: number;
  level: number;
  percent: number;
}

/** One device with its save, as the server sends it. */
export interface ServerDeviceRecord extends Progress {
  user_id: number | string;
  facebook_id: string | null;
  device_uid: string;
  /** A `ServerState` as JSON text. */
  game_state: string;
  /** 1 when the player's devices share one save. */
  sync: number;
  last_save?: string;
}
