/*
 * Lays out the foot of a solution page: a price with an optional label on the left, and the
 * buttons that the caller passes as children on the right. The left block takes taps only when
 * `onPress` is given. SolutionDetailPage combines the bar with `BarButton` when a design is being
 * chosen.
 */
import { bottomInset } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { DebouncedTouchable } from '@/component/press';
import { bottomBarHeight } from './bottomBarHeight';

interface PriceBarProps {
  /** Not shown until it is known. */
  price?: number;
  /** The grey line under the price, and the arrow after it. */
  label?: string;
  /**
   * Drawn only together with a label.
   */
  arrow?: number;
  onPress?(): void;
  /** The buttons on the right. */
  children?: ReactNode;
}

/** The foot of a solution page. */
export const PriceBar = ({ price, label, arrow, onPress, children }: PriceBarProps) => (
  <View style={styles.bar}>
    <Press onPress={onPress} disabled={!onPress} style={styles.block}>
      {price !== undefined && (
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.price, String(price).length > 7 && styles.long]}
        >
          {amount(price, { grouped: true })}
          <Text style={styles.unit}>元</Text>
        </Text>
      )}
      {!!label && (
        <View style={PreStyles.rowCenter}>
          <Text style={PreStyles.tvSmallGrayLight}>{label}</Text>
          {arrow ? <Image source={arrow} style={styles.arrow} /> : null}
        </View>
      )}
    </Press>
    {children}
  </View>
);

interface BarButtonProps {
  text: string;
  onPress(): void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's `style` comes last, so it can override the size and even the pale colour of a
 * disabled button.
 */
export const BarButton = ({ text, onPress, disabled, style }: BarButtonProps) => (
  <DebouncedTouchable
    onPress={onPress}
    disabled={disabled}
    style={[PreStyles.center, styles.button, disabled && styles.pale, style]}
  >
    <Text style={styles.buttonText}>{text}</Text>
  </DebouncedTouchable>
);

/**
 * The height from `bottomBarHeight` already contains the bottom inset, and the same inset is the
 * padding here; changing just one of them would squeeze or stretch the space left for the price
 * and buttons. `long` applies when the ungrouped number has more than 7 characters: 1234567 has 7
 * and keeps the large size, while 123456.5 has 8, counting the point, and gets the smaller one.
 */
const styles = StyleSheet.create({
  bar: {
    height: bottomBarHeight(),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: PreDimens.p24,
    paddingBottom: bottomInset(),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: PreColors.Grey.grey_18,
    backgroundColor: PreColors.white,
  },
  block: { flex: 1, paddingLeft: PreDimens.p24, paddingRight: PreDimens.p12 },
  price: {
    fontSize: PreDimens.p40,
    lineHeight: PreDimens.p52,
    fontWeight: 'bold',
    color: PreColors.Orange.orange_2,
  },
  long: { fontSize: PreDimens.p34 },
  unit: { fontSize: PreDimens.p28, fontWeight: 'normal', color: '#404040' },
  arrow: { width: PreDimens.p24, height: PreDimens.p24, marginLeft: PreDimens.p4 },
  button: {
    width: PreDimens.p280,
    height: PreDimens.p84,
    borderRadius: PreDimens.p42,
    backgroundColor: PreColors.Orange.orange_2,
  },
  pale: { backgroundColor: '#FFE7BA' },
  buttonText: { fontSize: PreDimens.p30, color: PreColors.white },
});
