import { phoneOS } from '@kelvra/platform';
import { RefreshLayout } from 'dovra-design';
import { asPreloaded, type PreloadedProps } from '@/component/load/preloaded';
import { FocusPageContainer } from '@/component/page/FocusPageContainer';
import { FunNativeUtils } from '@/services';
import { HomeSections } from '@/shared/mall/HomeSections';
import { looks } from '@/shared/mall/looks';
import { type ArtistRecommendation, categoryParams, type FrontCategory } from '@/shared/mall/records';
import { useRefresh } from '@/shared/mall/useRefresh';
import { ArtworkGridList } from '../common/ArtworkGridList';
import { hideTabBar, track } from '../common/navigation';
import { MallImages } from '../MallImages';
import { store, useStore } from '../store';
import './mallHome';

const fromHomePage = true;

export const preload = () => asPreloaded(store.dispatch.mallHome.loadMallHome());

export default function MallHomePage({ navigation, preloaded }: PreloadedProps<typeof preload>) {
  const sections = useStore((root) => root.mallHome);
  const refresh = useRefresh(store.dispatch.mallHome.loadMallHome, preloaded);
  const isAndroid = phoneOS() === 'android';

  function openCategory(category: FrontCategory) {
    const params = categoryParams(category);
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
    navigation.navigate('ArtistDetail', { artistId, fromHomePage });
    hideTabBar();
  }
  function openList() {
    hideTabBar();
    navigation.navigate('ArtworkList', { fromHomePage });
    track('action_mall_home_more', 'Kel商城-首页-查看更多');
  }

  return (
    <FocusPageContainer
      tag="MallHomePage"
      hideTitle
      style={looks.page}
      onPageFocus={() => FunNativeUtils.hideTabBar(false)}
    >
      <ArtworkGridList
        navigation={navigation}
        data={sections.artList}
        fromHomePage
        onPress={openList}
        style={isAndroid && { marginBottom: 30 }}
        refreshControl={<RefreshLayout {...refresh} headerStyle="gif" />}
        ListHeaderComponent={
          <HomeSections
            sections={sections}
            banner={{ eventId: 'action_mall_home_banner', height: 420, top: isAndroid ? 60 : 90 }}
            moreTile={{ label: '更多', picture: MallImages.moreCustomizad, onPress: gotoCustomerPage }}
            onCategoryPress={openCategory}
            onArtistPress={openArtist}
            onMoreArtworks={openList}
          />
        }
      />
    </FocusPageContainer>
  );
}
