import type { Subscription } from '@kelvra/platform';
import { type BusMessage, Message } from 'dovra-design';

/** The sender may be the host or another version of a bundle, so any field can be missing. */
export type MessageHandler<Action extends keyof BusMessages> = (
  payload: Partial<NonNullable<BusMessages[Action]>>,
  json: string,
) => void;

export type MessageHandlers = { [Action in keyof BusMessages]?: MessageHandler<Action> };

function readPayload(json: string): object {
  try {
    const payload: unknown = JSON.parse(json);
    return typeof payload === 'object' && payload !== null ? payload : {};
  } catch {
    return {};
  }
}

/** Calls each action's handler until the subscription is removed. Function components use `useMessage`. */
export function hearMessages(handlers: MessageHandlers): Subscription {
  const listener = ({ action, data }: BusMessage) => {
    if (Object.hasOwn(handlers, action))
      handlers[action as keyof BusMessages]?.(readPayload(data) as never, data);
  };
  Message.register(listener);
  return { remove: () => Message.unregister(listener) };
}
