import { events, host, type PayloadArgument, type Subscription } from '@kelvra/platform';

declare global {
  /** Action to payload. Filled by src/services/bus/messages.ts. */
  interface BusMessages {}

  interface BundleEvents {
    'dovra.message': { action?: string; data?: unknown } | undefined;
  }
}

export interface BusMessage {
  action: string;
  /** The payload as JSON text, "{}" when the sender gave none. */
  data: string;
}

export type MessageListener = (message: BusMessage) => void;

const arrival = 'dovra.message';
const subscriptions = new Map<MessageListener, Subscription>();

const asJson = (data: unknown) =>
  typeof data === 'string' && data !== '' ? data : JSON.stringify(data || {});

/** The message bus between all running bundles and the host application. */
export const Message = {
  register(listener: MessageListener): void {
    if (subscriptions.has(listener)) return;
    const subscription = events.addListener(arrival, (message) => {
      // Skip a listener that an earlier one has just unregistered.
      if (!message?.action || subscriptions.get(listener) !== subscription) return;
      listener({ action: message.action, data: asJson(message.data) });
    });
    subscriptions.set(listener, subscription);
  },

  unregister(listener: MessageListener): void {
    subscriptions.get(listener)?.remove();
    subscriptions.delete(listener);
  },

  sendMessage<Action extends keyof BusMessages>(
    action: Action,
    ...[payload]: PayloadArgument<BusMessages[Action]>
  ): void {
    const data = JSON.stringify(payload ?? {});
    if (host.DovraDesign?.sendMessage) host.DovraDesign.sendMessage(action, data);
    // Without a host there is no other bundle, so deliver locally.
    else queueMicrotask(() => events.emit(arrival, { action, data }));
  },
};
