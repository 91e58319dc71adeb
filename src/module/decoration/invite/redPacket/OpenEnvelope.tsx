import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { type ReactNode, useMemo } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { InviteImages } from '../InviteImages';
import type { EnvelopeMotion } from './EnvelopeMotion';
import { Backdrop } from './envelopeParts';

interface OpenEnvelopeProps {
  amount: number;
  motion: EnvelopeMotion;
  /** What stands on the envelope's lower half. */
  children: ReactNode;
}

const SHOWN_TOP = PreDimens.p420;
const depth = PreDimens.p1040 - SHOWN_TOP;

function animatedStyles({ fadeInTop, bigger, transform }: EnvelopeMotion) {
  const between = (value: Animated.Value, outputRange: number[] | string[]) =>
    value.interpolate({ inputRange: [0, 1], outputRange });
  return {
    card: { transform: [{ translateY: between(fadeInTop, [0, depth]) }] },
    coin: {
      transform: [
        { translateY: between(bigger, [depth, 0]) },
        { scale: bigger },
        { rotateY: between(transform, ['0deg', '730deg']) },
      ],
    },
  };
}

export function OpenEnvelope({ amount, motion, children }: OpenEnvelopeProps) {
  const animated = useMemo(() => animatedStyles(motion), [motion]);
  return (
    <View style={styles.stage}>
      <View style={[styles.half, styles.upper]}>
        <Backdrop name="hb_up_slices" />
      </View>
      <Animated.View style={[styles.card, animated.card]}>
        <Backdrop name="price_card_slices" />
        <View style={styles.price}>
          <Text style={styles.amount}>{amount}</Text>
          <Image aria-label="元" source={InviteImages.yuan} style={styles.yuan} />
        </View>
      </Animated.View>
      <Animated.Image source={InviteImages.Bitmap} style={[styles.coin, animated.coin]} />
      <View style={[styles.half, styles.lower]}>
        <Picture source={InviteImages.hb_down_slices} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        {children}
      </View>
      <View style={styles.flowers}>
        <Backdrop name="and_flower" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { position: 'absolute', inset: 0, overflow: 'hidden' },
  half: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  upper: { top: PreDimens.p500 },
  lower: { top: PreDimens.p640, alignItems: 'center', gap: PreDimens.p40, paddingTop: PreDimens.p200 },
  card: {
    position: 'absolute',
    top: SHOWN_TOP,
    right: PreDimens.p80,
    left: PreDimens.p80,
    height: PreDimens.p520,
  },
  price: { ...PreStyles.centerRow, marginTop: PreDimens.p70 },
  amount: {
    fontSize: PreDimens.p130,
    lineHeight: PreDimens.p170,
    fontWeight: 'bold',
    color: PreColors.Red.red_1,
  },
  yuan: { width: PreDimens.p56, height: PreDimens.p56, marginTop: PreDimens.p56, marginLeft: PreDimens.p10 },
  coin: {
    position: 'absolute',
    top: SHOWN_TOP,
    alignSelf: 'center',
    width: PreDimens.p200,
    height: PreDimens.p200,
  },
  flowers: {
    position: 'absolute',
    top: 160,
    right: 0,
    left: 0,
    height: PreDimens.p400,
    pointerEvents: 'none',
  },
});
