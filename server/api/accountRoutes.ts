import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Progress } from '../../src/sync/ServerDeviceRecord';
import type { Accounts, DeviceRecord, Save } from './Accounts';
import type { Identification } from './Identification';
import { keepDeviceId } from './keepDeviceId';
import type { Charge } from './limitRequests';
import { onlyValley } from './onlyValley';
import { Refusal } from './Refusal';
import type { SocialIdentity } from './SocialIdentity';
import { id, largestSave, object, text } from './schemas';
import type { Tokens } from './Tokens';

const count = { type: 'integer', minimum: 0, maximum: 1000 };
const progress = { chapter: { ...count, minimum: 1 }, level: { ...count, minimum: 1 }, percent: count };
const platform = { enum: ['android', 'ios', 'desktop'] };
const history = { type: 'array', maxItems: 100, items: object({ run: text, saves: { type: 'integer' } }) };
const gameState = object({ save_time: { type: 'integer' } }, { save_history: history });
const device = object({ device_uid: text, user_id: id });

interface AccountServices {
  accounts: Accounts;
  tokens: Tokens;
  identify: Identification;
  socialIdentity: SocialIdentity;
  charge: Charge;
}

export function accountRoutes(server: FastifyInstance, { accounts, tokens, identify, socialIdentity, charge }: AccountServices): void {
  /** Saves are long: none is read before it is known that there is an account for it. */
  const savesOfAccount = { bodyLimit: largestSave, onRequest: async (request: FastifyRequest) => void identify.visitor(request) };
  const firstSave = {
    bodyLimit: largestSave,
    onRequest: async ({ headers }: FastifyRequest) => allow(await accounts.isKnown(tokens.device(headers.authorization))),
  };

  server.get<{ Params: { device: string } }>(
    '/device/read/:device',
    { bodyLimit: largestSave, onRequest: async (request) => allow(request.params.device === (await identify.device(request))) },
    async ({ params: { device } }, reply) => {
      const data = await accounts.device(device);
      keepDeviceId(reply, device);
      return { jwt: tokens.issue({ device, user: data.user_id }), data };
    },
  );

  server.post<{ Body: { device_uid: string; facebook_id?: string } }>(
    '/user/create',
    { schema: { body: object({ device_uid: text }, { facebook_id: text }) } },
    async (request) => {
      const { device_uid, facebook_id } = request.body;
      allow(device_uid === (await identify.device(request)));
      if (facebook_id) await socialIdentity.check(request, facebook_id);
      return { data: { id: await accounts.createUser(device_uid, facebook_id) } };
    },
  );

  server.post<{ Body: { device_uid: string; platform: string; user_id: number; game_state: Save['game_state'] } & Partial<Progress> }>(
    '/device/create',
    { schema: { body: object({ device_uid: text, platform, game_state: gameState, user_id: id }, progress) }, ...firstSave },
    async (request, reply) => {
      const { device_uid, platform, user_id, game_state, chapter = 1, level = 1, percent = 0 } = request.body;
      allow(device_uid === (await identify.device(request)));
      await accounts.createDevice(device_uid, user_id, platform, { game_state, chapter, level, percent });
      keepDeviceId(reply, device_uid);
      return { jwt: tokens.issue({ device: device_uid, user: user_id }) };
    },
  );

  server.put<{ Body: { device_uid: string; user_id: number } & Save }>(
    '/device/update',
    { schema: { body: object({ device_uid: text, user_id: id, game_state: gameState, ...progress }) }, ...savesOfAccount },
    async (request) => {
      const visitor = identify.visitor(request);
      const { device_uid, user_id } = request.body;
      allow(device_uid === visitor.device);
      await accounts.save(visitor, user_id, request.body);
      // A page that closes has no time to renew its token.
      return { jwt: tokens.issue({ ...visitor, user: user_id }) };
    },
  );

  server.put<{ Body: { user_id: number } & Save }>(
    '/device/update_synchronized',
    { schema: { body: object({ user_id: id, game_state: gameState, ...progress }) }, ...savesOfAccount },
    async (request) => {
      const visitor = identify.visitor(request);
      const { user_id } = request.body;
      await accounts.save(visitor, user_id, request.body);
      return { jwt: tokens.issue({ ...visitor, user: user_id }) };
    },
  );

  server.get<{ Params: { socialId: string } }>('/user/read/fb/:socialId', async (request) => {
    const player = await identify.player(request);
    return { data: await accounts.usersWithSocialId(request.params.socialId, player) };
  });

  server.get<{ Params: { user: string } }>(
    '/device/read/user/:user',
    { schema: { params: object({ user: { type: 'string', pattern: '^\\d{1,15}$' } }) }, bodyLimit: largestSave },
    async (request) => {
      const player = await identify.player(request);
      const device = await accounts.deviceOf(Number(request.params.user), player);
      if (await accounts.isOwn(device.user_id, player)) return { data: [device] };
      charge(request, device.game_state.length);
      return { data: [onlyValley(device)] };
    },
  );

  server.put<{ Body: { device_from: DeviceRecord; device_to: DeviceRecord } }>(
    '/device/synchronize',
    { schema: { body: object({ device_from: device, device_to: device }) }, ...savesOfAccount, bodyLimit: 2 * largestSave },
    async (request) => {
      const player = await identify.player(request);
      const { device_from, device_to } = request.body;
      const backup = await accounts.synchronize(device_from.device_uid, device_to.device_uid, player);
      return { jwt: tokens.issue(await accounts.player(player)), backup_data: backup };
    },
  );

  server.post<{ Body: { device_uid: string; game_state: string } & Progress }>(
    '/backup/create',
    { schema: { body: object({ device_uid: text, game_state: { type: 'string', pattern: '^[{]' }, ...progress }) }, ...savesOfAccount },
    async (request) => {
      const player = await identify.player(request);
      await accounts.backUp(request.body, player);
      return { status: 'Success' };
    },
  );

  server.put<{ Body: { id: number; facebook_id: string } }>(
    '/user/update',
    { schema: { body: object({ id, facebook_id: { ...text, minLength: 0 } }) } },
    async (request) => {
      const [player, visitor] = [await identify.player(request), identify.visitor(request)];
      const { id, facebook_id } = request.body;
      // Who asks again because the answer got lost still names the account that her device has left.
      allow(id === player.user || id === visitor.user);
      if (facebook_id) await socialIdentity.check(request, facebook_id);
      // An account that the device leaves keeps its save.
      if (player.socialId && player.socialId !== facebook_id) charge(request, player.bytes);
      const user = await accounts.signInSocially(player, facebook_id);
      return { jwt: tokens.issue({ ...visitor, user }), data: { id: user } };
    },
  );

  server.delete<{ Body: { id: number } }>('/user/delete', { schema: { body: object({ id }) } }, async (request) => {
    await accounts.deleteUser(request.body.id, identify.visitor(request));
    return { status: 'Success' };
  });

  server.delete<{ Body: { device_uid: string; user_id: number } }>(
    '/device/delete',
    { schema: { body: device } },
    async (request, reply) => {
      const visitor = identify.visitor(request);
      allow(request.body.device_uid === visitor.device && request.body.user_id === visitor.user);
      await accounts.deleteDevice(visitor);
      keepDeviceId(reply, visitor.device, 0);
      return { status: 'Success' };
    },
  );
}

function allow(isAllowed: boolean): void {
  if (!isAllowed) throw new Refusal(403, 'Not allowed');
}
