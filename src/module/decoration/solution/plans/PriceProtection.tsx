import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Fragment, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { splitTime, twoDigits } from '@/component/time/splitTime';
import { useCountdown } from '@/component/time/useCountdown';
import { HomeDesignImages as Images } from '../../res/HomeDesignImages';
import { priceProtectionTexts } from '../priceProtectionTexts';

const digits = [
  Images.timing0,
  Images.timing1,
  Images.timing2,
  Images.timing3,
  Images.timing4,
  Images.timing5,
  Images.timing6,
  Images.timing7,
  Images.timing8,
  Images.timing9,
];

const TimingNum = ({ value }: { value: string }) => (
  <View role="img" aria-label={value} style={styles.number}>
    {[...value].map((digit, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a digit's place is its identity
      <Image key={index} source={digits[Number(digit)]} style={styles.digit} />
    ))}
  </View>
);

/** How long the price of the signed plan still holds. */
export function PriceProtection({ endsAt }: { endsAt: number }) {
  const left = useCountdown(endsAt);
  const [showTimingHintBubble, setShowBubble] = useState(false);
  if (!left) return null;
  const { days, hours, minutes, seconds } = splitTime(left);
  const parts = days
    ? { 天: String(days) }
    : { 小时: twoDigits(hours), 分: twoDigits(minutes), 秒: twoDigits(seconds) };
  return (
    <View>
      <Image source={Images.timing_arrow} resizeMode="contain" style={styles.arrow} />
      <View style={[PreStyles.rowCenter, styles.row]}>
        <Text style={styles.text}>保价期</Text>
        <Press
          aria-label="保价期说明"
          onPress={() => setShowBubble(!showTimingHintBubble)}
          style={styles.explain}
        >
          <Image source={Images.timing_explain} style={styles.icon} />
          {showTimingHintBubble && (
            <Image source={Images.timing_hint_bubble_arrow} style={styles.bubbleArrow} />
          )}
        </Press>
        <Text style={[styles.text, styles.left]}>{days ? '还剩' : '仅剩'}</Text>
        {Object.entries(parts).map(([unit, value]) => (
          <Fragment key={unit}>
            <TimingNum value={value} />
            <Text style={styles.text}>{unit}</Text>
          </Fragment>
        ))}
      </View>
      {showTimingHintBubble && (
        <View style={styles.bubble}>
          {priceProtectionTexts.map((text) => (
            <Text key={text} style={styles.paragraph}>
              {text}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  arrow: { width: PreDimens.p24, height: PreDimens.p12, marginLeft: PreDimens.p40, marginTop: PreDimens.p8 },
  row: {
    paddingHorizontal: PreDimens.p24,
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.Orange.orange_12,
  },
  text: { fontSize: PreDimens.p26, color: PreColors.tvBlack4 },
  left: { flex: 1, textAlign: 'right' },
  explain: { alignItems: 'center', paddingVertical: PreDimens.p22, paddingHorizontal: PreDimens.p12 },
  icon: { width: PreDimens.p28, height: PreDimens.p28 },
  number: { flexDirection: 'row', gap: PreDimens.p4, marginHorizontal: PreDimens.p8 },
  digit: { width: PreDimens.p24, height: PreDimens.p36 },
  bubbleArrow: {
    position: 'absolute',
    bottom: 0,
    width: PreDimens.p24,
    height: PreDimens.p12,
    transform: [{ rotate: '180deg' }],
  },
  bubble: {
    gap: PreDimens.p12,
    padding: PreDimens.p24,
    borderRadius: PreDimens.p8,
    backgroundColor: '#494645',
  },
  paragraph: { fontSize: PreDimens.p24, lineHeight: PreDimens.p36, color: PreColors.white },
});
