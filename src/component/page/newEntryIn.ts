import { type Id, orNone, sameId } from '@/services';
import type { Find, Step } from './outcomeOf';

interface EntryList<Entry, Result> {
  load(): Promise<readonly Entry[]>;
  idOf(entry: Entry): Id | undefined;
  /** What the response would have told. */
  resultOf(entry: Entry): Result;
}

/**
 * For a write that adds an entry to a list of the service: without a response, the entry that was not there before is
 * the one that it has added. `note` runs before the write and resolves with the list, and `find` is its option.
 */
export function newEntryIn<Entry, Result>({ load, idOf, resultOf }: EntryList<Entry, Result>) {
  let known: readonly Entry[] = [];
  const isKnown = (entry: Entry) => known.some((other) => sameId(idOf(other), idOf(entry)));
  const entries = () => orNone(load(), []);
  const find: Find<Result> = async () => {
    const added = (await entries()).find((entry) => !isKnown(entry));
    return added && { result: resultOf(added) };
  };
  return {
    find,
    async note(step: Step): Promise<readonly Entry[]> {
      known = await step(entries());
      return known;
    },
  };
}
