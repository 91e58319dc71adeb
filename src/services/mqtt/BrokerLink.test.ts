import { setting } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, onTestFinished, test, vi } from 'vitest';
import { BrokerLink } from './BrokerLink';

async function open() {
  await startHost();
  const events: string[] = [];
  const link = new BrokerLink({
    onConnect() {
      events.push('connect');
      link.subscribe('a/#', (isGranted) => link.publish('a/b', `granted ${isGranted}`));
    },
    onMessage: (topic, text) => events.push(`${topic} ${text}`),
    onFailure: () => events.push('failure'),
    onLost: () => events.push('lost'),
  });
  onTestFinished(() => link.close());
  const connect = (options = {}) =>
    link.connect(setting('renderBrokerUrl'), {
      username: 'test',
      password: setting('renderBrokerPassword'),
      clientId: 'one',
      reconnectPeriod: 10,
      ...options,
    });
  return { events, connect };
}

test('a refused log-in is reported once, and the next connect tries again', async () => {
  const { events, connect } = await open();
  await connect({ password: 'wrong' });
  await eventually(() => expect(events).toEqual(['failure']));
  void connect();
  void connect();
  await eventually(() => expect(events).toEqual(['failure', 'connect', 'a/b granted true']));
});

test('a lost connection is reported and made again', async () => {
  const { events, connect } = await open();
  await connect();
  await eventually(() => expect(events).toHaveLength(2));
  // The broker drops a client when another one takes its id.
  const rival = new BrokerLink({ onConnect: () => rival.close(), onMessage() {} });
  const password = setting('renderBrokerPassword');
  await rival.connect(setting('renderBrokerUrl'), { username: 'test', password, clientId: 'one' });
  await eventually(() => expect(events.slice(2, 5)).toEqual(['lost', 'connect', expect.any(String)]));
  await eventually(() => expect(events.at(-1)).toBe('a/b granted true'));
});

test('a connection that is given up while it opens does not stay', async () => {
  const { events, connect } = await open();
  const sockets: WebSocket[] = [];
  // As on Android.
  class Socket extends WebSocket {
    constructor(...address: ConstructorParameters<typeof WebSocket>) {
      super(...address);
      sockets.push(this);
    }
    close(): void {
      if (this.readyState !== this.CONNECTING) super.close();
    }
  }
  vi.stubGlobal('WebSocket', Socket);
  onTestFinished(() => void vi.unstubAllGlobals());
  void connect();
  await vi.waitFor(() => expect(sockets).toHaveLength(1), { interval: 1 });
  expect(sockets[0].readyState).toBe(WebSocket.CONNECTING);
  await connect();
  await eventually(() =>
    expect(sockets.map(({ readyState }) => readyState)).toEqual([WebSocket.CLOSED, WebSocket.OPEN]),
  );
  await eventually(() => expect(events[0]).toBe('connect'));
});
