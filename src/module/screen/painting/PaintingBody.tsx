/*
 * Lays out a painting's loaded detail as a scrolling column: the caller's picture and information
 * first, then notice, interpretation, album and other paintings, each left out when the detail has
 * nothing for it. Album and case list push further pages on the given navigation, while the notice
 * opens a sheet whose state is kept here. The caller must have a loaded detail before rendering
 * this, since it is destructured at once.
 */
import { type Navigation, PreDimens } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { listOf } from '@/services';
import { PaintingRow } from '../gallery/cards';
import { GallerySection, normalWeight } from '../gallery/GallerySection';
import { usePaintingCards } from '../gallery/usePaintingCards';
import type { PaintingDetail } from '../records';
import { PaintingAlbumEntry, PaintingInterpretation } from './blocks';
import { PurchaseNoticeSheet } from './sheets';

interface PaintingBodyProps {
  navigation: Navigation<object>;
  detail: PaintingDetail;
  /** The picture and its information. */
  children: ReactNode;
}

export function PaintingBody({ navigation, detail, children }: PaintingBodyProps) {
  const { notice, interpretation, album } = detail;
  const others = listOf(detail.guessScreenSimpleList);
  // The notice sheet is a sibling of the ScrollView and stays mounted while closed; this flag
  // alone shows it. Without a notice there is no row that could set it.
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);
  const { openPainting } = usePaintingCards();
  return (
    <>
      <ScrollView contentContainerStyle={styles.blocks}>
        <View>{children}</View>
        {notice ? (
          <GallerySection
            title="购买须知"
            iconName="hp_gmxz"
            titleStyle={normalWeight}
            noActionText
            action={() => setIsNoticeOpen(true)}
          />
        ) : null}
        {interpretation ? <PaintingInterpretation data={interpretation} /> : null}
        {album ? (
          <PaintingAlbumEntry
            data={album}
            onPress={() => navigation.push('AlbumDetailsPage', { item: album })}
          />
        ) : null}
        {others.length ? (
          <GallerySection
            title="经典案例"
            iconName="hp_popular"
            action={() => navigation.push('PopularLiteraturePage')}
          >
            <PaintingRow paintings={others} action={openPainting} />
          </GallerySection>
        ) : null}
      </ScrollView>
      <PurchaseNoticeSheet data={notice} visible={isNoticeOpen} onClose={() => setIsNoticeOpen(false)} />
    </>
  );
}

/**
 * A gap falls only between sections that are present, so one that is left out leaves no double
 * space.
 */
const styles = StyleSheet.create({ blocks: { gap: PreDimens.p20 } });
