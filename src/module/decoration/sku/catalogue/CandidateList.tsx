/*
 * Lists the SKUs that can replace an item, under a row of chips, two menus for sort and style, and
 * a filter panel. Chips, menus and panel all change one query held by `useFilteredList`, which
 * loads rows through the loader from `MoreSoftSelectService`. The choice itself belongs to the
 * parent: rows report toggles upwards and get back only whether they are chosen. Lamps use the
 * chips for categories, while other items use them for banner properties.
 */
import { DropDown, FlatList, Toast } from 'dovra-design';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { flatListProps } from '@/component/list/listProps';
import { LoadView } from '@/component/load';
import { usePageScope } from '@/component/page';
import { type Id, sameId } from '@/services';
import { EventFunc } from '@/services/tracking';
import { DecorateFilterConst } from '../../decorate/DecorateConst';
import { Chips, toggleId } from '../components/Chips';
import { MenuRows } from '../components/menuPanels';
import { useFilteredList } from '../components/useFilteredList';
import type { FilterValue, ReplaceCandidate } from '../types';
import { CandidateRow, isMisfitMattress } from './CandidateRow';
import {
  type Catalogue,
  firstQuery,
  type MoreSoftSelectParams,
  MoreSoftSelectService,
} from './MoreSoftSelectService';
import { ListEnd, NoCandidates } from './notices';
import { SkuFilterPanel } from './SkuFilterPanel';

interface CandidateListProps {
  params: MoreSoftSelectParams;
  catalogue: Catalogue;
  isLamp: boolean;
  chosen?: ReplaceCandidate | null;
  onToggle(sku: ReplaceCandidate): void;
  onOpen(sku: ReplaceCandidate): void;
}

const filterEvents = {
  lamp: { name: '更多选配-灯具-筛选', id: 'action_decoration_more_selection_light_filter' },
  other: { name: '更多选配-普通-筛选', id: 'action_decoration_more_selection_normal_filter' },
};

/**
 * A local entry whose id is never sent: `selectBannerItem` turns it into an empty category list.
 */
const allChip = { id: 'all', name: '全部' };

/**
 * `row` gathers the props that are the same for each row. `chosen` is kept out of it, so a toggle
 * changes only the `isChosen` flag of the rows concerned and the memoised others can skip
 * rendering.
 */
export function CandidateList({ catalogue, chosen, ...row }: CandidateListProps) {
  const { params, isLamp } = row;
  const scope = usePageScope();
  const { list, query, apply, applyFilter } = useFilteredList(
    MoreSoftSelectService.queryReplaceSkuByConditions(params, catalogue),
    firstQuery(catalogue),
  );
  const { categoryIdList } = query;
  // A category list as long as the default one means no narrowing, so no single chip is lit. With
  // defaults [1, 2, 3], a query of [1, 2, 3] gives [], and a query of [2] gives [2]. Only lengths
  // are compared, which works as long as the query's ids come from the defaults.
  const lampChips = categoryIdList.length < catalogue.defaultCategoryIdList.length ? categoryIdList : [];

  // Lets the effect below read the latest choice without depending on it. With `chosen` among the
  // dependencies, toggling a row could bring up the toast although the list had not changed.
  const newestChosen = useRef(chosen);
  newestChosen.current = chosen;
  // The toast appears when the list holds exactly one row and that row is the current choice,
  // since there is then nothing else to pick. A misfit mattress is left out because its row
  // already carries a notice. What `scope.after` returns serves as the effect's cleanup.
  useEffect(() => {
    const [only, second] = list.data;
    const isOnlyChosen = only && !second && sameId(only.skuId, newestChosen.current?.skuId);
    if (!isOnlyChosen || isMisfitMattress(only, params.itemType)) return undefined;
    return scope.after(1000, () => Toast.info('暂未发现符合条件的商品!'));
  }, [list.data, params, scope]);

  // Lamp chips toggle from `lampChips`, not from the query's list: while all categories are in
  // force, toggling in the full list would remove the pressed one instead of choosing it. An empty
  // result makes `listRequest` send the default categories.
  function selectBannerItem(id: Id) {
    if (!isLamp) return apply({ bannerSelectList: toggleId(query.bannerSelectList, id) });
    apply({ categoryIdList: id === allChip.id ? [] : toggleId(lampChips, id) });
  }

  function confirmFilter(filterValue: FilterValue) {
    EventFunc(filterEvents[isLamp ? 'lamp' : 'other'])({ filterValue });
    applyFilter(filterValue);
  }

  // Builds one menu of the drop-down. The first entry stands for "not filtered", and entries are
  // compared by identity, so the query must hold the very objects of these lists, as `firstQuery`
  // does.
  const menu = <Entry extends { name: string }>(
    entries: Entry[],
    current: Entry,
    change: (entry: Entry) => void,
  ) => ({
    title: current.name,
    isSelect: current !== entries[0],
    itemView: (close: () => void) => (
      <MenuRows
        entries={entries}
        current={current}
        onPick={(entry) => {
          change(entry);
          close();
        }}
      />
    ),
  });
  // Gives no panel when the conditions came without sections.
  const filterView = (close: () => void) =>
    catalogue.sections && (
      <SkuFilterPanel
        data={catalogue.sections}
        softItemDefault={params.softItemDefault}
        applied={query}
        resetValue={catalogue.resetValue}
        onConfirm={(value) => {
          confirmFilter(value);
          close();
        }}
      />
    );

  // Display only: the "all" chip is lit here but never becomes part of the query.
  const chosenLampChips = lampChips.length ? lampChips : [allChip.id];
  return (
    <>
      <Chips
        chips={isLamp ? [allChip, ...catalogue.bannerList] : catalogue.bannerList}
        chosen={isLamp ? chosenLampChips : query.bannerSelectList}
        onPress={selectBannerItem}
      />
      <DropDown
        config={[
          menu(DecorateFilterConst.sortList, query.sort, (sort) => apply({ sort })),
          menu(DecorateFilterConst.styleList, query.style, (style) => apply({ style })),
          { title: '筛选', itemView: filterView },
        ]}
      />
      <LoadView {...list} empty={isLamp ? <View /> : <NoCandidates />}>
        {() => (
          <FlatList
            {...flatListProps(list)}
            windowSize={5}
            maxToRenderPerBatch={4}
            renderRow={(sku) => (
              <CandidateRow {...row} sku={sku} isChosen={sameId(sku.skuId, chosen?.skuId)} />
            )}
            ListFooterComponent={
              list.didLoadMoreFail ? null : <ListEnd hasMore={list.hasMore || list.isRefreshing} />
            }
          />
        )}
      </LoadView>
    </>
  );
}
