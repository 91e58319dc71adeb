import { useRef, useState } from 'react';

export interface Level<Item, Picks> {
  /** On the tab until something is picked there. */
  name: string;
  /** An item without one takes an empty row, which can't be picked. */
  label: (item: Item) => string;
  /** `picks` holds the choices of the levels above. */
  items: (picks: Picks) => readonly Item[] | undefined;
  /** Fetches what the next level needs; only then the item counts as picked. */
  load?: (item: Item, picks: Picks) => Promise<Item>;
}

export type AnyLevel = Level<unknown, unknown[]>;

interface Options {
  isOpen: boolean;
  levels: AnyLevel[];
  /** The parent's choice. A complete one opens on the last level, any other is taken for none. */
  picked: unknown[];
  /** The rows below have changed. */
  onMove: () => void;
  /** A level's name that has to be picked first. */
  onMissing: (name: string) => void;
  onDone: (picks: unknown[]) => void;
  onFail?: (text: string) => void;
}

interface Choice {
  step: number;
  picks: unknown[];
  /** The item whose next level is loading. */
  loading?: unknown;
}

const isSame = (a: unknown[], b: unknown[]) =>
  a.length === b.length && a.every((value, index) => value === b[index]);

/** What is picked while a sheet is open, level by level. Each opening starts from the parent's choice. */
export function useLevels({ isOpen, levels, picked, onMove, onMissing, onDone, onFail }: Options) {
  const last = levels.length - 1;
  const [choice, setChoice] = useState<Choice>({ step: 0, picks: [] });
  const { step, picks } = choice;
  const newest = useRef({ choice, isOpen });
  newest.current = { choice, isOpen };

  const given = isOpen ? [...picked, ...(levels[0].items([]) ?? [])] : null;
  const [known, setKnown] = useState<unknown[] | null>(null);
  if (given && known ? !isSame(given, known) : given !== known) {
    setKnown(given);
    const isComplete = picked.every((pick) => pick !== undefined && pick !== null);
    if (given) setChoice(isComplete ? { step: last, picks: [...picked] } : { step: 0, picks: [] });
  }

  const move = (next: Choice) => {
    onMove();
    setChoice(next);
  };

  const take = (item: unknown, above: unknown[]) => {
    const all = [...above, item];
    if (step < last) {
      move({ step: step + 1, picks: all });
    } else {
      setChoice({ step, picks: all });
      onDone(all);
    }
  };

  return {
    ...choice,
    isComplete: picks.length > last,

    open(next: number) {
      // Leaving a level cancels its wait: a late response must not change the rows under a finger.
      if (next === step) move(choice);
      else if (next === 0 || picks.length >= next) move({ step: next, picks });
      else onMissing(levels[next - 1].name);
    },

    async choose(item: unknown) {
      const above = picks.slice(0, step);
      const { load } = levels[step];
      if (!load) {
        take(item, above);
        return;
      }
      move({ ...choice, loading: item });
      const isAwaited = () => newest.current.isOpen && newest.current.choice.loading === item;
      try {
        const loaded = await load(item, above);
        if (isAwaited()) take(loaded, above);
      } catch (error) {
        if (!isAwaited()) return;
        setChoice({ ...newest.current.choice, loading: undefined });
        onFail?.(error instanceof Error ? error.message : '');
      }
    },
  };
}
