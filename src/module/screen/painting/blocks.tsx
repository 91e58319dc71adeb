/*
 * Draws the parts of the painting page around its information: the picture on top, the foldable
 * interpretation and the entry to the album. They take their data as props, and only the
 * interpretation keeps state, namely whether it is unfolded. Enlarging the picture is handed to
 * the host app, while the album entry leaves navigation to its caller.
 */
import { Colors, Icon } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreDimens, PreTouchView } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { looks } from '../components/looks';
import { Cover } from '../gallery/cards';
import { GallerySection, normalWeight } from '../gallery/GallerySection';
import type { Album, Painting } from '../records';

/**
 * A sellState of 1 leaves the picture bare, 0 veils it as withdrawn, and any other value, a
 * missing one included, veils it as deleted. The veil lies inside the Press, so it does not turn
 * enlarging off.
 */
export function FirstFigure({ data: { artImage, width, height, sellState } }: { data: Painting }) {
  // A picture 1000 wide and 1500 high gives 1.5, so its box would be 1.5 times fill_width high,
  // but p660 caps it and "contain" fits the picture in uncropped. A missing or zero side gives a
  // square.
  const ratio = width && height ? height / width : 1;
  // The host takes a JSON string: a list of one picture, opened at index 0. Without an artImage
  // nothing is called.
  const enlarge = () =>
    artImage &&
    FunNativeUtils.redirectLookBigImg(JSON.stringify({ index: 0, imgListBeen: [{ imgUrl: artImage }] }));
  return (
    <Press aria-label="查看大图" guard={500} onPress={enlarge} style={styles.figure}>
      <Picture
        source={artImage ? { uri: artImage } : null}
        resizeMode="contain"
        style={{ width: '100%', height: Math.min(PreDimens.fill_width * ratio, PreDimens.p660) }}
      />
      {sellState === 1 ? null : (
        <View style={looks.veil}>
          <Text style={styles.withdrawn}>{sellState === 0 ? '该画作已下架' : '该画作已删除'}</Text>
        </View>
      )}
    </Press>
  );
}

const FOLDED_LINES = 7;
/**
 * Estimated characters per line, taking each as p28 wide and p56 as the margins of both sides. If
 * fill_width were 750 and the others 56 and 28, a line would hold about 24.8, so 173 characters
 * would stay within seven lines and 174 would count as long.
 */
const LINE_LENGTH = (PreDimens.fill_width - PreDimens.p56) / PreDimens.p28;

export function PaintingInterpretation({ data }: { data: string }) {
  const [isUnfolded, setIsUnfolded] = useState(false);
  // Works from the text's length, not from a measured layout, so it is settled on the first
  // render. Short text gets neither a line limit nor a toggle.
  const isLong = data.length / LINE_LENGTH > FOLDED_LINES;
  return (
    <GallerySection
      title="画作解读"
      iconName="hp_hzjd"
      titleStyle={normalWeight}
      contentStyle={isLong && styles.foldable}
    >
      <Text
        numberOfLines={isLong && !isUnfolded ? FOLDED_LINES : undefined}
        style={[looks.text, styles.reading]}
      >
        {data}
      </Text>
      {isLong ? (
        <Press
          aria-label={isUnfolded ? '收起' : '展开'}
          onPress={() => setIsUnfolded(!isUnfolded)}
          style={styles.toggle}
        >
          <Icon name={isUnfolded ? 'close' : 'open'} size={PreDimens.p28} color={Colors.LightDark} />
        </Press>
      ) : null}
    </GallerySection>
  );
}

export const PaintingAlbumEntry = ({ data, onPress }: { data: Album; onPress(): void }) => (
  <PreTouchView onPress={onPress} style={styles.album}>
    <Cover uri={data.groupImage} style={styles.albumPicture} />
    <View style={styles.albumTexts}>
      <Text numberOfLines={1} style={looks.name}>
        {data.groupName}
      </Text>
      <Text style={looks.note}>{data.groupAuthor}</Text>
      <Text style={looks.note}>共{data.artTotal ?? 0}张作品</Text>
    </View>
    <Icon name="enter" size={PreDimens.p32} color={Colors.LightDark} />
  </PreTouchView>
);

const styles = StyleSheet.create({
  figure: { backgroundColor: Colors.GreyGold },
  withdrawn: { fontSize: PreDimens.p36, color: Colors.White },
  foldable: { paddingBottom: 0 },
  reading: { lineHeight: PreDimens.p48 },
  toggle: { alignItems: 'center', padding: PreDimens.p24 },
  album: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p24,
    padding: PreDimens.p28,
    backgroundColor: Colors.White,
  },
  albumPicture: {
    width: PreDimens.p140,
    height: PreDimens.p140,
    borderRadius: PreDimens.p12,
    overflow: 'hidden',
  },
  albumTexts: { flex: 1, gap: PreDimens.p8 },
});
