import { events } from '@kelvra/platform';

/** What a module remembers of the person who is logged in. For somebody else it starts over. */
export function ofPerson<Value>(start: () => Value): { current: Value } {
  const memory = { current: start() };
  events.addListener('newPerson', () => {
    memory.current = start();
  });
  return memory;
}
