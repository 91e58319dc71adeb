/*
 * Tests the render topic's client against a real broker connection, without the home feed around
 * it. One test breaks the connection through a rival client and checks when a resumed topic is
 * reported; the other counts the acknowledged subscriptions and reads the connection events from
 * the logs. The broker address has to be set before the first topic is heard, since that is what
 * opens the connection.
 */
import { setting } from '@kelvra/platform';
import { host, startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Service } from '@/services';
import { BrokerLink } from '@/services/mqtt/BrokerLink';
import { HomeMqtt } from './HomeMqtt';

test('a topic that is heard again after a lost connection says so', async () => {
  await startHost({ bundle: 'home' });
  Service.mqHost = setting('renderBrokerUrl');
  // Fixes the next client id to com.kelvra.device7, which the rival below needs to know; it is set
  // right before the client is built because it works for one call only.
  vi.spyOn(Date, 'now').mockReturnValueOnce(7);
  const onResumed = vi.fn();
  const client = new HomeMqtt(() => {}, onResumed);
  onTestFinished(() => client.close());
  await new Promise<void>((resolve) => client.listenTopic('render/7', resolve));
  // The first subscription follows no loss, so there is nothing to resume.
  expect(onResumed).not.toHaveBeenCalled();
  // The broker drops a client when another one takes its id.
  const rival = new BrokerLink({ onConnect: () => rival.close(), onMessage() {} });
  const login = { username: 'test', password: setting('renderBrokerPassword') };
  await rival.connect(setting('renderBrokerUrl'), { ...login, clientId: 'com.kelvra.device7' });
  await eventually(() => expect(onResumed).toHaveBeenCalledOnce());

  // While no topic is heard, nothing can be missed.
  client.unSubscribeCurrentTopic();
  const lost = vi.spyOn(console, 'info');
  onTestFinished(() => lost.mockRestore());
  await rival.connect(setting('renderBrokerUrl'), { ...login, clientId: 'com.kelvra.device7' });
  // Waits for the trace of the loss, or the topic might be heard again before the connection has
  // dropped.
  await eventually(() => expect(lost.mock.calls.flat().join()).toContain('MSG_CODE = 5'));
  await new Promise<void>((resolve) => client.listenTopic('render/7', resolve));
  // Still the one call from before: this loss came while no topic was set.
  expect(onResumed).toHaveBeenCalledOnce();
});

test('each subscription calls back, and connection events go to the logs only', async () => {
  await startHost({ bundle: 'home' });
  Service.mqHost = setting('renderBrokerUrl');
  const info = vi.spyOn(console, 'info');
  const [onStatus, onSubscribed] = [vi.fn(), vi.fn()];
  const client = new HomeMqtt(onStatus);
  onTestFinished(() => {
    client.close();
    info.mockRestore();
  });
  const subscribed = (times: number) => eventually(() => expect(onSubscribed).toHaveBeenCalledTimes(times));

  client.listenTopic('render/7', onSubscribed);
  await subscribed(1);
  // The same topic on a live connection is subscribed again without a new connection, and the
  // callback still runs.
  client.listenTopic('render/7', onSubscribed);
  await subscribed(2);
  await host.send('mqtt_reconnect');
  await subscribed(3);

  const connected = 'MQTT_REMOTE_MSG TOPIC = render/7 MSG_CODE = 1 meta = "服务器连接成功"';
  const granted = 'MQTT_REMOTE_MSG TOPIC = render/7 MSG_CODE = 2 meta = "订阅成功"';
  const lines = info.mock.calls.flat().filter((line) => String(line).startsWith('MQTT_REMOTE_MSG'));
  // First connection and grant, then the grant for the repeated topic, then the forced
  // reconnection with its own grant.
  expect(lines).toEqual([connected, granted, granted, connected, granted]);
  expect(told('debug').filter(([tag]) => tag === 'HomeMqtt')).toEqual([
    ['HomeMqtt', 'mqtt_disconnect_start_reconnect'],
    ['HomeMqtt', 'mqtt_reconnect begin'],
  ]);
  // Connection events must not be taken for render news.
  expect(onStatus).not.toHaveBeenCalled();
});
