import type { Id } from '@/services';
import { ofPerson } from '@/services/session/ofPerson';

const saves = ofPerson(() => new Map<string, number>());

/** How often a design was saved, from any of its openings: each edits what it has loaded. */
export const countSaves = (solutionId?: Id | null): number => saves.current.get(String(solutionId)) ?? 0;

export const noteSave = (solutionId?: Id | null) =>
  void saves.current.set(String(solutionId), countSaves(solutionId) + 1);
