import { setting } from '@kelvra/platform';
import { host, startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Service } from '@/services';
import { HomeMqtt } from './HomeMqtt';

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
  client.listenTopic('render/7', onSubscribed);
  await subscribed(2);
  await host.send('mqtt_reconnect');
  await subscribed(3);

  const connected = 'MQTT_REMOTE_MSG TOPIC = render/7 MSG_CODE = 1 meta = "服务器连接成功"';
  const granted = 'MQTT_REMOTE_MSG TOPIC = render/7 MSG_CODE = 2 meta = "订阅成功"';
  const lines = info.mock.calls.flat().filter((line) => String(line).startsWith('MQTT_REMOTE_MSG'));
  expect(lines).toEqual([connected, granted, granted, connected, granted]);
  expect(told('debug').filter(([tag]) => tag === 'HomeMqtt')).toEqual([
    ['HomeMqtt', 'mqtt_disconnect_start_reconnect'],
    ['HomeMqtt', 'mqtt_reconnect begin'],
  ]);
  expect(onStatus).not.toHaveBeenCalled();
});
