/*
 * Arranges artworks in a waterfall list, as priced grid items or as plain picture cards with a
 * name. Both the height calculation and the drawing follow `hasPrices`, so the list measures the
 * kind of card it shows.
 */
import { PreDimens } from 'pre_box';
import { useCallback } from 'react';
import { WaterfallList, type WaterfallListProps } from '@/component/list/Waterfall';
import { useNewest } from '@/services/bus/useNewest';
import { ArtworkGridItem, cardHeight, PictureCard } from './PictureCard';
import type { Artwork } from './records';

interface ArtworkWaterfallListProps extends Omit<WaterfallListProps<Artwork>, 'renderItem'> {
  /** An artist's own page shows only the names. */
  hasPrices?: boolean;
  onOpen(artwork: Artwork): void;
}

/**
 * The remaining props are spread last, so a caller's own `gap` or `heightOf` replaces the one set
 * here.
 */
export function ArtworkWaterfallList({ hasPrices = true, onOpen, ...list }: ArtworkWaterfallListProps) {
  const open = useNewest(onOpen);
  // Keeps its identity until `hasPrices` changes.
  const heightOf = useCallback((work: Artwork) => cardHeight(work.widthHeightRatio, hasPrices), [hasPrices]);
  const renderItem = useCallback(
    (work: Artwork) =>
      hasPrices ? (
        <ArtworkGridItem {...work} onPress={() => open(work)} />
      ) : (
        <PictureCard
          uri={work.worksPicUrl}
          name={work.worksName}
          ratio={work.widthHeightRatio}
          onPress={() => open(work)}
        />
      ),
    [hasPrices, open],
  );
  return (
    <WaterfallList
      gap={PreDimens.p22}
      expansionOfScope={100}
      heightOf={heightOf}
      renderItem={renderItem}
      {...list}
    />
  );
}
