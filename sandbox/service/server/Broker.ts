import { randomBytes } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Aedes } from 'aedes';

type Listener = (topic: string, message: string) => void;

/** A world's own message broker: topics of one world never reach another. */
export class Broker {
  readonly password = randomBytes(12).toString('base64');
  private running?: Promise<Aedes>;
  private clients = 0;
  private readonly listeners: Listener[] = [];

  async connect(stream: Duplex, request: IncomingMessage) {
    (await this.start()).handle(stream, request);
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
      authenticate: (_client, userName, password, done) => {
        done(null, Boolean(userName) && password?.toString() === this.password);
      },
    }).then((broker) => {
      broker.on('publish', (packet, client) => {
        if (client) for (const listener of this.listeners) listener(packet.topic, packet.payload.toString());
      });
      broker.on('client', () => {
        this.clients += 1;
      });
      broker.on('clientDisconnect', () => {
        this.clients -= 1;
      });
      return broker;
    });
    return this.running;
  }
}
