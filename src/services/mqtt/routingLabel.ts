import type { TagCollector } from './TagCollector';

let source: TagCollector | undefined;

export function takeLabelFrom(collector: TagCollector): void {
  source = collector;
}

/** The label that requests carry, so that the service routes them as it wants for this user. */
export const getTag = (): string | null => source?.getLabel() ?? null;
