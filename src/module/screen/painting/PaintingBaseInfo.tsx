/*
 * Draws the information under a painting's picture: the name with the collect control, the artist,
 * the tags with the push count and, for a painting on sale, the price with the buy button. It
 * keeps no state; the page passes in the collected and bought flags and gets presses back through
 * collection and goBuy. A missing or empty name, artist or tag text shows as '--', so its row
 * keeps its place.
 */
import { Colors } from 'dovra-design';
import { PreDimens, PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { looks, red } from '../components/looks';
import { WideButton } from '../components/WideButton';
import type { Painting } from '../records';
import { ScreenImages } from '../ScreenImages';

interface PaintingBaseInfoProps {
  data: Painting;
  coll?: boolean;
  sendCount?: number;
  /**
   * Ownership as the page works it out: an expired purchase arrives as false, which leaves the buy
   * button enabled.
   */
  buy: boolean;
  collection(): void;
  goBuy(): void;
}

export function PaintingBaseInfo({ data, coll, sendCount, buy, collection, goBuy }: PaintingBaseInfoProps) {
  // Both conditions must hold: with artType 1 and sellState 2 there is no price row even for an
  // owner, though pushOffer still lets an owner push the painting. The same flag underlines the
  // tags, to set them off from that row.
  const isForSale = data.artType === 1 && data.sellState === 1;
  return (
    <View style={styles.block}>
      <View style={looks.spread}>
        <Text style={[looks.name, styles.name]}>{data.artName || '--'}</Text>
        <PreTouchView onPress={collection} style={styles.collect}>
          <Image source={coll ? ScreenImages.star_solid : ScreenImages.star} style={styles.star} />
          <Text style={[looks.note, styles.collectText]}>{coll ? '已收藏' : '收藏'}</Text>
        </PreTouchView>
      </View>
      <Text style={looks.text}>{data.artist || '--'}</Text>
      <View style={[looks.spread, styles.tags, isForSale && looks.underlined]}>
        <Text style={[looks.note, looks.fill]}>{data.artTagView || '--'}</Text>
        <View style={looks.inline}>
          <Image source={ScreenImages.smile} style={styles.smile} />
          <Text style={looks.note}>{sendCount ?? 0} 人推送</Text>
        </View>
      </View>
      {isForSale ? (
        <View style={[looks.spread, styles.offer]}>
          <Text style={styles.currency}>
            ￥<Text style={styles.price}>{data.artPrice}</Text>
          </Text>
          <WideButton title={buy ? '已购' : '购买'} disabled={buy} onPress={goBuy} style={styles.buy} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: PreDimens.p28, paddingTop: PreDimens.p30, backgroundColor: Colors.White },
  name: { flex: 1, fontSize: PreDimens.p40 },
  collect: { width: PreDimens.p88, alignItems: 'center' },
  star: { width: PreDimens.p44, height: PreDimens.p44 },
  collectText: { fontSize: PreDimens.p20 },
  tags: { paddingTop: PreDimens.p14, paddingBottom: PreDimens.p30 },
  smile: { width: PreDimens.p28, height: PreDimens.p28 },
  offer: { height: PreDimens.p120 },
  currency: { fontSize: PreDimens.p28, color: red },
  price: { fontSize: PreDimens.p44, fontWeight: 'bold' },
  buy: { width: PreDimens.p170, height: PreDimens.p68 },
});
