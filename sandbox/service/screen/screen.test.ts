import { eventually } from '@sandbox/testing/eventually';
import mqtt from 'mqtt';
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';
import type { DisplayView } from './Display';

const mac = (index: number) => `A4:7B:9D:20:5E:0${index}`;
const [livingRoom, bedroom] = [mac(1), mac(2)];
const free = { artId: 6101, pushType: 1, resourceType: 1 };
const turn = JSON.stringify({ requestType: 0, horizontal: '1' });

test.for<[string, string, string, object]>([
  ['a member approves', 'family', 'updateScreenAuthor', { bindId: 7503, status: 1 }],
  ['a member removes another', 'family', 'deleteScreen', { facilityId: 7101, userId: 1005 }],
  ['the administrator leaves before the members', 'owner', 'deleteScreen', { facilityId: 7101 }],
  [
    'a stranger claims to be the administrator',
    'new',
    'addOrUpdateScreen',
    { macId: livingRoom, productId: 'KS2150', bindType: 1, facilityName: 'x' },
  ],
  ['a waiting member pushes', 'resident', 'pushScreen', { ...free, macIdList: [livingRoom] }],
  ['an unpaid painting is pushed', 'family', 'pushScreen', { ...free, artId: 6102, macIdList: [livingRoom] }],
  ['an expired purchase is pushed', 'owner', 'pushScreen', { ...free, artId: 6111, macIdList: [livingRoom] }],
  [
    'a stranger sends a command',
    'new',
    'send',
    { directive: `1/${livingRoom}/1/1/setHorizontal`, data: turn },
  ],
  ['a directive holds a wildcard', 'owner', 'send', { directive: '1/+/1/1/setHorizontal', data: turn }],
  [
    'a directive names another command',
    'owner',
    'send',
    { directive: `1/${livingRoom}/1/1/reset`, data: turn },
  ],
])('refused: %s', async ([, user, operation, body]) => {
  const { ask } = await testWorld().signIn(user);
  expect((await ask(`/userScreen/${operation}`, body)).code).toBe(0);
});

test('an offline screen gets its picture and its commands when it is back', async () => {
  const world = testWorld();
  const { ask } = await world.signIn('owner');
  const { obj } = await ask('/userScreen/pushScreen', { ...free, macIdList: [bedroom] });
  expect(obj.resultDateList).toEqual([{ pushResult: 0 }]);
  await ask('/userScreen/send', { directive: `1/${bedroom}/1/1/setHorizontal`, data: turn });
  const face = async () => ((await (await fetch(`${world.url}/displays`)).json()) as DisplayView[])[1];
  expect(await face()).toMatchObject({ pictureCount: 2, isLandscape: false });

  await world.post('/displays/mode', { macId: bedroom, mode: 'works' });
  await eventually(async () => expect(await face()).toMatchObject({ pictureCount: 3, isLandscape: true }));
  await eventually(async () => {
    const device = await ask('/userScreen/queryUserDevice', { deviceId: 7102 });
    expect(device.obj.facilityProperty.imageList[0].imgId).toBe(6101);
  });
});

test('a painting cannot be paid for twice', async () => {
  const { ask } = await testWorld().signIn('new');
  const order = () =>
    ask('/artGallery/createArtOrder', { orderItemDtoList: [{ itemId: 6102, itemType: 0 }] });
  const [first, second] = [(await order()).obj, (await order()).obj];
  expect((await ask('/artGallery/artPay', first)).code).toBe(1);
  expect((await ask('/artGallery/artPay', second)).code).toBe(0);
  expect((await order()).code).toBe(0);
});

test('the apps’ log-in cannot speak for a screen', async () => {
  const { brokerUrl, screenLogin } = await (await fetch(`${testWorld().url}/connection`)).json();
  const client = await mqtt.connectAsync(brokerUrl, { ...screenLogin, reconnectPeriod: 0 });
  const heard: string[] = [];
  client.on('message', (topic) => heard.push(topic.split('/').at(-1) ?? ''));
  await client.subscribeAsync('1/x/#');
  client.publish('1/x/1/1/isScreenAlive', '{}');
  await eventually(() => expect(heard).toHaveLength(1));
  client.publish('1/x/1/1/pushImg', '{}');
  await eventually(() => expect(client.connected).toBe(false));
  expect(heard).toEqual(['isScreenAlive']);
});
