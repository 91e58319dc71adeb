import type { ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { paramsOf } from '@/component/page/paramsOf';
import { PictureList, usePictures } from '../components/PictureList';
import { ScreenPage } from '../components/ScreenPage';
import type { Album } from '../records';
import { GalleryService } from '../service/GalleryService';
import { AlbumHeader } from './AlbumHeader';
import { usePaintingCards } from './usePaintingCards';

function AlbumWorks({ album, onExplain }: { album: Album; onExplain(): void }) {
  const [count, setCount] = useState<number>();
  // The count comes first, and is asked for once: a retry or a refresh loads only the works.
  const hasAskedCount = useRef(false);
  const works = usePictures(async (pageNo) => {
    if (!hasAskedCount.current) {
      hasAskedCount.current = true;
      setCount((await GalleryService.queryBrowseCount(album.groupId)).count);
    }
    return GalleryService.querySelectedScreenSimpleDetail(album.groupId, pageNo);
  });
  const { renderCard } = usePaintingCards();
  const header = (
    <AlbumHeader album={album} count={count} totalCount={works.totalCount} onExplain={onExplain} />
  );
  return <PictureList list={works} renderItem={renderCard} renderHeader={() => header} animated={false} />;
}

export default function AlbumDetailsPage(props: ScreenProps<{ item: Album }>) {
  const { navigation } = props;
  const { item } = paramsOf(props);
  const explain = () => navigation.navigate('ArtIntroductionPage', { text: item?.groupDescription });
  return (
    <ScreenPage navigation={navigation} title={`${item?.groupName || '--'}画集`} noLine>
      {item?.groupId ? <AlbumWorks album={item} onExplain={explain} /> : null}
    </ScreenPage>
  );
}
