import { nativeDriver } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { DecorateImages } from '../../res/DecorateImages';
import { SkuPicture } from '../components/ChoiceRow';
import { skuStyles } from '../components/skuStyles';

export const ListHeading = ({ title }: { title: string }) => (
  <Text role="heading" style={[skuStyles.heading, styles.heading]}>
    {title}
  </Text>
);

export function RecommendationHeading() {
  const [showTips, setShowTips] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { duration: 200, easing: Easing.linear, useNativeDriver: nativeDriver };
    Animated.timing(opacity, { ...timing, toValue: Number(showTips) }).start();
  }, [opacity, showTips]);
  return (
    <View style={skuStyles.row}>
      <ListHeading title="设计师推荐" />
      <Press aria-label="推荐说明" onPress={() => setShowTips(!showTips)} style={styles.tipsArea}>
        <Image source={DecorateImages.icon_tips} style={styles.tipsIcon} />
      </Press>
      <Animated.Image source={DecorateImages.tips_context} style={[styles.tips, { opacity }]} />
    </View>
  );
}

export const MoreRow = ({ picture, onPress }: { picture?: string; onPress(): void }) => (
  <DebouncedTouchable aria-label="查看全部" onPress={onPress} style={[skuStyles.row, styles.more]}>
    <SkuPicture uri={picture} defaultImage={DecorateImages.default_img} style={styles.picture} />
    <Text style={[skuStyles.name, skuStyles.fill]}>查看全部</Text>
    <Image source={DecorateImages.arrow_right_grey} style={skuStyles.arrow} />
  </DebouncedTouchable>
);

const { p8, p12, p24, p30, p32, p64, p160, p440 } = PreDimens;

const styles = StyleSheet.create({
  heading: { marginLeft: p30, marginVertical: p24 },
  tipsArea: { padding: p12 },
  tipsIcon: { width: p32, height: p32 },
  tips: { width: p440, height: p64 },
  more: { marginHorizontal: p30 },
  picture: { width: p160, height: p160, marginRight: p24, borderRadius: p8 },
});
