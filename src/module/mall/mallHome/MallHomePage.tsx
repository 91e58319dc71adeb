/*
 * Shows the mall home: sections as the header of a list of artworks, with pull to refresh and a
 * failure page. The data comes from the `mallHome` model, while `useLoad` tracks the state of the
 * request that fills it. A response loaded ahead goes into the store first and is then used up by
 * the first load. Ways off this page hide the host's tab bar before they navigate, and the page
 * brings it back when it gains focus.
 */
import { statusBarHeight } from '@kelvra/platform';
import { PageContainer, RefreshLayout } from 'dovra-design';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { lacksRecord, useLoad } from '@/component/load';
import { asPreloaded, type PreloadedProps } from '@/component/load/preloaded';
import { FocusPageContainer } from '@/component/page/FocusPageContainer';
import { FunNativeUtils, payloadOf } from '@/services';
import { HomeSections } from '@/shared/mall/HomeSections';
import { looks } from '@/shared/mall/looks';
import { type ArtistRecommendation, categoryParams, type FrontCategory } from '@/shared/mall/records';
import { ArtworkGridList } from '../common/ArtworkGridList';
import { NoData } from '../common/NoData';
import { hideTabBar, track } from '../common/navigation';
import { MallImages } from '../MallImages';
import { MallService } from '../MallService';
import { useStore, useVisitStore } from '../store';
import './mallHome';

const fromHomePage = true;

/**
 * Starts the home request without needing the page; the result reaches the page as its `preloaded`
 * prop.
 */
export const preload = () => asPreloaded(MallService.loadMallHomeData());

/** The models of a visit begin with its first page, so that takes over what was loaded before. */
function useLoadHome(preloaded?: ReturnType<typeof preload>) {
  const { mallHome } = useVisitStore().dispatch;
  // The initializer runs once for a mounted page, so the early result is taken once and `useLoad`
  // gets the same function on each render.
  return useState(() => {
    const early = preloaded?.take();
    const sections = payloadOf(early?.data);
    // Done before the page reads the store further down, so its first render can already show
    // these sections.
    if (sections) mallHome.updateMailHome(sections);
    let response = early?.response;
    return () => {
      const loading = mallHome.loadMallHome(response);
      // Cleared after the first call. A retry or refresh then passes undefined, which makes
      // `loadMallHome` send a request of its own.
      response = undefined;
      return loading;
    };
  })[0];
}

export default function MallHomePage({ navigation, preloaded }: PreloadedProps<typeof preload>) {
  const loadHome = useLoadHome(preloaded);
  const home = useLoad(loadHome);
  const sections = useStore((root) => root.mallHome);
  // A failure takes over the page only while there are no artworks. If a refresh fails with 10 of
  // them in the store, the list stays.
  const hasFailed = lacksRecord(home) && !sections.artList.length;

  function openCategory(category: FrontCategory) {
    const params = categoryParams(category);
    // Has to come before the tab bar is hidden: without a navigation the page would not regain
    // focus, and nothing here would show the bar again.
    if (!params) return;
    hideTabBar();
    navigation.navigate('ArtCustomizationList', { ...params, fromHomePage });
    const artCategoryId = category.artCategoryInfo?.[0]?.artCategoryId;
    track('action_mall_home_art_category', `Kel商城-首页-艺术定制专区-${category.frontCategoryName}`, {
      artCategoryId,
    });
  }
  function gotoCustomerPage() {
    hideTabBar();
    navigation.navigate('ArtCustomization');
    track('action_mall_home_art_more', 'Kel商城-首页-艺术定制专区-更多');
  }
  function openArtist({ artistId }: ArtistRecommendation) {
    hideTabBar();
    navigation.navigate('ArtistDetail', { artistId, fromHomePage });
  }
  // Serves both the artwork list's press and the header's link to more artworks.
  function openList() {
    hideTabBar();
    navigation.navigate('ArtworkList', { fromHomePage });
    track('action_mall_home_more', 'Kel商城-首页-查看更多');
  }

  return (
    <FocusPageContainer
      tag="MallHomePage"
      hideTitle
      style={[looks.page, styles.page]}
      onPageFocus={() => FunNativeUtils.hideTabBar(false)}
    >
      <PageContainer indicator={hasFailed ? home : null} onIndicatorPress={home.retry}>
        <ArtworkGridList
          navigation={navigation}
          data={sections.artList}
          fromHomePage
          onPress={openList}
          refreshControl={
            <RefreshLayout refreshing={home.isRefreshing} onRefresh={home.refresh} headerStyle="gif" />
          }
          // The artworks lie below the first screen.
          initialNumToRender={1}
          maxToRenderPerBatch={2}
          ListEmptyComponent={home.status === 'success' ? NoData : null}
          ListHeaderComponent={
            <HomeSections
              sections={sections}
              banner={{ eventId: 'action_mall_home_banner', height: 372, top: 12 }}
              moreTile={{ label: '更多', picture: MallImages.moreCustomizad, onPress: gotoCustomerPage }}
              onCategoryPress={openCategory}
              onArtistPress={openArtist}
              onMoreArtworks={openList}
            />
          }
        />
      </PageContainer>
    </FocusPageContainer>
  );
}

// The page has no title bar, and its cards must not run under the clock.
const styles = StyleSheet.create({ page: { paddingTop: statusBarHeight() } });
