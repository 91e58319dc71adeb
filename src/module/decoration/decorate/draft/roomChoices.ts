/*
 * Keeps the design chosen for each room and derives prices, counts and draft spaces from it. The
 * map is keyed by the id of the design that the room came with, so a swap changes an entry's value
 * but not its key. Readers go through `designInForce`, while `chooseRoom` returns a new map.
 * `draftToSpaceDesignReplaceMap` and `spaceDesignReplaceMapToDraft` lead from a draft to the map
 * and back.
 */
import { sum } from '@/component/common/money/sum';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { sameId } from '@/services';
import { MapJsonHelper } from '../MapJsonHelper';
import type {
  DraftContent,
  DraftSolution,
  DraftSpace,
  RoomChoice,
  RoomChoices,
  Space,
  SpaceMark,
} from '../types';
import { pictureUrlsOf } from './pictures';
import { spaceKey, spacesOf } from './spaces';

type OptionalChoices = RoomChoices | null | undefined;

/**
 * Falls back to an empty design, so callers read undefined fields instead of failing on a missing
 * one.
 */
export const designInForce = ({ selected, defaultSpace }: RoomChoice): Space =>
  selected ?? defaultSpace ?? {};

const choicesOf = (map: OptionalChoices) => [...(map?.values() ?? [])];

/**
 * A room without a selection counts as not replaced.
 */
const isReplaced = ({ defaultSpace, selected }: RoomChoice) =>
  !!selected && !sameId(defaultSpace?.spaceDesignId, selected.spaceDesignId);

export const getSolutionSpaceDesignReplaceCount = (map: OptionalChoices): number =>
  choicesOf(map).filter(isReplaced).length;

export const hasSpaceDesignReplaced = (map: OptionalChoices): boolean => choicesOf(map).some(isReplaced);

/** The solution's own price, or the sum of its rooms once one is swapped. */
export function getSolutionSpaceDesignTotalPrice(
  solution: DraftSolution | null | undefined,
  map: OptionalChoices,
): number {
  if (!solution || !map) return 0;
  // An empty map also ends here, since nothing in it is replaced.
  if (!hasSpaceDesignReplaced(map)) return solution.solutionPrice ?? 0;
  // One swap drops the solution's own price altogether. With rooms of 100 and 200 sold at 250,
  // swapping the second for one of 260 gives 360, not 310.
  return sum(choicesOf(map).map((choice) => designInForce(choice).spaceDesignPrice));
}

export const defaultRoomChoices = (designs?: Space[] | null): RoomChoices =>
  new Map((designs ?? []).map((design) => [spaceKey(design), { defaultSpace: design, selected: design }]));

/**
 * Copies the map, so the caller's stays as it was. Choosing again for the same room overwrites its
 * entry and keeps its place in the order.
 */
export const chooseRoom = (map: OptionalChoices, selected: Space, defaultSpace: Space): RoomChoices =>
  new Map(map).set(spaceKey(defaultSpace), { defaultSpace, selected });

export const isSpaceDesignSelected = (map: OptionalChoices, design: Space): boolean =>
  choicesOf(map).some((choice) => sameId(designInForce(choice).spaceDesignId, design.spaceDesignId));

/** In drafts of other clients the design that the solution came with has the shorter name. */
export const basicDesignOf = (choice: RoomChoice & { default?: Space }): Space | undefined =>
  choice.defaultSpace ?? choice.default;

/** Reads the map from its text where the draft has one, else from the spaces. */
export function draftToSpaceDesignReplaceMap(draft?: DraftContent | null): RoomChoices {
  if (draft?.spaceDesignReplaceMap) {
    // Stored entries may have the shorter name for the default, so each one is rebuilt with
    // `defaultSpace`.
    const stored: RoomChoices = MapJsonHelper.jsonToMap(draft.spaceDesignReplaceMap);
    return new Map(
      [...stored].map(([key, choice]) => [
        key,
        { defaultSpace: basicDesignOf(choice), selected: choice.selected },
      ]),
    );
  }
  return new Map(
    spacesOf(draft).map((space) => {
      const selected = space.selected ?? space;
      // A space that names no default becomes its own default, and so reads as not replaced.
      const defaultSpace = basicDesignOf(space) ?? selected;
      return [spaceKey(defaultSpace), { defaultSpace, selected }];
    }),
  );
}

/**
 * `spaceDesignReplaceMapToDraft` passes the map's key, so a mark is found by the id of the default
 * design, also after a swap.
 */
export const getSpaceInfoFromSpaceMarkList = (
  marks: SpaceMark[] | null | undefined,
  key: string,
): SpaceMark | undefined => marks?.find(({ spaceDesignId }) => sameId(spaceDesignId, key));

function draftSpace(choice: RoomChoice, mark?: SpaceMark): DraftSpace {
  const design = designInForce(choice);
  const pictures = pictureUrlsOf(design);
  // The ids are those of the design in force, but the usage id stays that of the room's default
  // design.
  return {
    defaultSpace: choice.defaultSpace,
    selected: { ...design, roomImage: { pictureList: pictures, oldPictureList: pictures } },
    visibleFlag: design.visibleFlag,
    roomId: design.spaceDesignId,
    spaceDesignId: design.spaceDesignId,
    spaceUsageId: (choice.defaultSpace ?? design).spaceUsageId,
    spaceUsageName: mark?.spaceUsageName ?? design.spaceUsageName,
  };
}

/** A draft with one space for each room choice. The spaces have no items yet. */
export function spaceDesignReplaceMapToDraft(
  marks: SpaceMark[] | null | undefined,
  map: RoomChoices,
  draft: DraftContent | null | undefined,
  solution: DraftSolution,
  totalPrice: number,
  hasAjustment?: boolean,
): DraftContent {
  // The old draft is spread first, so the fields below it win.
  return {
    ...draft,
    spaceDesignSelected: [...map].map(([key, choice]) =>
      draftSpace(choice, getSpaceInfoFromSpaceMarkList(marks, key)),
    ),
    solutionSelected: deepCopy(solution),
    totalPrice,
    hasAjustment,
  };
}

/** Whether two lists hold the same designs. */
export const isDraftEqual = (a?: DraftSpace[] | null, b?: DraftSpace[] | null): boolean =>
  String((a ?? []).map(spaceKey)) === String((b ?? []).map(spaceKey));
