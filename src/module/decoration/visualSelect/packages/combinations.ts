import type { SchemeIds } from '../types';
import { packageSolutionTable, upgradeRoomTable } from './packageSolutionTable';

export interface PackageChoice {
  setId: number;
  /** 0 hard, 1 soft, 2 custom. */
  setType: number;
  /** 1: an upgrade of the base package. */
  setLevel: number;
}

const kinds = ['hard', 'soft', 'custom'] as const;

/** Returns nothing for a soft upgrade without a soft package. */
export function chooseScheme(
  ids: SchemeIds,
  { setId, setType, setLevel }: PackageChoice,
): SchemeIds | undefined {
  const kind = kinds[setType];
  if (!kind) return ids;
  const [base, upgrade] = [`${kind}Base`, `${kind}Upgrade`] as const;
  const toggled = (chosen?: number) => (chosen === setId ? undefined : setId);
  if (setLevel === 1)
    return kind === 'soft' && !ids.softBase ? undefined : { ...ids, [upgrade]: toggled(ids[upgrade]) };
  // A home needs a hard package, so the chosen one can't be taken back.
  if (kind === 'hard' && ids.hardBase === setId) return ids;
  return { ...ids, [base]: toggled(ids[base]), [upgrade]: undefined };
}

export function combinationOf(
  { hardBase, hardUpgrade, softBase, softUpgrade }: SchemeIds,
  withSoft: boolean,
) {
  const ids = [hardBase, hardUpgrade, ...(withSoft ? [softBase, softUpgrade] : [])];
  return packageSolutionTable.get(ids.filter(Boolean).join('+'));
}

export const upgradeRoomOf = ({ hardUpgrade, softUpgrade }: SchemeIds): string =>
  upgradeRoomTable[String(softUpgrade ?? hardUpgrade)]?.[0]?.roomName ?? '';
