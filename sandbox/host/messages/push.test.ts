import { eventually } from '@sandbox/testing/eventually';
import mqtt from 'mqtt';
import { expect, inject, test, vi } from 'vitest';
import { Host } from '../Host';
import { listenForPushes } from './push';

test('a broken push keeps nothing from those after it', async () => {
  const world = `push-${crypto.randomUUID()}`;
  const host = await Host.start({ model: 'android', app: 'kelvra', world, service: inject('service') });
  const send = vi.spyOn(host, 'send');
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await listenForPushes(host);
  const { brokerUrl, brokerPassword } = host.service.connection;
  const sender = await mqtt.connectAsync(brokerUrl, { username: 'host', password: brokerPassword });
  const push = (text: string) => sender.publishAsync(`push/${host.session?.user.id}`, text);

  await vi.waitFor(
    async () => {
      await push('{"orderId":1}');
      expect(send).toHaveBeenCalled();
    },
    { timeout: 20_000, interval: 200 },
  );
  await push('{broken');
  await push('{"orderId":2}');
  await eventually(() => expect(send).toHaveBeenLastCalledWith('message.action.home.push', { orderId: 2 }));
  await sender.endAsync();
});
