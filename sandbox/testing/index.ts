import type { BundleName, HostDoor, PhoneOS } from '@kelvra/platform';
import { inject } from 'vitest';
import type { HostCall } from '../host/bridge';
import { Host } from '../host/Host';
import type { Phone } from '../host/Phone';
import type { ForcedAnswer, LogRecord } from '../service';
import { connectDoor, disconnectDoor } from './door';

export interface TestHostOptions extends Partial<Phone> {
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
  /** Lays answers in the way of the next requests. */
  answers(...answers: ForcedAnswer[]): Promise<void>;
  /** Changes the phone, or the person who holds it. */
  set(changes: Partial<Phone>): Promise<void>;
  /** Sends a message over the bus; every listener has heard it when the promise ends. */
  send(action: string, payload?: unknown): Promise<void>;
  /** A named event of the host itself, such as those of the chat. */
  emit(event: string, payload?: unknown): Promise<void>;
  /** Calls what the client left with the host for that moment, as Android does. */
  callHooks(operation: string, ...values: unknown[]): void;
  back(): void;
  close(): void;
}

let worlds = 0;

/**
 * Puts a phone with the real host behind this test page, in a world of its own of the real service.
 * A later one takes its place; `close` leaves a host that offers nothing.
 */
export async function startHost(options: TestHostOptions = {}): Promise<TestHost> {
  const { os = 'android', app = 'kelvra', bundle = 'decoration', ...phone } = options;
  worlds += 1;
  const host = await Host.start({
    os: os === 'ios' ? 'ios' : 'android',
    app,
    world: `test-${crypto.randomUUID().slice(0, 8)}-${worlds}`,
    service: inject('service'),
    phone,
  });
  connectDoor((door) => {
    host.connect(bundle, door, globalThis);
    if (os === 'web') Object.assign(door, { os: undefined, modules: {} } satisfies Partial<HostDoor>);
  });

  return {
    log: host.log,
    get token() {
      return host.token;
    },
    serviceLog: () => host.service.log(),
    async answers(...answers) {
      for (const answer of answers) await host.service.force(answer);
    },
    set: (changes) => host.set(changes),
    send: (action, payload) => host.send(action, payload),
    emit: (event, payload) => host.emit(event, payload),
    callHooks: (operation, ...values) => host.callHooks(operation, ...values),
    back: () => host.back(),
    close() {
      host.store.clear();
      disconnectDoor();
    },
  };
}
