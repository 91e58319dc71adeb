import { useEffect } from 'react';
import { hearMessages, type MessageHandler } from './hearMessages';
import { useNewest } from './useNewest';

/** Listens to a message of the bus while the component is mounted. The handler need not be memoized. */
export function useMessage<Action extends keyof BusMessages>(
  action: Action,
  handler: MessageHandler<Action>,
): void {
  const onMessage = useNewest(handler);
  useEffect(() => hearMessages({ [action]: onMessage }).remove, [action, onMessage]);
}
