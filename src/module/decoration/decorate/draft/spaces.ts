/*
 * Reads the spaces and items of a draft and gives the ids and keys by which other modules find
 * them. The list readers turn a missing draft, space or list into an empty list, so callers can
 * loop without a check. Nothing here changes its input.
 */
import type { Id } from '@/services';
import { DecorateConst, ItemStatus } from '../DecorateConst';
import type { DraftContent, DraftSpace, HardItem, Item, SoftItem, Space } from '../types';

export const isWholeHouse = (space?: Space | null): boolean =>
  space?.spaceUsageId === DecorateConst.WHOLE_HOUSE_USAGE_ID;

/**
 * Makes a string, so that the ids 3042 and '3042' meet under one key in a map. A space without an
 * id gets the key 'undefined'.
 */
export const spaceKey = (space: Pick<Space, 'spaceDesignId'>): string => String(space.spaceDesignId);

export const spacesOf = (draft?: DraftContent | null): DraftSpace[] => draft?.spaceDesignSelected ?? [];

export const hardItemsOf = (space?: Space | null): HardItem[] => space?.hardItemList ?? [];

/** Of a space design or of a draft's space. */
export const softItemsOf = (space?: DraftSpace | null): SoftItem[] =>
  space?.softResponseList ?? space?.optionalSoftResponseList ?? [];

/**
 * An item with no status, or with another one, counts as unchanged.
 */
export const isChanged = ({ status }: Item): boolean =>
  status === ItemStatus.added || status === ItemStatus.removed || status === ItemStatus.replaced;

/** The items that a version saves, soft ones first. */
export const changedItemsOf = (space: DraftSpace): Item[] => [
  ...softItemsOf(space).filter(({ status }) => status === ItemStatus.replaced),
  ...hardItemsOf(space).filter(isChanged),
];

/** Of two spaces with one id the later one wins. */
export const bySpaceKey = <Entry extends Pick<Space, 'spaceDesignId'>>(
  spaces?: Entry[] | null,
): Map<string, Entry> => new Map((spaces ?? []).map((space) => [spaceKey(space), space]));

/**
 * The loose comparison drops null and undefined but keeps an id of 0.
 */
export const presentIds = (ids: (Id | null | undefined)[]): Id[] => ids.filter((id) => id != null);

export const getDraftSpaceIds = (draft?: DraftContent | null): Id[] =>
  presentIds(spacesOf(draft).map((space) => space.spaceDesignId));

export const getDraftSpaceInfo = (draft: DraftContent, spaceDesignId?: Id): DraftSpace | undefined =>
  bySpaceKey(spacesOf(draft)).get(String(spaceDesignId));

/**
 * Needs the flag on the space and on at least one of its optional soft items.
 */
export const isSpaceSupportVisual = (space?: Space | null): boolean =>
  space?.visibleFlag === 1 && !!space.optionalSoftResponseList?.some((item) => item.visibleFlag === 1);

/** The editor's tabs for these spaces and services. */
export function decorateClassOf({
  spaceDesignList,
  serviceItemList,
}: {
  spaceDesignList?: Space[];
  serviceItemList?: unknown[];
}) {
  const { hardSoft, hardSoftService, soft, softService } = DecorateConst.DecorateClass;
  const hasHardItems = !!spaceDesignList?.some((space) => hardItemsOf(space).length);
  // One hard item in any space is enough for the first pair. Without spaces the second pair
  // applies, and a non-empty service list then picks `softService`.
  const [plain, withServices] = hasHardItems ? [hardSoft, hardSoftService] : [soft, softService];
  return { hasHardItems, decorateClass: serviceItemList?.length ? withServices : plain };
}
