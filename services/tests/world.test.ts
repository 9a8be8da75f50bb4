import assert from 'node:assert/strict';
import { once } from 'node:events';
import { request as httpRequest, type IncomingMessage } from 'node:http';
import { networkInterfaces } from 'node:os';
import { json } from 'node:stream/consumers';
import { PEOPLE } from '../accounts/samples.ts';
import { showMediaById } from '../media/data.ts';
import { startServices } from '../server.ts';
import { openWorld, test } from './client.ts';

const { world, address, post, ask } = await openWorld();
const { accessToken } = world.signIn(PEOPLE.main);

async function upload(files: File[], token = accessToken) {
  const form = new FormData();
  for (const file of files) form.append('files', file);
  const response = await fetch(`${address}/media-contents/upload`, {
    method: 'POST',
    headers: { authorization: `Bearer ${token}` },
    body: form,
  });
  return { status: response.status, data: await response.json() };
}

/** `fetch` names no origin. */
const rawGet = async (url: string, headers: Record<string, string>) => {
  const [response] = (await once(httpRequest(url, { headers }).end(), 'response')) as [IncomingMessage];
  return response.resume();
};

const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="30" height="20"/>`;

test('uploads keep their order and are served in ranges', async () => {
  const { default: sharp } = await import('sharp');
  const png = new File([await sharp(Buffer.from(picture)).png().toBuffer()], 'a.png', { type: 'image/png' });
  const clip = new File(['0123456789'], 'b.mp4', { type: 'video/mp4' });
  const { data } = await upload([clip, png]);
  assert.deepEqual(
    data.map(({ resourceType }: { resourceType: string }) => resourceType),
    ['VIDEO', 'IMAGE'],
  );
  const { width, height } = JSON.parse(data[1].metadata);
  assert.deepEqual([width, height], [30, 20]);

  const part = await fetch(data[0].url, { headers: { range: 'bytes=2-4' } });
  assert.deepEqual([part.status, await part.text()], [206, '234']);
  const head = await fetch(data[0].url, { method: 'HEAD' });
  assert.equal(head.headers.get('content-length'), '10');

  const setAvatar = `mutation { updateProfile(id: 1, input: { avatarId: ${data[1].id} }) }`;
  assert.equal((await ask(setAvatar, world.signIn(2).accessToken)).code, 'PERMISSION_DENIED');
  assert.equal((await ask(setAvatar, accessToken)).code, undefined);
});

test('refused uploads', async () => {
  const file = (name: string, type: string) => new File(['x'], name, { type });
  assert.deepEqual((await upload([file('refuse.mp4', 'video/mp4')])).data, { message: 'FILE_TOO_LARGE' });
  assert.deepEqual((await upload([file('a.html', 'text/html')])).data, { message: 'INVALID_MINETYPE' });
  assert.equal((await upload([file('a.mp4', 'video/mp4')], 'nonsense')).status, 401);
});

test('a switch meets as many requests as it was set for', async () => {
  const query = 'query start { getMeasurements { id } }';
  world.obstruct('getMeasurements', { refuse: 'BAD_REQUEST', times: 2 });
  const codes = [await ask(query), await ask(query), await ask(query)].map(({ code }) => code);
  assert.deepEqual(codes, ['BAD_REQUEST', 'BAD_REQUEST', undefined]);

  world.obstruct('start', { drop: true });
  await assert.rejects(ask(query));
  world.obstruct('POST /auth/logout', { answer: { success: false }, status: 503 });
  const { status, data } = await post('/auth/logout', {});
  assert.deepEqual([status, data], [503, { success: false }]);
});

test('private and blocked things stay hidden', async () => {
  const count = async (token?: string) => {
    const { data } = await ask(`{ getPostAll(filter: {}, targetUserId: ${PEOPLE.main}) { count } }`, token);
    return data.getPostAll.count;
  };
  const own = world.posts.where(({ creatorId, showOnProfile }) => creatorId === PEOPLE.main && showOnProfile);
  const forFriends = own.filter(({ accessType, blockedAt }) => accessType !== 'PRIVATE' && !blockedAt);
  const open = forFriends.filter(({ accessType }) => accessType === 'PUBLIC');
  assert.ok(own.length > forFriends.length && forFriends.length > open.length);
  assert.equal(await count(accessToken), own.length);
  assert.equal(await count(world.signIn(PEOPLE.partner).accessToken), forFriends.length);
  assert.equal(await count(), open.length);

  const phone = `{ getProfile(id: ${PEOPLE.main}) { phone } }`;
  assert.equal((await ask(phone)).data.getProfile.phone, null);
  assert.equal((await ask(phone, world.signIn(PEOPLE.hostile).accessToken)).code, 'PERMISSION_DENIED');

  const creator = `{ getPost(filter: { where: { id: ${open[0]!.id} } }) { creator { username } } }`;
  assert.equal((await ask(creator)).data.getPost.creator.username, null);
});

test('two worlds know nothing of each other', async () => {
  const other = await openWorld();
  other.world.accounts.need(PEOPLE.main).name = 'Somebody else';
  assert.equal(world.accounts.need(PEOPLE.main).name, 'Trần Khánh Linh');
  assert.equal((await other.ask('{ getMeasurements { id } }', accessToken)).code, 'INVALID_TOKEN');
});

test('a body beyond the limit is refused unread', async () => {
  const request = httpRequest(`${address}/media-contents/upload`, {
    method: 'POST',
    headers: { authorization: `Bearer ${accessToken}`, 'content-length': 300 * 1024 * 1024 },
  });
  request.flushHeaders();
  const [response] = await once(request, 'response');
  const answer = await json(response);
  request.on('error', () => {}).destroy();
  assert.deepEqual(answer, { message: 'FILE_TOO_LARGE' });
});

test('pages of other sites reach neither the routes nor the chat', async () => {
  const statusOf = async (path: string, origin?: string) =>
    (await rawGet(`${address}${path}`, origin ? { origin } : {})).statusCode;
  const chat = '/socket.io/?EIO=4&transport=polling';
  for (const path of ['/generate_204', chat]) {
    for (const origin of ['https://other.test', 'http://localhost.other.test', 'null'])
      assert.equal(await statusOf(path, origin), 403, `${path} from ${origin}`);
    for (const origin of [undefined, 'http://localhost:8081', 'http://127.0.0.1'])
      assert.notEqual(await statusOf(path, origin), 403, `${path} from ${origin}`);
  }
});

test('phones reach the services at the address in the network that they are started with', async () => {
  const own = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  const host = own.find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
  if (!host) return;
  const services = await startServices({ host });
  const origin = `http://${host}:8081`;
  assert.equal((await rawGet(`${services.address}/generate_204`, { origin })).statusCode, 204);
  assert.match(showMediaById(services.world, 1)?.url ?? '', new RegExp(`^http://${host}:`));
  assert.equal((await rawGet(`${address}/generate_204`, { origin })).statusCode, 403);
  await services.close();
});
