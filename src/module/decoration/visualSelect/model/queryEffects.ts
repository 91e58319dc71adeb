import { Toast } from 'dovra-design';
import { warn } from 'pre_box';
import { newestOnly } from '@/component/load/newestOnly';
import { ask, failText, listOf, sameId } from '@/services';
import { ItemKind } from '../../decorate/DecorateConst';
import { isWholeHouse, presentIds, spaceKey } from '../../decorate/draft/spaces';
import { shownFurniture } from '../../decorate/kinds/furniture';
import '../../decorate/models';
import type { Dispatch, RootState } from '../../store';
import type { Category, SkuEntry, SortChoice } from '../types';
import { type HardQuery, type SoftQuery, VisualSelectService as service } from '../VisualSelectService';
import { PAGE_SIZE } from '../visualConstants';
import {
  chosenSku,
  designedSku,
  idOf,
  isAddOn,
  isCurrent,
  isDesigned,
  isHeating,
  isSwitchGroup,
} from './categories';
import { isPaid } from './edits';
import { combinationSorting, hardQuery, idsOfSolution, pinnedSkus, roomIdOf, softQuery } from './skuQueries';
import { heatedRoomIds } from './spaces';
import {
  arrangementOf,
  closedDialogs,
  currentSpace,
  freshPanel,
  noFilter,
  skuRequestItem,
  type VisualState,
} from './visualState';

const serviceError = { otherwise: '服务异常' };

function isNeeded(state: VisualState, item: Category): boolean {
  const key = String(item.superKey);
  if (!isAddOn(item))
    return item.contain !== false || !state.maps.hardDeleteMap.get(spaceKey(item))?.has(key);
  const waiting = state.hardAddButNoSelectSkuMap.get(String(currentSpace(state)?.spaceUsageName));
  return !!(state.maps.hardAddBagMap.get(spaceKey(item))?.has(key) || waiting?.has(key));
}

/** The effects that list the SKUs of a category. */
export function queryEffects(dispatch: Dispatch, getState: () => RootState) {
  const model = () => dispatch.visualSelectModel;
  const state = () => getState().visualSelectModel;
  const solution = () => getState().solutionDetailModel;
  const lists = newestOnly();

  /** Each opening of a category stores a new key, so this also notices a return to the same one. */
  function watchCategory(): () => boolean {
    const { openCategory } = state();
    return () => state().openCategory === openCategory;
  }

  const solutionIds = () => (solution().experienceVirtual ? {} : idsOfSolution(solution().solutionData));

  const modeFields = (space = currentSpace(state())) => ({
    tenantId: solution().tenantId,
    ...(solution().experienceVirtual && !isWholeHouse(space) && { experienceVirtual: true }),
  });

  let serial = 0;

  /** Returns false when the request failed or belongs to an earlier query. */
  async function showSkus(request: Promise<VisualState['skuList']>, isLonger = false): Promise<boolean> {
    const [isNewest, isOpen] = [lists.begin(), watchCategory()];
    const arrangement = arrangementOf(state());
    try {
      const list = await request;
      const item = skuRequestItem(state());
      if (!item || !isNewest() || !isOpen()) return false;
      const isFront = (sku: SkuEntry) => isDesigned(item, sku) || isCurrent(item, sku);
      const skus = listOf(list.data);
      if (!isLonger) serial += 1;
      const data = [...skus.filter(isFront), ...skus.filter((sku) => !isFront(sku))];
      model().merge({ skuList: { ...list, data, serial, arrangement } });
      return true;
    } catch (error) {
      if (!isNewest() || !isOpen()) return false;
      Toast.info(failText(error, serviceError.otherwise));
      // Without a list the category, or the part of a tiling, can be pressed again.
      const closed = state().openCategory?.primaryKey ? { openCategory: null } : { selectIndex: -1 };
      model().merge(state().skuList.arrangement ?? closed);
      return false;
    }
  }

  async function hardSkus(hard: HardQuery): Promise<SkuEntry[]> {
    const skus = listOf(await ask(service.queryHardSku, hard, serviceError));
    const data = skus.map((sku) => ({ ...sku, processSelected: sku.hardProcessList?.[0] ?? {} }));
    const isForHeatedRooms = String(hard.newRoomIdList) === String(heatedRoomIds(state().spaceDesignList));
    // Also when another category has been opened meanwhile.
    if (state().floorHeatingRefresh && isForHeatedRooms) model().chooseHeatingAgain(data);
    return data;
  }

  const inSolution = (query: HardQuery, space = currentSpace(state())): HardQuery => ({
    ...query,
    ...solutionIds(),
    ...modeFields(space),
    roomId: roomIdOf(space),
  });

  function queryHardSku(query: HardQuery): Promise<boolean> {
    const hard = inSolution(query);
    const hidesDefault = !!query.newRoomIdList && state().floorHeatingRefresh;
    model().merge({ isClickFilterTab: false, skuRequestData: { hard } });
    return showSkus(hardSkus(hard).then((data) => ({ hidesDefault, data })));
  }

  function querySwitchSku(item: Category): Promise<boolean> {
    const body = {
      skuGroupId: item.skuGroupVoDefault?.skuGroupId,
      spaceId: roomIdOf(currentSpace(state())),
      roomId: item.spaceDesignId,
      tenantId: solution().tenantId,
    };
    return showSkus(ask(service.queryReplaceSkuGroupById, body, serviceError).then((data) => ({ data })));
  }

  /** The old list stays until the new one has come. */
  function querySoftSku(
    query: SoftQuery,
    changes?: Partial<SoftQuery['searchCondition']>,
    pageSize = PAGE_SIZE,
  ) {
    const soft = {
      ...query,
      ...modeFields(),
      pageSize,
      roomId: currentSpace(state())?.spaceDesignId,
      searchCondition: { ...query.searchCondition, ...changes, ...solutionIds() },
    };
    model().merge({ isClickFilterTab: false, skuRequestData: { soft } });
    return showSkus(
      ask(service.querySoftSku, soft, serviceError).then(({ skuList, totalRecords }) => ({
        data: skuList ?? [],
        totalRecords,
      })),
      pageSize > PAGE_SIZE,
    );
  }

  function open({ superKey, isSoft, primaryKey, defaultItemId }: Category): void {
    model().merge({
      ...freshPanel,
      openCategory: { superKey, isSoft, primaryKey, defaultItemId },
      ...(!primaryKey && { customGroundModalInfo: closedDialogs.customGroundModalInfo }),
    });
  }

  async function loadRelatedCategories({ lastCategoryId: categoryId }: Category): Promise<void> {
    const isOpen = watchCategory();
    const { code, obj } = await service.queryRelationCategory({ categoryId });
    if (code === 1 && isOpen()) model().merge({ hardRelationCategory: listOf(obj?.relationCategoryList) });
  }

  let isPaging = false;

  return {
    async spaceHardCategoryClick(item: Category): Promise<void> {
      const space = currentSpace(state());
      if (!space) return;
      if (item.putieHardItemList?.length) {
        const customGroundModalInfo = { customGroundModalVisible: true, primaryKey: item.primaryKey };
        model().merge({ ...freshPanel, openCategory: null, customGroundModalInfo });
        return;
      }
      open(item);
      const query = hardQuery(item, space, state().spaceDesignList);
      const lacksRooms = isHeating(item) && !query.newRoomIdList?.length;
      model().merge({ switchData: !lacksRooms && isNeeded(state(), item) ? 1 : 0 });
      if (lacksRooms) return;
      const listing = isSwitchGroup(item) ? querySwitchSku(item) : queryHardSku(query);
      if (!item.primaryKey) void loadRelatedCategories(item);
      await listing;
    },

    /**
     * Brings the price for the heated rooms when the heating's own list hasn't. Resolves with false when the chosen
     * heating isn't offered for them.
     */
    async priceHeating(): Promise<boolean> {
      const space = state().spaceDesignList.find((each) => each.hardItemList.some(isHeating));
      const heating = space?.hardItemList.find(isHeating);
      if (!space || !heating || !isPaid(state(), heating)) return true;
      const query = inSolution(hardQuery(heating, space, state().spaceDesignList), space);
      const chosen = chosenSku(heating);
      // It may come from a related category.
      const category = !isAddOn(heating) && chosen?.lastCategoryId;
      await hardSkus({
        ...query,
        selectedHardItemId: idOf(chosen),
        ...(category && { categoryIdList: [category] }),
      });
      return !state().floorHeatingRefresh;
    },

    async spaceSoftCategoryClick(item: Category): Promise<void> {
      const space = currentSpace(state());
      if (!space) return;
      open(item);
      const isOpen = watchCategory();
      await querySoftSku(softQuery(item, space, solution().solutionData));
      if (!isOpen()) return;
      const { code, obj } = await service.queryConditionByLastCategoryId({
        lastCategoryId: item.lastCategoryId,
      });
      if (code !== 1 || !isOpen()) return;
      const isBedding = item.itemType === ItemKind.bed || item.itemType === ItemKind.mattress;
      const categoryIdList = isBedding ? presentIds([shownFurniture(item)?.lastCategoryId]) : [];
      model().merge({ softCondition: obj ?? null, categoryIdList });
    },

    async restoreCurrentList(): Promise<void> {
      const item = skuRequestItem(state());
      if (item?.isSoft) await model().spaceSoftCategoryClick(item);
      else if (item && !item.primaryKey) await model().spaceHardCategoryClick(item);
      // A tiling's dialog has closed, so its category must be free to open it again.
      else model().spaceTabClick(state().tabIndex);
      if (state().floorHeatingRefresh) await model().priceHeating().catch(warn);
    },

    async refreshHardList(): Promise<void> {
      const { hard } = state().skuRequestData;
      if (hard) await queryHardSku(hard);
    },

    /** There is no second page: the whole list is fetched again, longer. */
    async loadMoreSkus(): Promise<void> {
      const { skuRequestData, skuList } = state();
      const [{ soft }, count] = [skuRequestData, skuList.data?.length ?? 0];
      if (!soft || isPaging || count >= (skuList.totalRecords ?? 0)) return;
      isPaging = true;
      await querySoftSku(soft, {}, soft.pageSize + PAGE_SIZE);
      isPaging = false;
    },

    async setBasisFilterParamsAndQuerySKuList(basisFilterParams: SortChoice): Promise<void> {
      model().merge({ basisFilterParams });
      const { hard, soft } = state().skuRequestData;
      if (soft) await querySoftSku(soft, combinationSorting(basisFilterParams, true));
      if (hard) await queryHardSku({ ...hard, ...combinationSorting(basisFilterParams) });
    },

    async filterSkuList(confirm: boolean): Promise<void> {
      const { skuRequestData, isClickFilterTab, propertyValueIdList, categoryIdList, styleId } = state();
      const [{ hard, soft }, item] = [skuRequestData, skuRequestItem(state())];
      if (!confirm || !isClickFilterTab || !item) return;
      if (soft) {
        await querySoftSku(soft, {
          ...pinnedSkus(item),
          propertyValueIdList,
          styleId,
          categoryIdList: categoryIdList.length ? categoryIdList : presentIds([item.lastCategoryId]),
        });
      }
      const related = state().isSelectedhardRelationCategory;
      if (hard && !sameId(hard.categoryIdList?.[0], related[0])) {
        const selectedHardItemId = idOf(chosenSku(item) ?? designedSku(item));
        await queryHardSku({ ...hard, selectedHardItemId, categoryIdList: related });
      }
    },

    async clearFilter(): Promise<void> {
      model().merge(noFilter);
      const { hard, soft } = state().skuRequestData;
      const categoryIdList = presentIds([skuRequestItem(state())?.lastCategoryId]);
      if (soft) await querySoftSku(soft, { propertyValueIdList: [], categoryIdList, styleId: null });
      if (hard) await queryHardSku({ ...hard, categoryIdList });
    },
  };
}
