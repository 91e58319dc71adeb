/*
 * Tests the home feed's listeners from end to end: the simulated phone sends bus actions, a second
 * broker client plays the service's renderers, and the real store holds the result. Each message
 * on the bus is collected in one shared list, while the navigation is a mock. Opening a test
 * clears both, since they outlive a single test, and only then starts the listeners. Delivery
 * through the broker takes time, so most checks there are repeated until they hold.
 */
import { setting } from '@kelvra/platform';
import { asked, host, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { type BusMessage, Message } from 'dovra-design';
import type { MqttClient } from 'mqtt';
import { afterEach, expect, test, vi } from 'vitest';
import { Service } from '@/services';
import { openPhone } from '../phone.testing';
import { store } from '../store';
import { HomeMessages } from './HomeMessages';
import { renderStatus } from './HomeMqtt';
import '../message/imModel';
import '../feed/model/homeModel';

const TOPIC = 'render/7';
const navigate = vi.fn();
const heard: BusMessage[] = [];
const hear = (message: BusMessage) => heard.push(message);
const state = () => store.getState().homeModel;

let messages: HomeMessages;
afterEach(() => {
  // Stops the listeners of this test, so that they don't answer the messages of the next one.
  messages.stop();
  Message.unregister(hear);
});

async function open(): Promise<void> {
  await openPhone();
  // Must be set before a topic is announced, as the broker client reads the address when it
  // connects.
  Service.mqHost = setting('renderBrokerUrl');
  heard.length = 0;
  navigate.mockClear();
  Message.register(hear);
  // The listeners need only navigate from the page, so a plain object stands in for it.
  messages = new HomeMessages({ props: { navigation: { navigate } } });
  messages.start();
}

const sent = (action: string) => heard.filter((message) => message.action === action);

/** What the service's renderers do. */
async function renderer(): Promise<MqttClient> {
  const { default: mqtt } = await import('mqtt');
  const password = setting('renderBrokerPassword');
  return mqtt.connectAsync(setting('renderBrokerUrl'), { username: 'renderer', password });
}

test('the progress of a render reaches the pages, the phone, the shared memory and the service', async () => {
  await open();
  const broker = await renderer();
  const progress = {
    taskId: 7,
    resourceType: 1,
    nodeMessage: '渲染中',
    nextExpectRatio: 40,
    expectRatio: 25,
  };
  await host.send('MQTT_HOME_DECORATION_LISTEN_TOPIC', { topic: TOPIC });
  // A report published before the subscription is granted is lost, so it is published again until
  // one arrives; the checks below therefore look at the first entry and not at the number.
  await eventually(async () => {
    await broker.publishAsync(TOPIC, JSON.stringify(progress));
    expect(sent('MQTT_HOME_DECORATION_MESSAGE')).not.toEqual([]);
  });
  // Traced from the report: without nextExpectTime the duration is 0.1, nextExpectRatio 40 gives a
  // progress of 0.4, and expectRatio 25 is passed on and shown as 25%.
  const status = {
    code: 1,
    message: { nodeMessage: '渲染中', duration: 0.1, progress: 0.4, expectRatio: 25, uploadData: progress },
    taskId: 7,
  };
  expect(JSON.parse(sent('MQTT_HOME_DECORATION_MESSAGE')[0].data)).toEqual(status);
  expect(told('updatePopView')[0]).toEqual([{ type: 1, param: { msg: { status: 1, text: '25%' } } }]);
  expect(told('setMemoryCache')[0]).toEqual(['MQTT_DECORATION_RECORD', JSON.stringify(status)]);
  await eventually(async () => {
    expect((await asked('/productprogram/updateLineUpStatus'))[0]).toMatchObject(progress);
  });

  // Announcing another topic replaces the first one.
  await host.send('MQTT_HOME_DECORATION_LISTEN_TOPIC', { topic: 'render/8' });
  const tasks = () => sent('MQTT_HOME_DECORATION_MESSAGE').map(({ data }) => JSON.parse(data).taskId);
  const renderNew = async (taskId: number) => {
    // The old topic and a broken report come first, so the valid one also shows that neither stops
    // the listener.
    await broker.publishAsync(TOPIC, JSON.stringify({ ...progress, taskId: 'old' }));
    await broker.publishAsync('render/8', '{broken');
    await broker.publishAsync('render/8', JSON.stringify({ ...progress, taskId }));
    expect(tasks()).toContain(taskId);
  };
  // The first round only waits until the switch has taken effect, so an old report may still slip
  // in; the list is then emptied and the second round must be free of them.
  await eventually(() => renderNew(8));
  heard.length = 0;
  await eventually(() => renderNew(9));
  expect(tasks()).not.toContain('old');
  broker.end();
});

test('a topic that is announced again while it is heard stays subscribed', async () => {
  await open();
  const broker = await renderer();
  const report = (taskId: number) =>
    eventually(async () => {
      // Type 3 is a place in the queue, which needs no more than the count.
      await broker.publishAsync(TOPIC, JSON.stringify({ taskId, resourceType: 3, remainQueueCount: 1 }));
      expect(sent('MQTT_HOME_DECORATION_MESSAGE').at(-1)?.data).toContain(`"taskId":${taskId}`);
    });
  // Gives the task ids 11 to 15, 21 to 25 and 31 to 35, so that no report can be mistaken for one
  // of an earlier round.
  for (const round of [10, 20, 30]) {
    await host.send('MQTT_HOME_DECORATION_LISTEN_TOPIC', { topic: TOPIC });
    // The first reports may overtake what the announcement sent to the broker.
    for (const step of [1, 2, 3, 4, 5]) await report(round + step);
  }
  broker.end();
});

test('each kind of news becomes a status, and an unknown kind none', () => {
  // The task id is filled in, and only the message part is compared.
  const read = (news: object) => renderStatus({ taskId: 7, ...news })?.message;
  // A positive time is kept as it is, and 50 percent becomes 0.5.
  expect(read({ resourceType: 1, nextExpectTime: 3, nextExpectRatio: 50 })).toMatchObject({
    duration: 3,
    progress: 0.5,
  });
  // Of several pictures the first one counts; without a list there is no address, yet still a
  // status.
  expect(read({ resourceType: 2, url: ['a', 'b'] })).toMatchObject({ uri: 'a', nodeMessage: '' });
  expect(read({ resourceType: 2 })?.uri).toBeUndefined();
  expect(read({ resourceType: 3, remainQueueCount: 4 })).toMatchObject({ remainQueueCount: 4 });
  expect(read({ resourceType: 4 })).toMatchObject({ taskId: 7, uploadData: { resourceType: 4 } });
  // Type 5 has no entry and the last news has no type, so neither yields a status.
  expect([read({ resourceType: 5 }), read({})]).toEqual([undefined, undefined]);
});

test('who logs out leaves neither houses nor a waiting render behind, and the next user has theirs', async () => {
  await open();
  store.dispatch.homeModel.queryUserHouseList(true);
  // The houses must be there first, or an empty list after the log-out would prove nothing.
  await eventually(() => expect(state().houseList).toHaveLength(3));
  await host.set({ user: 'none' });
  await eventually(() => expect(state().houseList).toHaveLength(0));
  expect(told('removeMemoryCache')).toEqual([['MQTT_RENDER_PROGRESS']]);
  // The saved copy has to be emptied too, not just the state in memory.
  expect(JSON.parse(told('saveCache').at(-1)![1] as string).houseInfos.obj).toEqual({ houseList: [] });
  expect(told('updatePopView').map(([change]) => change)).toMatchObject([{ type: 2 }, { type: 5 }]);
  // One message means that the log-out asks just once for the end of the subscription.
  await eventually(() => expect(sent('MQTT_UNSUBCRIBE_TOPIC')).toHaveLength(1));
  expect(told('logout')).toHaveLength(2);

  await host.set({ user: 'partner' });
  await eventually(() => expect(state().houseList).toHaveLength(1));
  // The token has to belong to the user who is on the phone now.
  await eventually(() => expect(store.getState().imModel.imUser).toMatchObject({ token: host.token }));
});

test('a saved house is selected once it is in the list; until then the cards link to their own house', async () => {
  await open();
  store.dispatch.homeModel.queryUserHouseList(true);
  await eventually(() => expect(state().customerHouseId).toBe(7001));
  const { orderId } = state();
  // Holds back the next list for 300 ms, which leaves time to use a card while the saved house is
  // still missing from the list.
  await host.answers({ path: '/productprogram/queryUserHouseList', delay: 300, times: 1 });
  await host.send('action_save_house_property', { customerHouseId: 7002 });
  store.dispatch.homeModel.payDeposit();
  // Order and house must match: the order shown belongs to house 7001, although 7002 has already
  // been saved.
  const link = `rn://decoration/OptPayOrderPage?orderId=${orderId}&customerHouseId=7001`;
  expect(told('pushNative')).toEqual([[link]]);
  await eventually(() => expect(state().houseInfo).toMatchObject({ customerHouseId: 7002 }));
});

test('a tab is opened by its name', async () => {
  await open();
  for (const tab of ['HomeMessage', 'Life?x=1', 'Quality', 'toString', undefined]) {
    await host.send('home_page_tab_change', { tab });
  }
  // Only two get through: the query is cut off Life?x=1, while Quality, the inherited name
  // toString and a missing tab lead nowhere.
  expect(navigate.mock.calls).toEqual([['HomeMessage'], ['Life']]);
});

test('a chat message that was taken back leaves the phone', async () => {
  await open();
  // An ordinary message that happens to carry the same field must not delete anything.
  await host.emit('Message.onMessageReceive', { msgType: 1, extras: { regetMsgId: 'kept' } });
  await host.emit('Message.onMessageReceive', { msgType: 10002, extras: { regetMsgId: 'gone' } });
  expect(told('deleteMessage')).toEqual([['gone']]);
});
