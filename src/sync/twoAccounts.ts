import type { GameServer } from './GameServer';
import type { Patience } from './patience';
import type { ServerDeviceRecord } from './ServerDeviceRecord';

export type TwoDevices = readonly [ServerDeviceRecord, ServerDeviceRecord];

/** One device of the player's account and one of that which was played last among the others with her social id; undefined when there are none. */
export async function findTwoAccounts(server: GameServer, socialId: string, patience: Patience): Promise<TwoDevices | undefined> {
  const path = `/user/read/fb/${socialId}`;
  const { data: users } = await server.ask<{ data: { id: number }[] }>('GET', path, { patience: patience() });
  const readDevice = async ({ id }: { id: number }) => {
    const { data } = await server.ask<{ data: ServerDeviceRecord[] }>('GET', `/device/read/user/${id}`, { patience: patience() });
    return data[0];
  };
  return users.length > 1 ? Promise.all([readDevice(users[0]), readDevice(users.at(-1)!)]) : undefined;
}

interface Joined {
  /** Whose all devices are now. */
  user_id: number | string;
  /** The save that counts no more. */
  lost: ServerDeviceRecord;
}

/** Gives all devices of two accounts to one of them. When the answer to an earlier attempt got lost, they are one already. */
export async function joinAccounts(server: GameServer, socialId: string, [chosen, other]: TwoDevices, patience: Patience): Promise<Joined> {
  const { user_id } = chosen;
  if (Number(user_id) === Number(other.user_id)) return { user_id, lost: other };
  const body = { device_from: reduce(chosen), device_to: reduce(other) };
  try {
    const { backup_data } = await server.ask<{ backup_data: ServerDeviceRecord }>('PUT', '/device/synchronize', {
      body,
      patience: patience(),
    });
    return { user_id, lost: backup_data };
  } catch (failure) {
    if (await findTwoAccounts(server, socialId, patience)) throw failure;
    return { user_id: (await server.signIn(patience())).user_id, lost: other };
  }
}

/** Keeps a save that gets lost among the player's backups. */
export const backUp = (server: GameServer, lost: ServerDeviceRecord, patience?: number) =>
  server.ask('POST', '/backup/create', { body: reduce(lost), patience });

/** Keeps a backup of the save that is lost, and removes the account that has no devices any more. */
export async function clearUp(server: GameServer, { user_id, lost }: Joined, devices: TwoDevices): Promise<void> {
  await backUp(server, lost);
  const emptied = devices.find((device) => Number(device.user_id) !== Number(user_id));
  if (emptied) await server.ask('DELETE', '/user/delete/', { body: { id: Number(emptied.user_id) } });
}

/** What the server wants to know of a device again. */
function reduce({ user_id, facebook_id, device_uid, game_state, chapter, level, percent }: ServerDeviceRecord) {
  return { user_id, facebook_id, device_uid, game_state, chapter, level, percent };
}
