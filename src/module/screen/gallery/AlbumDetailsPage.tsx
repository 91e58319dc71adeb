import type { ScreenProps } from 'pre_box';
import { useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { PictureList, usePictures, useTransitionEnd } from '../components/PictureList';
import { ScreenPage } from '../components/ScreenPage';
import type { Album } from '../records';
import { GalleryService } from '../service/GalleryService';
import { AlbumHeader } from './AlbumHeader';
import { usePaintingCards } from './usePaintingCards';

function AlbumWorks({ album, onExplain }: { album: Album; onExplain(): void }) {
  const transitionEnd = useTransitionEnd();
  const visits = useLoad(
    () => Promise.resolve(transitionEnd).then(() => GalleryService.queryBrowseCount(album.groupId)),
    [],
    { renews: false },
  );
  const works = usePictures((pageNo) =>
    GalleryService.querySelectedScreenSimpleDetail(album.groupId, pageNo),
  );
  const { renderCard } = usePaintingCards();
  const header = (
    <AlbumHeader
      album={album}
      count={visits.data?.count}
      totalCount={works.totalCount}
      onExplain={onExplain}
    />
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
