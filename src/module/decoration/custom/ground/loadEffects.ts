import { newestOnly } from '@/component/load/newestOnly';
import { OverlayToast } from '@/component/toast/OverlayToast';
import { type Envelope, failText, type Id, sameId } from '@/services';
import type { Dispatch } from '../../store';
import { customGroundApi as api } from './customGroundApi';
import { closedDiagram, type GroundState } from './customGroundState';
import {
  type CustomGroundPageParams,
  getOldSkuListForDefalut,
  getWaveLineHardSelectionIdForSelectedOrDefalut,
  judgeDesignerRecommendationIsSelected,
  RECOMMENDATION_MODE,
  SkuType,
  withTick,
} from './floorChoice';

export interface FloorDesignQuery {
  areaSkuListQueryList?: object[] | null;
  spaceId?: Id;
  headImage?: string;
}

const WOOD_FLOORS = 150067;

function isSuccess({ code, ext }: Envelope): boolean {
  if (code !== 1 && ext?.msg) OverlayToast.error(ext.msg);
  return code === 1;
}

function selectedIds(params: CustomGroundPageParams, { selectedSkuTemporary: pick }: GroundState) {
  const { selectedCraftId, selectedHardItemId = null } = params;
  if (params.skuType === SkuType.waveLine)
    return { selectedCraftId, selectedHardItemId: params.defaultHardItem?.hardSelectionId };
  if (pick)
    return {
      selectedCraftId: pick.processSelected?.processId,
      selectedHardItemId: pick.hardSelectionId ?? null,
    };
  const hasChoice = params.floorPavePasteDto?.hardItemSelectedList?.length;
  return { selectedCraftId, selectedHardItemId: hasChoice ? selectedHardItemId : null };
}

export function loadEffects(dispatch: Dispatch, state: () => GroundState) {
  const requests = { floors: newestOnly(), waveLines: newestOnly(), design: newestOnly() };
  let designedRoomId: Id | undefined;

  /** Ends the loading view, unless there is nothing else to show. */
  function endLoading(
    flag: 'showLoading' | 'waveLineShowLoading' | 'areaSkuDetailShowLoading',
    response: Envelope,
  ) {
    const isLoaded = isSuccess(response);
    const model = dispatch.customGroundModel;
    if (isLoaded) model.setLoadingState({ [flag]: false });
    else model.setLoadingState({ hasFailed: state()[flag] });
    return isLoaded;
  }

  return {
    async queryRelationCategory(params: CustomGroundPageParams): Promise<void> {
      const model = dispatch.customGroundModel;
      const { hardItemSelected: current, lastCategoryId } = params;
      if (params.replaceType === RECOMMENDATION_MODE)
        model.setDesignerRecommendationParams(
          judgeDesignerRecommendationIsSelected(params.hardSelectionItem),
        );
      model.setPreviousPageParams(params);

      const isNewest = requests.floors.begin();
      const response = await api.queryRelationCategory({ categoryId: lastCategoryId });
      if (!isNewest()) return;
      if (response.code !== 1) return void endLoading('showLoading', response);
      const first =
        (current?.skuType === SkuType.waveLine ? undefined : current?.lastCategoryId) ?? lastCategoryId;
      const opened = { ...params, categoryIdList: first === undefined ? [] : [first] };
      model.setRelationCategoryList(response.obj?.relationCategoryList ?? []);
      model.setRelationCategory(opened.categoryIdList);
      model.setPreviousPageParams(opened);
      await model.queryHardSkuList(opened);
    },

    async queryHardSkuList(params: CustomGroundPageParams): Promise<void> {
      const model = dispatch.customGroundModel;
      const { spaceId, hardItemId, craftId, classifyId, floorPavePasteDto: floor } = params;
      const categoryIdList = state().relationCategory ?? params.categoryIdList;
      const isNewest = requests.floors.begin();
      model.setLoadingState({ lacksFloors: undefined });
      const response = await api.queryHardSkuList({
        spaceId,
        hardItemId,
        craftId,
        classifyId,
        categoryIdList,
        oldSkuList: getOldSkuListForDefalut(floor?.hardItemDefaultList),
        defaultNeedRemove: params.replaceType === RECOMMENDATION_MODE,
        ...selectedIds(params, state()),
      });
      if (!isNewest()) return;
      const lacksFloors = isSuccess(response) ? undefined : response;
      // The recommended floor can be chosen without the others.
      model.setLoadingState({ showLoading: false, lacksFloors });
      if (lacksFloors) {
        // Else the former list stays without a word.
        if (!response.ext?.msg && state().skuList.length) OverlayToast.error(failText(response));
        return;
      }
      const isAllowed = Boolean(params.showHalvingReplaceEntrance);
      const { selectedSkuTemporary: pick } = state();
      const floors = response.obj ?? [];
      // The user may have ticked another floor since the request.
      model.setSkuList(pick ? withTick(floors, pick) : floors);
      model.setDefaultShowHalvingReplaceEntrance(isAllowed);
      // A floor that is laid without a wave line can't be given one, whichever categories are listed.
      const current = pick ?? params.hardItemSelected;
      if (!sameId(categoryIdList?.[0], WOOD_FLOORS) && current?.skuType !== SkuType.withoutWaveLine)
        model.setShowHalvingReplaceEntrance(isAllowed);
    },

    async queryWaveLineList(): Promise<void> {
      const model = dispatch.customGroundModel;
      const { spaceId, floorPavePasteDto: floor } = state().previousPageParams;
      const ids = getWaveLineHardSelectionIdForSelectedOrDefalut(
        floor?.hardItemDefaultList,
        floor?.hardItemSelectedList,
      );
      const isNewest = requests.waveLines.begin();
      const response = await api.queryHardSkuList({ spaceId, ...ids, needAddNoSelectOption: false });
      if (!isNewest()) return;
      if (endLoading('waveLineShowLoading', response)) model.setWaveLineList(response.obj ?? []);
    },

    async queryAreaSkuDetail(data: FloorDesignQuery): Promise<void> {
      const model = dispatch.customGroundModel;
      const { spaceId: roomId, headImage } = data.spaceId ? data : state().previousPageParams;
      // An iPhone's swipe leaves a page whose diagram is still open.
      model.setAreaModalVisibleInfo(closedDiagram);
      if (!sameId(roomId, designedRoomId)) {
        model.setAreaSkuDetail(null);
        model.setLoadingState({ areaSkuDetailShowLoading: true });
      }
      designedRoomId = roomId;
      const isNewest = requests.design.begin();
      const response = await api.queryAreaSkuDetail({
        areaSkuList: data.areaSkuListQueryList,
        roomId,
        headImage,
      });
      if (!isNewest()) return;
      if (endLoading('areaSkuDetailShowLoading', response)) model.setAreaSkuDetail(response.obj ?? null);
    },
  };
}
