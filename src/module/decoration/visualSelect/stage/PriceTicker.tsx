import { nativeDriver } from '@kelvra/platform';
import { PreColors } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { amount } from '@/component/common/money/amount';

const height = 28;

function RollingDigit({ digit }: { digit: string }) {
  const [translateY] = useState(() => new Animated.Value(0));
  const shown = useRef(digit);
  useEffect(() => {
    if (shown.current === digit) return;
    translateY.setValue(digit > shown.current ? height : -height);
    shown.current = digit;
    const roll = Animated.timing(translateY, { toValue: 0, duration: 300, useNativeDriver: nativeDriver });
    roll.start();
    return roll.stop;
  }, [digit, translateY]);
  return (
    // Its height is what it rolls by.
    <Animated.Text maxFontSizeMultiplier={1} style={[styles.digit, { transform: [{ translateY }] }]}>
      {digit}
    </Animated.Text>
  );
}

/** A price whose digits roll when they change. */
export function PriceTicker({ price }: { price: number }) {
  const text = amount(price, { grouped: true });
  return (
    <View accessible role="img" aria-label={`方案总价${text}元`} style={styles.row}>
      {[...text].map((digit, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place
        <RollingDigit key={place} digit={digit} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height, flexDirection: 'row', overflow: 'hidden' },
  digit: { fontSize: 20, lineHeight: height, fontWeight: 'bold', color: PreColors.white },
});
