/*
 * Draws one package of a quote as a picture with the likes in the top corner and the name and
 * price along the bottom. The whole card is one button, and what a press does is left to the
 * caller.
 */
import { Colors, Dimens } from 'dovra-design';
import { PreImage } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { amount } from '@/component/common/money/amount';
import { DebouncedTouchable } from '@/component/press';
import type { QuotePackage } from '../QuoteApi';
import * as QuoteImages from '../QuoteImages';

/**
 * The picture comes first so that the likes and the foot are drawn over it. Missing likes show as
 * 0. Only type 1 is labelled as soft furnishing; any other type, or none, is labelled as hard and
 * soft together.
 */
export const PackageCard = ({ item, onPress }: { item: QuotePackage; onPress(): void }) => (
  <DebouncedTouchable onPress={onPress} style={styles.card}>
    <PreImage uri={item.headImgUrl} style={styles.picture} />
    <View style={styles.likes}>
      <Image source={QuoteImages.give_like} style={styles.like} />
      <Text style={styles.small}>{item.praiseNum ?? 0}</Text>
    </View>
    <GradientView color={['rgba(0,0,0,0)', 'rgba(0,0,0,0.65)']} style={styles.foot}>
      <Text numberOfLines={2} style={[styles.bold, styles.name]}>
        {item.styleName}-{item.dnaName}
      </Text>
      <View style={styles.estimate}>
        <Text style={styles.bold}>¥ {amount(item.dnaExpectPrice, { grouped: true })}</Text>
        <Text style={styles.small}>{item.dnaType === 1 ? '软装' : '硬装+软装'}预估价</Text>
      </View>
    </GradientView>
  </DebouncedTouchable>
);

/**
 * The picture is positioned absolutely and takes no room, so flex-end sets the foot on the card's
 * lower edge. The foot's gradient darkens downwards to keep white text readable on bright
 * pictures. The name takes the width that the price leaves and is cut after two lines.
 */
const styles = StyleSheet.create({
  card: { height: Dimens.p400, justifyContent: 'flex-end', borderRadius: Dimens.p20, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  likes: {
    position: 'absolute',
    top: Dimens.p20,
    right: Dimens.p20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Dimens.p8,
    height: Dimens.p44,
    paddingHorizontal: Dimens.p16,
    borderRadius: Dimens.p22,
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  like: { width: Dimens.p26, height: Dimens.p26 },
  foot: { flexDirection: 'row', alignItems: 'flex-end', padding: Dimens.p24, paddingTop: Dimens.p60 },
  name: { flex: 1, marginRight: Dimens.p20 },
  estimate: { alignItems: 'flex-end' },
  bold: { fontSize: Dimens.p32, fontWeight: 'bold', color: Colors.White },
  small: { fontSize: Dimens.p22, color: Colors.White },
});
