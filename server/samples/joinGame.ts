import { generateFakeToken } from '../../src/sync/generateFakeToken';

type Ask = (method: 'GET' | 'POST' | 'PUT' | 'DELETE', path: string, token: string, body: object) => Promise<Answer>;

interface Answer {
  jwt?: string;
  data?: unknown;
}

/** Makes a device an account. Returns its token, and a save to send with it. */
export async function joinGame(device_uid: string, ask: Ask) {
  const deviceToken = generateFakeToken(device_uid);
  const { data } = await ask('POST', '/user/create', deviceToken, { device_uid });
  const save = { device_uid, user_id: (data as { id: number }).id, game_state: { save_time: 1 }, chapter: 1, level: 1, percent: 1 };
  const { jwt } = await ask('POST', '/device/create', deviceToken, { ...save, platform: 'ios' });
  return { token: `Orvia ${jwt}`, save };
}
