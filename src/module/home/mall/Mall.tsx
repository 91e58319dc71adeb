import { phoneOS } from '@kelvra/platform';
import { PageContainer, Router } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { lacksRecord, useLoad } from '@/component/load';
import { FocusPageContainer } from '@/component/page/FocusPageContainer';
import { FunNativeUtils } from '@/services';
import { jsonRouteLink, routeLink } from '@/services/link/routeLink';
import { ArtworkWaterfallList } from '@/shared/mall/ArtworkWaterfallList';
import { AllArtworksLink, HomeSections } from '@/shared/mall/HomeSections';
import { looks } from '@/shared/mall/looks';
import { type Artwork, categoryParams, type FrontCategory } from '@/shared/mall/records';
import { assets } from '../assets';
import { store, useStore } from '../store';
import './mallHome';

const fromHomePage = true;
const openList = () => Router.push(jsonRouteLink('mall', 'ArtworkList', { fromHomePage }));
const moreTile = {
  label: '查看更多',
  picture: assets.more,
  onPress: () => Router.push(routeLink('mall', 'ArtCustomization')),
};

function openCategory(category: FrontCategory) {
  const params = categoryParams(category);
  if (params) Router.push(jsonRouteLink('mall', 'ArtCustomizationList', { ...params, fromHomePage }));
}

function openArtwork({ worksId }: Artwork) {
  FunNativeUtils.hideTabBar(true);
  Router.push(jsonRouteLink('mall', 'ArtProductDetail', { worksId, fromHomePage }));
}

export default function Mall({ navigation: { addListener } }: ScreenProps) {
  const sections = useStore((root) => root.mallHome);
  const home = useLoad(store.dispatch.mallHome.loadMallHome);
  const hasFailed = lacksRecord(home) && !sections.artList.length;
  const [isFocused, setIsFocused] = useState(true);
  useEffect(() => addListener('didFocus', () => setIsFocused(true)).remove, [addListener]);
  useEffect(() => addListener('didBlur', () => setIsFocused(false)).remove, [addListener]);
  const isIos = phoneOS() === 'ios';

  const renderHeader = () => (
    <HomeSections
      sections={sections}
      banner={{
        eventId: 'action_home_mall_banner',
        ...(isIos ? { height: 420, top: 56 } : { height: 380, top: 40 }),
      }}
      moreTile={moreTile}
      areArtistsTurning={isFocused || !isIos}
      onCategoryPress={openCategory}
      onArtistPress={({ artistId }) =>
        Router.push(jsonRouteLink('mall', 'ArtistDetail', { artistId, fromHomePage }))
      }
      onMoreArtworks={openList}
    />
  );
  return (
    <FocusPageContainer title="Kel商城" style={looks.page}>
      <PageContainer indicator={hasFailed ? home : null} onIndicatorPress={home.retry}>
        <ArtworkWaterfallList
          refreshing={home.isRefreshing}
          onRefresh={home.refresh}
          data={sections.artList}
          onOpen={openArtwork}
          renderHeader={renderHeader}
          renderFooter={() => (sections.artList.length ? <AllArtworksLink onPress={openList} /> : null)}
          spacer={PreDimens.p30}
          contentContainerStyle={{ paddingBottom: PreDimens.p40 }}
        />
      </PageContainer>
    </FocusPageContainer>
  );
}
