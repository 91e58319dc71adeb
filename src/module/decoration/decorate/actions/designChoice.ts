import { type Envelope, FunNativeUtils, type Id, sameId } from '@/services';
import { DecorateConst, SolutionType } from '../DecorateConst';
import { DecorateService } from '../DecorateService';
import { solutionDown } from '../draft/draftErrors';
import {
  chooseRoom,
  defaultRoomChoices,
  draftToSpaceDesignReplaceMap,
  getSolutionSpaceDesignTotalPrice,
  spaceDesignReplaceMapToDraft,
} from '../draft/roomChoices';
import { mapTextsOf, selectionMapsOf } from '../draft/selectionMaps';
import { spacesOf } from '../draft/spaces';
import type { DraftContent, DraftSolution, SolutionOffers, Space, SpaceMark } from '../types';
import type { DesignChoicePage } from './DesignChoicePage';
import { newestOf } from './newestOf';
import { showFailure, showText } from './showFailure';
import { operateDraftCache } from './storedDrafts';

const floorPlanTime = 800;
const placeholderRooms = ['客厅', '餐厅', '主卧', '次卧', '厨房', '卫生间'];

type House = { houseTypeId?: Id; orderId?: Id };

function houseOf({ state }: DesignChoicePage): House {
  const { houseTypeId, orderId } =
    state.decorateType === DecorateConst.DecorateType.virtual ? DecorateService.getVirtualHouseInfo() : state;
  return { houseTypeId, orderId: orderId ?? undefined };
}

const noRooms = '获取方案空间信息失败';

/** `onEnd` runs before `onLoaded`, and also after a failure. Resolves with false when it failed. */
export function loadSolutionSpaceInfo(
  page: DesignChoicePage,
  solutionId?: Id,
  onLoaded?: (marks: SpaceMark[]) => void,
  onEnd?: () => void,
): Promise<boolean> {
  const { houseTypeId, orderId } = houseOf(page);
  // The rooms of the former solution may be asked for again while another one is being chosen.
  const isNewest = newestOf(page, onLoaded ? 'choice' : 'rooms');
  const handle = ({ code, obj, ...envelope }: Envelope<{ spaceMarkList?: SpaceMark[] }>) => {
    if (!isNewest()) return true;
    onEnd?.();
    if (code !== 1) showFailure({ code, ...envelope }, onLoaded && noRooms);
    else if (!obj) showText(noRooms);
    else {
      const spaceMarkList = obj.spaceMarkList ?? [];
      if (onLoaded) newestOf(page, 'rooms');
      page.setState({ spaceMarkList, spaceSelected: spaceMarkList[0] ?? page.state.spaceSelected });
      onLoaded?.(spaceMarkList);
    }
    return code === 1 && Boolean(obj);
  };
  return new Promise((resolve) => {
    const answer = (envelope: Envelope<{ spaceMarkList?: SpaceMark[] }>) => resolve(handle(envelope));
    DecorateService.queryRoomListBySolutionId(houseTypeId, orderId, solutionId, answer, answer);
  });
}

/** The room tabs before a solution is chosen. */
export function constructInitSpaceInfo(page: DesignChoicePage, offers: SolutionOffers): void {
  const first = offers.solutionEffectInfoList?.[0];
  if (!first) return;
  const spaceMarkList = first.spaceDesignList?.length
    ? first.spaceDesignList.filter((space) => space.spaceUsageName !== '全屋')
    : placeholderRooms.map((spaceUsageName) => ({ spaceUsageName }));
  page.setState({ spaceMarkList });
}

function showSolutions(page: DesignChoicePage, offers: SolutionOffers, draft: DraftContent | null): void {
  const { solutionChanged, initSolutionSelected } = page.state;
  const solution = (solutionChanged ? initSolutionSelected : draft?.solutionSelected) ?? null;
  const all = offers.solutionEffectInfoList ?? [];
  const others =
    all.length > 1 ? all.filter(({ solutionId }) => !sameId(solutionId, solution?.solutionId)) : all;
  const lists = {
    data: { ...offers, solutionEffectInfoList: others },
    originalData: offers,
    hasTask: offers.hasTask,
    showLoading: false,
  };
  // A demand may bring further solutions. What was chosen before it and is not saved yet stays.
  if (solutionChanged) {
    page.setState(lists, () => page.setCustomizedSolutionCount());
    return;
  }
  if (!solution) constructInitSpaceInfo(page, offers);
  page.setState(
    {
      ...lists,
      draftCache: draft,
      initSolutionSelected: solution,
      solutionSelected: solution,
      spaceDesignReplaceMap: draftToSpaceDesignReplaceMap(draft),
    },
    () => {
      if (solution) void page.rooms.load();
      page.setCustomizedSolutionCount();
      page.scope.after(floorPlanTime, () => page.hideAnimFun());
    },
  );
}

export function loadSolutions(page: DesignChoicePage): void {
  const { decorateType, draftCache } = page.state;
  const isVirtual = decorateType === DecorateConst.DecorateType.virtual;
  const { houseTypeId, orderId } = houseOf(page);
  const isNewest = newestOf(page, 'solutions');
  if (isVirtual) page.setState({ houseTypeId, orderId });
  DecorateService.querySolutionListV545(
    houseTypeId,
    orderId,
    isVirtual ? '' : draftCache?.solutionSelected?.solutionId,
    ({ obj }) => {
      if (!isNewest()) return;
      if (!obj) page.setState({ showLoading: false });
      else if (isVirtual)
        DecorateService.getVirtualSolutionDraftCache((draft) => showSolutions(page, obj, draft));
      else showSolutions(page, obj, draftCache);
    },
    (envelope) => {
      if (!isNewest()) return;
      page.setState({ showLoading: false });
      showFailure(envelope);
    },
  );
}

/** Drops the draft: item changes are not carried over to another solution. */
export function onSolutionSelectedAction(
  page: DesignChoicePage,
  solution: DraftSolution,
  onSelected?: () => void,
): void {
  const { solutionSelected, solutionChanged } = page.state;
  if (sameId(solutionSelected?.solutionId, solution.solutionId)) return;
  page.updateLoadingStatus(true);
  // A list that comes before the rooms must not choose the former solution again.
  page.setState({ solutionChanged: true });
  const end = () => {
    page.updateLoadingStatus(false);
    page.setState({ solutionChanged });
  };
  const choose = () =>
    page.setState(
      {
        solutionSelected: solution,
        spaceDesignReplaceMap: defaultRoomChoices(solution.spaceDesignList),
        spaceDesignInfoMap: new Map(),
        showSolutionChangeTipsPopUpWindow: false,
        viewScrollArray: [],
        draftCache: null,
      },
      onSelected,
    );
  loadSolutionSpaceInfo(page, solution.solutionId, choose, end);
}

/** The room's design in that solution. */
export function getSpaceDefaultDesign(
  page: Pick<DesignChoicePage, 'state'>,
  solution: DraftSolution,
  mark: SpaceMark,
): Space | undefined {
  const isOwn = (space?: Space) => sameId(space?.spaceDesignId, mark.spaceDesignId);
  const inDraft = spacesOf(page.state.draftCache).find(isOwn)?.selected;
  return solution.spaceDesignList?.find(isOwn) ?? inDraft ?? mark.spaceDesignList?.find(isOwn);
}

/** The solution's own design, then its others for the room in reverse, then those of other solutions. */
export function sortSpaceDesignList(
  page: Pick<DesignChoicePage, 'state'>,
  solution: DraftSolution,
  mark: SpaceMark,
): Space[] {
  const own = getSpaceDefaultDesign(page, solution, mark);
  const others = (mark.spaceDesignList ?? []).filter(
    ({ spaceDesignId }) => !sameId(spaceDesignId, own?.spaceDesignId),
  );
  const belongs = ({ solutionId }: Space) => sameId(solutionId, solution.solutionId);
  return [
    ...(own ? [own] : []),
    ...others.filter(belongs).reverse(),
    ...others.filter((design) => !belongs(design)),
  ];
}

export const getSpaceSolutionDesignCount = (solution: DraftSolution, mark: SpaceMark): number =>
  (mark.spaceDesignList ?? []).filter(({ solutionId }) => sameId(solutionId, solution.solutionId)).length;

export function onSpaceDesignSelectedAction(
  page: DesignChoicePage,
  design: Space,
  defaultSpace: Space,
): void {
  const { solutionSelected, spaceMarkList, draftCache } = page.state;
  if (!solutionSelected) return;
  const rooms = chooseRoom(page.state.spaceDesignReplaceMap, design, defaultSpace);
  const total = getSolutionSpaceDesignTotalPrice(solutionSelected, rooms);
  // The new spaces have no items, so changes that are only statuses must become texts first.
  const before = draftCache && { ...draftCache, ...mapTextsOf(selectionMapsOf(draftCache)) };
  const draft = spaceDesignReplaceMapToDraft(spaceMarkList, rooms, before, solutionSelected, total);
  operateDraftCache(draft, page, rooms);
  page.setState({ spaceDesignReplaceMap: rooms, solutionDown: solutionDown(draft), solutionChanged: true });
  if (sameId(design.spaceDesignId, defaultSpace.spaceDesignId)) return;
  FunNativeUtils.sendEventTracker(
    '按钮点击',
    `${defaultSpace.spaceUsageName}替换`,
    `默认方案ID:${defaultSpace.solutionId}_替换ID:${design.solutionId}`,
  );
}

export const solutionTotalOf = ({ state }: Pick<DesignChoicePage, 'state'>): number =>
  getSolutionSpaceDesignTotalPrice(state.solutionSelected, state.spaceDesignReplaceMap);

/** With the item changes that the working draft keeps. */
export const getSolutionSpaceDesignReplaceTotalPrice = (page: Pick<DesignChoicePage, 'state'>): number =>
  page.state.draftCache?.totalPrice ?? solutionTotalOf(page);

export function onSolutionDetailAction(
  page: DesignChoicePage,
  programId: Id | undefined,
  isSelected: boolean,
  onChoose: (solutionId?: Id) => void,
): void {
  page.props.navigation.push('SolutionDetailPage', {
    programId,
    orderId: houseOf(page).orderId,
    dataType: SolutionType.solution,
    choice: { isSelected, onChoose: () => onChoose(programId) },
  });
}
