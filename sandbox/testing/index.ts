import {
  type BundleName,
  bundleName,
  events,
  type HostAdapter,
  type PhoneOS,
  setBundleName,
} from '@kelvra/platform';
import { expect, inject, onTestFinished, vi } from 'vitest';
import { changeHosts } from '@/services/address/servers';
import { readBaseRequest } from '@/services/session/baseRequest';
import type { HostCall } from '../host/bridge';
import { Host } from '../host/Host';
import type { PhoneChanges } from '../host/Phone';
import type { ForcedAnswer, LogRecord } from '../service';
import { connectAdapter, connection, disconnectAdapter } from './adapter';

export interface TestHostOptions extends PhoneChanges {
  /** "web" is the build that runs without a host; it still reaches the service. */
  os?: PhoneOS | 'web';
  app?: 'kelvra' | 'tessik' | 'orlin' | 'pavex';
  bundle?: BundleName;
}

export interface TestHost {
  /** What the client asked of the host, in order. */
  log: HostCall[];
  /** The token of the signed-in person, '' for nobody. */
  token: string;
  /** What the client asked of the service, in order. */
  serviceLog(): Promise<LogRecord[]>;
  /** The code of the newest SMS. */
  smsCode(): Promise<string | undefined>;
  /** Forces the responses to the next requests. */
  answers(...answers: ForcedAnswer[]): Promise<void>;
  /** Changes the phone, or the person who holds it. */
  set(changes: PhoneChanges): Promise<void>;
  /** Sends a bus message; resolves once every listener has been called. */
  send(action: string, payload?: unknown): Promise<void>;
  /** A named event of the host itself, such as those of the chat. */
  emit(event: string, payload?: unknown): Promise<void>;
  /** Calls the callbacks that the client registered for that operation, as Android does. */
  callHooks(operation: string, ...values: unknown[]): void;
  /** Runs a staff action by its label, or without one the order's next step. */
  staff(label?: string, orderId?: number | string): Promise<void>;
  back(): void;
}

/** The phone of the running test, for helpers that are not handed one. */
export let host: TestHost;

/** The arguments of each call of a host operation. */
export const told = (operation: string): unknown[][] =>
  host.log.filter((call) => call.operation === operation).map(({ args }) => args);

/** The body of each request to a path of the service. */
export const asked = async (path: string): Promise<Record<string, unknown>[]> =>
  (await host.serviceLog()).filter((request) => request.path === path).map(({ body }) => body as never);

/**
 * Gives the test a phone: the sandbox's host, a world of its own, the bundle's name and the service's addresses.
 * Call it in the test or in `beforeEach`; it closes when the test ends. A later call replaces the phone.
 */
export async function startHost(options: TestHostOptions = {}): Promise<TestHost> {
  const { os = 'android', app = 'kelvra', bundle = bundleName(), ...phone } = options;
  const running = await Host.start({
    model: os === 'ios' ? 'ios' : 'android',
    app,
    world: `test-${crypto.randomUUID()}`,
    service: inject('service'),
    phone,
  });
  // As a closed frame, an ended test hears no more of the host: a payment may still be under way.
  let hasEnded = false;
  const realm = {
    JSON,
    Promise,
    Error,
    queueMicrotask: (task: () => void) => hasEnded || queueMicrotask(task),
  };
  connectAdapter((adapter) => {
    running.connect(bundle, adapter, realm);
    if (os === 'web') Object.assign(adapter, { os: undefined, modules: {} } satisfies Partial<HostAdapter>);
  });
  onTestFinished(async () => {
    // What follows a late response would reach the next test's phone.
    await vi.waitFor(() => expect(connection.requests).toBe(0), 1000).catch(() => {});
    running.chat.logOut();
    hasEnded = true;
    running.disconnectBundles();
    running.store.clear();
    disconnectAdapter();
    // The next test's person has sent nothing yet.
    events.emit('newPerson');
    setBundleName('decoration');
  });
  setBundleName(bundle);
  await changeHosts();
  // The client learns who the person is before the test begins.
  await readBaseRequest();
  running.log.length = 0;

  host = {
    log: running.log,
    get token() {
      return running.token;
    },
    smsCode: async () => (await running.service.smsInbox()).at(-1)?.code,
    serviceLog: () => running.service.log(),
    async answers(...answers) {
      for (const answer of answers) await running.service.force(answer);
    },
    async set(changes) {
      await running.set(changes);
      if (changes.user) await readBaseRequest();
    },
    send: (action, payload) => running.send(action, payload),
    emit: (event, payload) => running.emit(event, payload),
    callHooks: (operation, ...values) => running.callHooks(operation, ...values),
    staff: (label, orderId) => running.staff(label, orderId),
    back: () => running.back(),
  };
  return host;
}
