import { randomBytes } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { type Duplex, duplexPair } from 'node:stream';
import { Aedes, type Client } from 'aedes';
import type { MqttClient } from 'mqtt';

type Listener = (topic: string, message: string) => void;

const DEVICE_USER = 'device';

/** Aedes takes what one `read` returns for all there is; from Node 26 on, that would be a single chunk. */
function readWhole(stream: Duplex): Duplex {
  const read = stream.read.bind(stream);
  stream.read = (size) => read(size ?? stream.readableLength);
  return stream;
}

/** A world's own message broker: topics of one world never reach another. */
export class Broker {
  readonly password = randomBytes(12).toString('base64');
  /** The log-in that apps share to listen to picture screens. It may publish nothing but a pulse. */
  readonly screenLogin = { username: 'admin', password: randomBytes(12).toString('base64') };
  private readonly screenApps = new Set<Client>();
  private readonly devices = new WeakSet<Client>();
  private running?: Promise<Aedes>;
  private clients = 0;
  private readonly listeners: Listener[] = [];

  async connect(stream: Duplex, request: IncomingMessage) {
    (await this.start()).handle(readWhole(stream), request);
  }

  /** A client inside the service's own process, for a simulated device. It does not keep the world alive. */
  async connectDevice(clientId: string): Promise<MqttClient> {
    const [broker, { MqttClient }] = await Promise.all([this.start(), import('mqtt')]);
    const [near, far] = duplexPair();
    broker.handle(readWhole(far));
    const login = { clientId, username: DEVICE_USER, password: this.password };
    return new MqttClient(() => near, { ...login, keepalive: 0, reconnectPeriod: 0 }).on('error', () => {});
  }

  dropScreenApps() {
    for (const client of this.screenApps) client.close();
  }

  /** The message is dropped if the broker was never started: it has no subscribers then. */
  async publish(topic: string, message: unknown) {
    const broker = await this.running;
    broker?.publish(
      {
        cmd: 'publish',
        topic,
        payload: typeof message === 'string' ? message : JSON.stringify(message),
        qos: 0,
        retain: false,
        dup: false,
      },
      () => {},
    );
  }

  get isBusy() {
    return this.clients > 0;
  }

  /** Adds a listener for what clients publish. */
  onMessage(listener: Listener) {
    this.listeners.push(listener);
  }

  async close() {
    const broker = await this.running;
    this.running = undefined;
    broker?.close();
  }

  private start() {
    this.running ??= Aedes.createBroker({
      authenticate: (client, userName, password, done) => {
        const isScreenApp = userName === this.screenLogin.username;
        const expected = isScreenApp ? this.screenLogin.password : this.password;
        const isKnown = Boolean(userName) && password?.toString() === expected;
        if (isKnown && isScreenApp) this.screenApps.add(client);
        if (userName === DEVICE_USER) this.devices.add(client);
        done(null, isKnown);
      },
      authorizePublish: (client, { topic }, done) => {
        const isRefused = client && this.screenApps.has(client) && !topic.endsWith('/1/1/isScreenAlive');
        done(isRefused || topic.startsWith('$SYS/') ? new Error(`Not allowed on ${topic}`) : null);
      },
    }).then((broker) => {
      broker.on('publish', (packet, client) => {
        if (client) for (const listener of this.listeners) listener(packet.topic, packet.payload.toString());
      });
      broker.on('client', (client) => {
        if (!this.devices.has(client)) this.clients += 1;
      });
      broker.on('clientDisconnect', (client) => {
        this.screenApps.delete(client);
        if (!this.devices.has(client)) this.clients -= 1;
      });
      return broker;
    });
    return this.running;
  }
}
