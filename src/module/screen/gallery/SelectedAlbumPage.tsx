import type { ScreenProps } from 'pre_box';
import { useCallback, useEffect } from 'react';
import { FunNativeUtils } from '@/services';
import { PictureList, usePictures } from '../components/PictureList';
import { ScreenPage } from '../components/ScreenPage';
import type { Album } from '../records';
import { GalleryService } from '../service/GalleryService';
import { AlbumCard } from './cards';

export default function SelectedAlbumPage({ navigation }: ScreenProps) {
  useEffect(() => FunNativeUtils.sendTracker('/精选画集'), []);
  const albums = usePictures(GalleryService.querySelectedScreenSimple);
  const renderCard = useCallback(
    (item: Album) => (
      <AlbumCard adapt item={item} action={() => navigation.navigate('AlbumDetailsPage', { item })} />
    ),
    [navigation],
  );
  return (
    <ScreenPage navigation={navigation} title="精选画集" noLine>
      <PictureList list={albums} renderItem={renderCard} animated={false} />
    </ScreenPage>
  );
}
