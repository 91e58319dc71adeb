/*
 * Turns a fixed table of payment methods into rows of icon, name and limit lines, with a divider
 * before each row but the first. The result is an array of keyed fragments without a wrapper, so
 * the parent decides the layout around them.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Fragment } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '../res';

/**
 * Used by all three entries. A detail line is also its React key, so the lines within one entry
 * must differ.
 */
const ofCard = '绑定不同的银行卡限额不同';

/**
 * The order here is the order on screen, and names serve as keys, so they must be unique. Where
 * isBank is left out, the row gets neither a press handler nor an arrow.
 */
const channels = [
  {
    name: '支付宝支付',
    icon: ResImages.icon_alipay,
    details: ['余额：无限额', '银行：单笔5000-20000', ofCard],
  },
  {
    name: '微信支付',
    icon: ResImages.icon_wechat,
    details: ['余额：无限额', '银行：单笔5000-15000', ofCard],
  },
  { name: '各个银行卡', icon: ResImages.icon_bank_card, details: [ofCard], isBank: true },
];

/** The limit of each payment method. The bank card row is pressable. */
export const PaymentLimits = ({ onBankPress }: { onBankPress?: () => void }) =>
  channels.map(({ name, icon, details, isBank }, index) => (
    <Fragment key={name}>
      {index ? <View style={[PreStyles.line, styles.line]} /> : null}
      <Press onPress={isBank ? onBankPress : undefined} pressedStyle={styles.pressed} style={styles.row}>
        <Image source={icon} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          {details.map((detail) => (
            <Text key={detail} style={styles.detail}>
              {detail}
            </Text>
          ))}
        </View>
        {isBank ? <Image source={ResImages.icon_right} style={styles.arrow} /> : null}
      </Press>
    </Fragment>
  ));

/**
 * The texts take the width left over, which pushes the arrow to the right edge of its row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p18,
  },
  pressed: { opacity: 0.8 },
  line: { marginLeft: PreDimens.p114 },
  icon: { width: 30, height: 30 },
  texts: { flex: 1, marginLeft: PreDimens.p24 },
  name: { ...PreStyles.tvH2, lineHeight: PreDimens.p42, color: PreColors.tvBlack },
  detail: { ...PreStyles.tvSmallGrayLight, lineHeight: PreDimens.p32 },
  arrow: { width: PreDimens.p32, height: PreDimens.p32 },
});
