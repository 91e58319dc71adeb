import type { Subscription } from '@kelvra/platform';
import { type BusMessage, Message } from 'dovra-design';

/** Answers the messages of the app-wide bus, each by its action, until the subscription is removed. */
export function hearMessages(answers: Record<string, (data: string) => void>): Subscription {
  const hear = ({ action, data }: BusMessage) => {
    if (Object.hasOwn(answers, action)) answers[action](data);
  };
  Message.register(hear);
  return { remove: () => Message.unregister(hear) };
}
