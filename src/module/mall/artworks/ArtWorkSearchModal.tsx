import { RefreshLayout } from 'dovra-design';
import { NoWayBack } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { useRef } from 'react';
import { type FlatList, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/mall/looks';
import type { Artwork } from '@/shared/mall/records';
import { ArtworkGridList } from '../common/ArtworkGridList';
import { NoRows } from '../common/NoData';
import { track } from '../common/navigation';
import { store, useStore } from '../store';
import { SearchBar } from './SearchBar';
import './artworkSearchModel';

const search = store.dispatch.artworkSearchModel;

function ArtWorkSearchModal({ navigation }: ScreenProps) {
  const results = useStore((root) => root.artworkSearchModel);
  const { data, isRefreshing, isLoadingMore } = results;
  const list = useRef<FlatList<Artwork>>(null);
  return (
    <View style={looks.page}>
      <SearchBar
        debounce={300}
        onChangeText={(text) => {
          list.current?.scrollToOffset({ offset: 0, animated: false });
          search.onSearchChange(text);
        }}
        onSubmit={(text) => {
          track('action_mall_art_work_search', 'Kel商城-艺术原作-搜索');
          search.onSearchChange(text);
        }}
        onCancelClick={() => {
          leavePage(navigation);
          track('action_mall_art_work_cancel', 'Kel商城-艺术原作-取消');
        }}
      />
      <ArtworkGridList
        ref={list}
        navigation={navigation}
        data={data}
        isLoading={isLoadingMore}
        refreshControl={<RefreshLayout refreshing={isRefreshing} onRefresh={() => search.refresh()} />}
        onEndReached={() => search.loadMore()}
        ListEmptyComponent={
          // The search bar's own button leads back.
          <NoWayBack>
            <NoRows list={results} onRetry={() => search.refresh()} />
          </NoWayBack>
        }
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}

export default Page({ name: 'Kel商城-艺术原作-搜索' })(ArtWorkSearchModal);
