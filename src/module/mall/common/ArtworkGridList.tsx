import type { ListProps } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { useRef } from 'react';
import { ActivityIndicator } from 'react-native';
import { AllArtworksLink } from '@/shared/mall/HomeSections';
import { ArtworkGridItem, ArtworkRowItem } from '@/shared/mall/PictureCard';
import type { Artwork } from '@/shared/mall/records';
import { CardGrid } from './CardGrid';
import { NoData } from './NoData';
import { hideTabBar, openArtwork } from './navigation';

interface ArtworkGridListProps extends ListProps<Artwork> {
  navigation: Pick<Navigation, 'push'>;
  isGridLayout?: boolean;
  fromHomePage?: boolean;
  isLoading?: boolean;
  /** For the link to all artworks that ends the home page's list. */
  onPress?(): void;
}

export function ArtworkGridList({
  navigation,
  isGridLayout = true,
  fromHomePage,
  isLoading,
  onPress,
  ...list
}: ArtworkGridListProps) {
  const wasDragged = useRef(false);
  const Card = isGridLayout ? ArtworkGridItem : ArtworkRowItem;
  function open({ worksId }: Artwork) {
    if (isGridLayout) hideTabBar();
    openArtwork(navigation, worksId, fromHomePage);
  }
  function renderFooter() {
    if (isLoading && !list.refreshing) return <ActivityIndicator style={{ height: PreDimens.p100 }} />;
    return fromHomePage && onPress && list.data?.length ? <AllArtworksLink onPress={onPress} /> : null;
  }
  return (
    <CardGrid
      ListEmptyComponent={NoData}
      {...list}
      numColumns={isGridLayout ? 2 : 1}
      renderCard={(work) => <Card {...work} onPress={() => open(work)} />}
      ListFooterComponent={renderFooter}
      onEndReachedThreshold={0.1}
      onEndReached={(info) => wasDragged.current && list.onEndReached?.(info)}
      onScrollBeginDrag={(event) => {
        wasDragged.current = true;
        list.onScrollBeginDrag?.(event);
      }}
    />
  );
}
