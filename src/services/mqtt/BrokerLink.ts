import type { IClientOptions, MqttClient } from 'mqtt';
import { warn } from 'pre_box';

export interface BrokerLinkOptions
  extends Pick<IClientOptions, 'clientId' | 'username' | 'password' | 'connectTimeout' | 'reconnectPeriod'> {
  /** Also retries a first connection that failed. By default only one that was made and then lost is. */
  keepsTrying?: boolean;
}

interface BrokerListener {
  /** Also after each automatic reconnection. Subscriptions don't outlast a connection: make them here. */
  onConnect(): void;
  onMessage(topic: string, text: string): void;
  /** The first connection failed; the next `connect` tries again. */
  onFailure?(message: string): void;
  /** The connection was lost, and the link is reconnecting. */
  onLost?(message: string): void;
}

/** Android ignores that a socket is closed while it still opens, and keeps it. So it is closed once more then. */
function createWebsocket(url: string, protocols: string[]): WebSocket {
  const socket = new WebSocket(url, protocols);
  const close = socket.close.bind(socket);
  socket.close = (...reason) => {
    if (socket.readyState === socket.CONNECTING) socket.addEventListener('open', () => close());
    close(...reason);
  };
  return socket;
}

/** The write cache is 65,536 small buffers, built at the first packet: 7 MB and several frames for each bundle. */
const fixedOptions = { resubscribe: false, writeCache: false, createWebsocket } satisfies IClientOptions;

type Library = Pick<typeof import('mqtt'), 'connect'>;

/** The library's browser build may have a default export only. */
const exportsOf = (library: Library & { default?: Library }) => library.default ?? library;

/** A connection to an MQTT broker over WebSocket. The library loads with the first `connect`. */
export class BrokerLink {
  private client?: MqttClient;
  private attempt?: object;

  constructor(private readonly listener: BrokerListener) {}

  get isConnected(): boolean {
    return this.client?.connected ?? false;
  }

  get clientId(): string | undefined {
    return this.client?.options.clientId;
  }

  /** Replaces the current connection, if there is one. */
  async connect(
    url: string | Promise<string>,
    { keepsTrying = false, ...options }: BrokerLinkOptions,
  ): Promise<void> {
    this.close();
    const attempt = {};
    this.attempt = attempt;
    try {
      const [{ connect }, address] = await Promise.all([import('mqtt').then(exportsOf), url]);
      if (this.attempt === attempt)
        this.listen(connect(address, { ...options, ...fixedOptions }), keepsTrying);
    } catch (error) {
      warn(error);
      if (this.attempt === attempt) this.listener.onFailure?.(String(error));
    }
  }

  /** `onResult` runs when the broker has granted or refused the topic. Does nothing while disconnected. */
  subscribe(topic: string, onResult?: (isGranted: boolean) => void): void {
    const { client } = this;
    if (!client?.connected) return;
    client.subscribe(topic, (error, grants) => {
      if (client !== this.client || !client.connected) return;
      onResult?.(!error && !grants?.some(({ qos }) => qos === 128));
    });
  }

  unsubscribe(topic: string): void {
    if (this.isConnected) this.client?.unsubscribe(topic);
  }

  /** QoS 0, not retained; dropped while disconnected. */
  publish(topic: string, text: string): void {
    if (this.isConnected) this.client?.publish(topic, text);
  }

  /** The listener is not called again, unless `connect` follows. */
  close(): void {
    const { client } = this;
    this.client = undefined;
    this.attempt = undefined;
    client?.end(true);
  }

  private listen(client: MqttClient, keepsTrying: boolean): void {
    this.client = client;
    let state: 'connecting' | 'connected' | 'lost' = 'connecting';
    let reason: string | undefined;
    client.on('connect', () => {
      state = 'connected';
      reason = undefined;
      if (client === this.client) this.listener.onConnect();
    });
    client.on('message', (topic, payload) => {
      if (client === this.client) this.listener.onMessage(topic, payload.toString());
    });
    client.on('error', (error) => {
      warn(error);
      reason = error.message;
    });
    // An unreachable broker raises no error, only this event, and again at each retry.
    client.on('close', () => {
      if (client !== this.client) return;
      if (state === 'connected') {
        state = 'lost';
        this.listener.onLost?.(reason ?? 'Connection lost');
      } else if (state === 'connecting' && !keepsTrying) {
        this.close();
        this.listener.onFailure?.(reason ?? 'Connection failed');
      }
    });
  }
}
