import { useNavigation } from 'pre_box';
import { useCallback } from 'react';
import { useNewest } from '@/services/bus/useNewest';
import type { Painting } from '../records';
import { GalleryArtCard } from './cards';

/** Both functions are stable, so that a list does not re-render its cells. */
export function usePaintingCards() {
  const navigation = useNavigation();
  const openPainting = useNewest(({ artId }: Painting): void =>
    navigation?.push('PaintingDetailsPage', { artId }),
  );
  const renderCard = useCallback(
    (item: Painting) => <GalleryArtCard item={item} action={openPainting} />,
    [openPainting],
  );
  return { openPainting, renderCard };
}
