import { Colors } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreDimens, PreTouchView } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageStyle, ScrollView, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { looks, red } from '../components/looks';
import type { Album, Painting } from '../records';
import { ScreenImages } from '../ScreenImages';
import { BrowseCount } from './BrowseCount';

export interface CardProps<Row> {
  /** With `imageHeight` the card fills a cell of a two-column list; without, it stands in a row. */
  item: Row & { imageHeight?: number };
  action(item: Row): void;
}

export const Cover = ({ uri, style }: { uri?: string; style: StyleProp<ImageStyle> }) => (
  <Picture source={uri ? { uri } : null} resizeMode="cover" style={[styles.cover, style]} />
);

const shades = { top: ['rgba(0,0,0,0.3)', 'rgba(0,0,0,0)'], bottom: ['rgba(0,0,0,0)', 'rgba(0,0,0,0.3)'] };

const Strip = ({ edge, children }: { edge: keyof typeof shades; children: ReactNode }) => (
  <GradientView color={shades[edge]} style={[styles.strip, { [edge]: 0 }]}>
    {children}
  </GradientView>
);

export function GalleryArtCard({ item, action }: CardProps<Painting>) {
  const { artName, artImage, artType, artPrice, browseCount, imageHeight } = item;
  return (
    <PreTouchView
      aria-label={artName}
      onPress={() => action(item)}
      style={imageHeight ? looks.card : styles.inRow}
    >
      <View style={!imageHeight && styles.curved}>
        <Cover uri={artImage} style={{ height: imageHeight ?? PreDimens.p252 }} />
        {browseCount ? (
          <Strip edge="top">
            <BrowseCount count={browseCount} />
          </Strip>
        ) : null}
      </View>
      <View style={imageHeight ? captionStyle : styles.rowCaption}>
        <Text numberOfLines={1} style={looks.name}>
          {artName}
        </Text>
        {artType === 0 ? (
          <Image aria-label="免费" source={ScreenImages.free} style={styles.free} />
        ) : (
          <Text style={styles.price}>￥ {artPrice}</Text>
        )}
      </View>
    </PreTouchView>
  );
}

export const PaintingRow = ({
  paintings,
  action,
}: {
  paintings: Painting[];
  action(item: Painting): void;
}) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.rowContent}
  >
    {paintings.map((item) => (
      <GalleryArtCard key={item.artId} item={item} action={action} />
    ))}
  </ScrollView>
);

export const GalleryTextArtCard = ({ item, action }: CardProps<Painting>) => (
  <PreTouchView aria-label={item.artName} onPress={() => action(item)} style={styles.wide}>
    <Cover uri={item.artImage} style={[styles.curved, styles.widePicture]} />
    <Text numberOfLines={1} style={[looks.name, styles.wideName]}>
      {item.artName}
    </Text>
    <View style={looks.spread}>
      <Text style={looks.note}>{item.artist}</Text>
      <BrowseCount count={item.browseCount} isGrey />
    </View>
  </PreTouchView>
);

/** `adapt` fits the picture to the card; without it the picture is a circle on a frame. */
export function AlbumCard({ item, action, adapt }: CardProps<Album> & { adapt?: boolean }) {
  const { groupName, groupImage, artTotal, imageHeight } = item;
  return (
    <PreTouchView
      aria-label={groupName}
      onPress={() => action(item)}
      style={imageHeight ? looks.card : styles.album}
    >
      <View style={!imageHeight && styles.curved}>
        {adapt ? (
          <Cover uri={groupImage} style={{ height: imageHeight ?? PreDimens.p280 }} />
        ) : (
          <View style={styles.framed}>
            <Image source={ScreenImages.art_background} style={styles.frame} />
            <Cover uri={groupImage} style={styles.circle} />
          </View>
        )}
        <Strip edge="bottom">
          <Image source={ScreenImages.pic_icon} style={styles.countIcon} />
          <Text style={looks.white}>{artTotal ?? 0}张</Text>
        </Strip>
      </View>
      <View style={imageHeight ? captionStyle : styles.rowCaption}>
        <Text numberOfLines={2} style={[looks.name, styles.albumName]}>
          {groupName}
        </Text>
      </View>
    </PreTouchView>
  );
}

const ALBUM_WIDTH = (PreDimens.fill_width - PreDimens.p112) / 3;

const styles = StyleSheet.create({
  cover: { width: '100%', backgroundColor: Colors.LightGrey },
  curved: { borderRadius: PreDimens.p12, overflow: 'hidden' },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: PreDimens.p60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: PreDimens.p8,
    paddingRight: PreDimens.p16,
  },
  row: { marginHorizontal: -PreDimens.p28 },
  rowContent: { paddingLeft: PreDimens.p28 },
  inRow: { width: PreDimens.p252, marginRight: PreDimens.p40 },
  caption: { flex: 1, justifyContent: 'center', gap: PreDimens.p12, paddingHorizontal: PreDimens.p20 },
  rowCaption: { gap: PreDimens.p10, paddingTop: PreDimens.p18 },
  free: { width: PreDimens.p72, height: PreDimens.p36, marginVertical: PreDimens.p2 },
  price: { fontSize: PreDimens.p28, lineHeight: PreDimens.p40, color: red },
  wide: { gap: PreDimens.p10 },
  widePicture: { height: PreDimens.p600, marginBottom: PreDimens.p10 },
  wideName: { fontSize: PreDimens.p36 },
  album: { width: ALBUM_WIDTH },
  framed: { height: PreDimens.p292, alignItems: 'center', justifyContent: 'center' },
  frame: { position: 'absolute', width: '100%', height: '100%' },
  circle: { width: PreDimens.p160, height: PreDimens.p160, borderRadius: PreDimens.p80, overflow: 'hidden' },
  countIcon: { width: PreDimens.p26, height: PreDimens.p26 },
  albumName: { lineHeight: PreDimens.p40 },
});

export const captionStyle = styles.caption;
