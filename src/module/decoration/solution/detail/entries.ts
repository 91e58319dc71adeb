import { NavigatorStack } from 'pre_box';
import { type Id, sameId } from '@/services';
import { EventFunc } from '@/services/tracking';
import { DecorateConst, SolutionType } from '../../decorate/DecorateConst';
import { isWholeHouse } from '../../decorate/draft/spaces';
import type { SolutionDetailState } from '../../decorate/models/solutionDetailState';
import { canVisualSelect, getSpaceImageList } from '../../decorate/SolutionApi';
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

interface VisualEntry {
  source?: string;
  orderId?: Id;
  roomId?: Id;
  isActivity?: boolean;
  hasSet?: boolean;
}

/**
 * Opens an editor of this page's design. One that is open above the page already comes to the front; `navigate` alone
 * would also return to that of another design, below.
 */
function openEditor(
  { navigation }: Pick<SolutionPage, 'navigation'>,
  name: 'VisualSelectPage' | 'DecorateSelectionPage',
  params: object,
): void {
  const routes = NavigatorStack.currentRoutes() ?? [];
  const own = routes.findIndex(({ key }) => key === navigation.state.key);
  const isOpen = routes.slice(own + 1).some(({ routeName }) => routeName === name);
  if (isOpen) navigation.navigate(name, params);
  else navigation.push(name, params);
}

/** The room takes the design, its version and its draft from the visit's models: those in params would age. */
const roomParams = ({ params }: SolutionPage) => ({ orderId: params.orderId, solutionId: params.programId });

export type RoomParams = ReturnType<typeof roomParams>;

export const openVisualSelection = (page: SolutionPage, entry: VisualEntry): void =>
  openEditor(page, 'VisualSelectPage', {
    ...roomParams(page),
    experienceVirtual: page.isExperience,
    ...entry,
  });

/** Returns to the render that is under way, if it is this solution's. */
export async function openVisualPage(page: SolutionPage, source?: string): Promise<void> {
  const waiting = await readRenderQueue(page.params.programId);
  if (waiting === 'own' && page.scope.isOpen && page.state.solutionData)
    openVisualSelection(page, { source });
}

export function showNewBigImages(page: SolutionPage, topNumIndex: number): void {
  const { state } = page;
  page.navigation.push('SolutionDetailShowBigImagePage', {
    ...getSpaceImageList(state.solutionData),
    topNumIndex,
    solutionData: state.solutionData ?? undefined,
    ...(page.kind === 'full' && {
      visualSelectPassProps: roomParams(page),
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
  openEditor(page, 'DecorateSelectionPage', {
    ...editorHouse(page),
    optType: DecorateConst.optType.adjustment,
    draftData: draftData?.draftContent ?? {},
    gradeId: rightsData?.gradeId ?? 0,
    upGradeCouponAmount: rightsData?.upGradeCouponAmount ?? 0,
    dataType,
    programId: page.params.programId,
  });
}
