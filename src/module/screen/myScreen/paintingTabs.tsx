/*
 * Fills two tabs from the screen service, one with bought paintings and one with collected ones.
 * In both, usePictures holds the list, PictureList draws it or the empty view, and an event on the
 * bus refreshes it, so a change made on another page shows up here.
 */
import { useNavigation } from 'pre_box';
import { useCallback } from 'react';
import { useEvent } from '@/services/bus/useEvent';
import { PictureList, usePictures } from '../components/PictureList';
import { ScreenEmptyView } from '../components/ScreenEmptyView';
import { usePaintingCards } from '../gallery/usePaintingCards';
import type { PurchasedPainting } from '../records';
import { UserScreenService } from '../service/UserScreenService';
import { PurchasedCard } from './cards';

export function PurchasedTab() {
  const navigation = useNavigation();
  const list = usePictures(UserScreenService.queryPurchasedList);
  useEvent('paySuccessRefresh', () => list.refresh());
  // The whole item travels along with artId because the details page reads overdue from it to
  // decide whether the purchase still counts.
  const renderCard = useCallback(
    (item: PurchasedPainting) => (
      <PurchasedCard
        item={item}
        action={() => navigation?.push('PaintingDetailsPage', { artId: item.artId, item })}
      />
    ),
    [navigation],
  );
  return <PictureList list={list} renderItem={renderCard} empty={<ScreenEmptyView kind="purchased" />} />;
}

export function CollectionTab() {
  const list = usePictures(UserScreenService.queryUserCollection);
  useEvent('collectionRefresh', () => list.refresh());
  const { renderCard } = usePaintingCards();
  return <PictureList list={list} renderItem={renderCard} empty={<ScreenEmptyView kind="collection" />} />;
}
