import { type Id, sameId } from '@/services';
import { EventFunc } from '@/services/tracking';
import { DecorateConst, SolutionType } from '../../decorate/DecorateConst';
import { isWholeHouse } from '../../decorate/draft/spaces';
import type { SolutionDetailState } from '../../decorate/models/solutionDetailState';
import {
  canVisualSelect,
  filterSpaceDesignListFromSolutionDetail,
  getSpaceImageList,
} from '../../decorate/SolutionApi';
import { getVirtualHouseInfo } from '../../house/getVirtualHouseInfo';
import '../../decorate/models';
import { DEMO_ORDER_ID } from '../SolutionDetailParams';
import { isInStaffApp } from '../solutionStore';
import { readRenderQueue } from './useRenderQueue';
import type { SolutionPage } from './useSolutionPage';

export const isChangeable = (state: SolutionDetailState): boolean =>
  state.experienceVirtual ||
  (state.dataType !== SolutionType.order &&
    canVisualSelect(state.isLatestVersion, state.orderStatus, state.orderSubStatus));

/** What every entry hands to the visual selection. */
export function visualSelectParams({ params, versionId, state }: SolutionPage) {
  const { solutionData, draftData } = state;
  return {
    orderId: params.orderId,
    reqSpaceList: {
      spaceIdList: filterSpaceDesignListFromSolutionDetail(solutionData),
      solutionId: solutionData?.solutionId,
      drawFlag: 1,
    },
    solutionId: params.programId,
    solutionVersionId: versionId === undefined ? undefined : String(versionId),
    draftData: draftData ?? undefined,
    solutionData: solutionData ?? undefined,
  };
}

export type VisualSelectPassProps = ReturnType<typeof visualSelectParams>;

interface VisualEntry {
  source?: string;
  orderId?: Id;
  roomId?: Id;
  isActivity?: boolean;
  hasSet?: boolean;
}

export function openVisualSelection(page: SolutionPage, entry: VisualEntry): void {
  page.navigation.navigate('VisualSelectPage', {
    ...visualSelectParams(page),
    experienceVirtual: page.isExperience,
    ...entry,
  });
}

/** Returns to the render that is under way, if it is this solution's. */
export async function openVisualPage(page: SolutionPage, source?: string): Promise<void> {
  const waiting = await readRenderQueue(page.params.programId);
  if (waiting === 'own' && page.scope.isOpen && page.state.solutionData)
    openVisualSelection(page, { source });
}

export function showNewBigImages(page: SolutionPage, topNumIndex: number): void {
  const { state } = page;
  page.navigation.navigate('SolutionDetailShowBigImagePage', {
    ...getSpaceImageList(state.solutionData),
    topNumIndex,
    solutionData: state.solutionData ?? undefined,
    ...(page.kind === 'full' && {
      canVisualSelect: isChangeable(state),
      visualSelectPassProps: visualSelectParams(page),
      isMorvel: isInStaffApp(),
    }),
  });
  EventFunc({ name: '查看空间效果图', id: 'action_decoration_look_space_image' })({
    page_title: '设计需求详情页',
    click_object: '头部图集',
  });
}

function editorHouse({ params: { orderId, houseInfo }, isExperience, state, visit }: SolutionPage) {
  if (isExperience) {
    // The editor knows the demo's house by its type's id.
    const demoHouse = String(getVirtualHouseInfo().houseTypeId);
    return {
      houseTypeId: demoHouse,
      customerHouseId: demoHouse,
      orderId: String(DEMO_ORDER_ID),
      decorateType: DecorateConst.DecorateType.virtual,
    };
  }
  const { solutionData, isOnceReplace } = state;
  return {
    houseTypeId: houseInfo?.houseTypeId ?? solutionData?.apartmentId,
    customerHouseId: houseInfo?.customerHouseId ?? undefined,
    zoneId: houseInfo?.zoneId ?? undefined,
    buildingId: houseInfo?.buildingId ?? undefined,
    houseInfo,
    orderId,
    decorateType: DecorateConst.DecorateType.normal,
    ...(isOnceReplace && { afterReplacePlanSkuList: visit.getState().theGiftsModel.afterReplacePlanSkuList }),
  };
}

export function gotoDecorateSelectionPage(page: SolutionPage, spaceDesignId?: Id): void {
  const { spaceDesignList, draftData, rightsData, dataType } = page.state;
  // The editor counts the rooms after the whole house, which so has the place -1 and no soft tab.
  const rooms = (spaceDesignList ?? []).filter((space) => !isWholeHouse(space));
  const spaceIndex = rooms.findIndex((room) => sameId(room.spaceDesignId, spaceDesignId));
  const editor = page.visit.dispatch.decorateModel;
  editor.setSoftSelectionSpaceSelected(Math.max(0, spaceIndex));
  editor.setHardSelectionSpaceSelected(spaceIndex);
  page.navigation.navigate('DecorateSelectionPage', {
    ...editorHouse(page),
    optType: DecorateConst.optType.adjustment,
    draftData: draftData?.draftContent ?? {},
    gradeId: rightsData?.gradeId ?? 0,
    upGradeCouponAmount: rightsData?.upGradeCouponAmount ?? 0,
    dataType,
    programId: page.params.programId,
  });
}
