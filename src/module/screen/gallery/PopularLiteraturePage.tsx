import type { ScreenProps } from 'pre_box';
import { PictureList, usePictures } from '../components/PictureList';
import { ScreenPage } from '../components/ScreenPage';
import { GalleryService } from '../service/GalleryService';
import { usePaintingCards } from './usePaintingCards';

export default function PopularLiteraturePage({ navigation }: ScreenProps) {
  const works = usePictures(GalleryService.queryHostScreenSimple);
  const { renderCard } = usePaintingCards();
  return (
    <ScreenPage navigation={navigation} title="热门作品" noLine>
      <PictureList list={works} renderItem={renderCard} animated={false} />
    </ScreenPage>
  );
}
