/*
 * Shows the design case library with a filter bar over a paged list. The page loads the filter
 * options first and then mounts the filtered list, which holds the chosen option per group and the
 * group whose sheet is open. A choice is turned into query values for the list, and a new query
 * makes the list start over. The list's scroll events feed the collapsing bar.
 */
import { Dimens, PageContainer } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import type { Id } from '@/services';
import { DnaCaseLibraryAction } from './DnaCaseLibraryAction';
import { DnaCaseList } from './DnaCaseList';
import { DnaFilterBar } from './DnaFilterBar';
import { DnaFilterOptionSheet } from './DnaFilterOptionSheet';
import { type FilterChoice, type FilterGroup, type FilterInfo, filterValues, optionsOf } from './filters';
import { useCollapsingBar } from './useCollapsingBar';

interface Params {
  orderId?: Id;
}

/**
 * The bar is drawn over the list, so this header keeps the first row from starting beneath it.
 */
const spaceForBar = <View style={{ height: Dimens.p120 }} />;

function FilteredCases({ info, orderId, onRetry }: Params & { info: FilterInfo; onRetry(): void }) {
  // Holds an option index per group, and a group without an entry counts as index 0. The values
  // for the query are looked up from info.
  const [choice, setChoice] = useState<FilterChoice>({});
  const [modalKey, setModalKey] = useState<FilterGroup>();
  const { filterHeight, handleFilterHeight, scrollProps } = useCollapsingBar();
  const { style, room } = optionsOf(info);
  // Bar and spacer both hang on this, so the list has no gap at the top when there is nothing to
  // filter by.
  const hasBar = style.length + room.length > 0;

  // With { style: 2 } held, picking room 1 gives { style: 2, room: 1 }. Picking room 0 instead
  // changes nothing, as 0 is already the default, and the choice object stays the same. The sheet
  // closes either way.
  function handleFilterItem(group: FilterGroup, index: number) {
    if (index !== (choice[group] ?? 0)) setChoice({ ...choice, [group]: index });
    setModalKey(undefined);
    handleFilterHeight(true);
  }

  return (
    <View style={PreStyles.container}>
      <DnaCaseList
        query={filterValues(info, choice)}
        orderId={orderId}
        onRetry={onRetry}
        ListHeaderComponent={hasBar ? spaceForBar : undefined}
        {...scrollProps}
      />
      {modalKey && (
        <DnaFilterOptionSheet
          options={optionsOf(info)[modalKey]}
          itemIndex={choice[modalKey] ?? 0}
          handleFilterItem={(index) => handleFilterItem(modalKey, index)}
          onClose={() => setModalKey(undefined)}
        />
      )}
      {hasBar && (
        <DnaFilterBar
          {...{ info, choice, modalKey, filterHeight }}
          handleModalShow={(group) => setModalKey(group === modalKey ? undefined : group)}
        />
      )}
    </View>
  );
}

/**
 * All design cases, by style and size. The options load first, since every page must carry the same values; without
 * them all cases show.
 */
export default function DnaCaseLibraryPage(props: ScreenProps<Params>) {
  const { orderId } = paramsOf<Params>(props);
  // A failure is reported as success because the container would otherwise show an error instead
  // of the cases; info then falls back to an empty object. Retrying from the list refreshes the
  // options too.
  const filters = useLoad(DnaCaseLibraryAction.getProductFilterInfo, [], {
    failure: () => ({ status: 'success' }),
  });
  return (
    <View style={PreStyles.container}>
      <Title title="设计案例" {...props} />
      <PageContainer indicator={filters}>
        <FilteredCases info={filters.data ?? {}} orderId={orderId} onRetry={filters.refresh} />
      </PageContainer>
    </View>
  );
}
