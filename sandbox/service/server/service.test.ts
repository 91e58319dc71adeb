/*
 * Tests the service from outside, over HTTP and MQTT, with the same cipher that the server uses.
 * Each test makes its own world, so sessions, forced responses and logs don't carry over from one
 * to the next. Together they cover who sees which data, forced failures, encrypted requests,
 * uploads and the separation of brokers.
 */
import { connect } from 'mqtt';
import { expect, test } from 'vitest';
import { type Ask, testWorld } from '../world.testing';
import { requestCipher } from './cipher';

const HOUSES = '/productprogram/queryUserHouseList';

test('the token decides whose data is shown', async () => {
  const world = testWorld();
  const [owner, partner, family] = await Promise.all(['owner', 'partner', 'family'].map(world.signIn));
  const orderIds = async (ask: Ask) => (await ask(HOUSES)).obj.houseList.map(({ orderId }) => orderId);
  const own = await orderIds(owner.ask);
  expect(own).toHaveLength(3);
  // Family shares the owner's orders, in the same sequence, whereas the partner lacks at least the
  // first of them.
  expect(await orderIds(family.ask)).toEqual(own);
  expect(await orderIds(partner.ask)).not.toContain(own[0]);
  const foreign = await partner.ask('/delivery/finalCheck', { orderId: own[0], confirm: 1 });
  expect(foreign).toMatchObject({ code: 0, ext: { msg: '订单不存在' } });

  // HOUSES starts with a slash, so the address has two after "api", which handleRequest reduces to
  // one. The empty body leaves the token to the header.
  const byHeader = await world.post(`/api/${HOUSES}`, {}, { Authorization: owner.accessToken });
  expect((await byHeader.json()).obj.houseList).toHaveLength(3);
  const body = JSON.stringify({ accessToken: owner.accessToken });
  await fetch(`${world.url}/session`, { method: 'DELETE', body });
  // The client still sends its old token, which no longer leads to a visitor once the session is
  // deleted.
  expect(await owner.ask(HOUSES)).toMatchObject({ code: 102697 });
});

test('forced responses hold for their number of requests, then the real one comes back', async () => {
  const world = testWorld();
  const { ask } = await world.signIn('owner');
  // The entries for one path are used up in the order they were added: two requests get the code,
  // the third the text, the fourth a broken response, and the fifth reaches the handler.
  await world.post('/answers', { path: HOUSES, answer: { code: 102698 }, times: 2 });
  await world.post('/answers', { path: HOUSES, status: 500, text: 'no JSON' });
  await world.post('/answers', { path: HOUSES, noAnswer: true });
  expect(await ask(HOUSES)).toEqual({ code: 102698 });
  expect(await ask(HOUSES)).toEqual({ code: 102698 });
  // Here the response arrives but its text can't be parsed; in the next case fetch itself fails.
  await expect(ask(HOUSES)).rejects.toThrow('JSON');
  await expect(ask(HOUSES)).rejects.toThrow('Failed to fetch');
  expect(await ask(HOUSES)).toMatchObject({ code: 1 });
  const log: { path: string }[] = await (await fetch(`${world.url}/log`)).json();
  // Forced requests are logged too, because handleRequest writes the log before it calls respond.
  expect(log.map(({ path }) => path)).toEqual(Array(5).fill(HOUSES));
});

test('private requests and their responses are encrypted, and forged ones refused', async () => {
  const world = testWorld();
  const { accessToken } = await world.signIn('owner');
  const { requestKey } = await (await fetch(`${world.url}/connection`)).json();
  const cipher = requestCipher(requestKey);
  // The Chinese field takes several bytes per letter, so the text must pass through UTF-8 before
  // encryption.
  const body = await cipher.encrypt(JSON.stringify({ accessToken, 备注: '中文' }));
  const send = (sign: string) =>
    fetch(`${world.url}/api${HOUSES}`, { method: 'POST', headers: { sign }, body });

  const answer = await (await send(await cipher.sign(body))).text();
  expect(JSON.parse(await cipher.decrypt(answer))).toMatchObject({ code: 1 });
  // This signature is genuine but belongs to another text, so it can't match the body.
  expect((await send(await cipher.sign('other'))).status).toBe(403);
});

test('an uploaded picture comes back, though its form names no boundary', async () => {
  const world = testWorld();
  // The first four bytes are those of a PNG. The blob has no type, so the image/png expected below
  // can come from the content alone.
  const picture = new Uint8Array([0x89, 0x50, 0x4e, 0x47, 1, 2, 3]);
  const form = new FormData();
  form.append('multipartFile', new Blob([picture]), 'image');
  form.append('bucketType', '0');
  // Setting the header by hand keeps fetch from adding the boundary, which the server must then
  // find in the body.
  const upload = await fetch(`${world.url}/unifyfile/file/upload`, {
    method: 'POST',
    headers: { 'Content-Type': 'multipart/form-data;charset=utf-8' },
    body: form,
  });
  const { code, data } = await upload.json();
  expect(code).toBe(200);
  const stored = await fetch(data.fileUrl);
  expect(stored.headers.get('content-type')).toBe('image/png');
  expect(new Uint8Array(await stored.arrayBuffer())).toEqual(picture);
});

test('the broker knows its clients, gives them a label, and keeps worlds apart', async () => {
  const world = testWorld();
  const { accessToken } = await world.signIn('owner');
  const open = async (url: string, wrongPassword?: string) => {
    const { brokerUrl, brokerPassword } = await (await fetch(`${url}/connection`)).json();
    const password = wrongPassword ?? brokerPassword;
    // Without reconnecting, a rejected login ends in one error instead of further attempts.
    const client = connect(brokerUrl, { username: 'dovra_app', password, reconnectPeriod: 0 });
    return new Promise<typeof client>((resolve, reject) => {
      client.on('connect', () => resolve(client));
      client.on('error', reject);
    });
  };
  await expect(open(world.url, 'wrong')).rejects.toThrow();

  const client = await open(world.url);
  const stranger = await open(testWorld().url);
  const heard: string[] = [];
  stranger.on('message', (_, message) => heard.push(message.toString()));
  // "#" matches the ordinary topics of a broker, so the stranger would hear the label traffic if
  // the two worlds shared one.
  await stranger.subscribeAsync('#');
  const { clientId } = client.options;
  await client.subscribeAsync(`router-label/${clientId}`);
  // The subscription and this listener both come before the question; a label sent earlier could
  // be missed.
  const label = new Promise((resolve) => client.on('message', (_, message) => resolve(message.toString())));
  await client.publishAsync(`router-label/ask/${clientId}`, JSON.stringify({ token: accessToken }));
  expect(await label).toMatch(/^lane-\d$/);
  expect(heard).toEqual([]);
  await Promise.all([client.endAsync(), stranger.endAsync()]);
});
