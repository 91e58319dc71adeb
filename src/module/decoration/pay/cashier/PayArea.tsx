import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Link, MainButton } from '@/component/form/buttons';
import { texts } from '@/component/form/looks';
import { ResImages } from '@/component/res';
import type { Cashier } from './useCashier';

export const PayArea = ({ cashier }: { cashier: Cashier }) => (
  <View>
    {cashier.needsAgreement ? (
      <View style={styles.agreement}>
        <Press
          role="checkbox"
          aria-checked={cashier.isAgreed}
          onPress={cashier.toggleAgreement}
          style={styles.tick}
        >
          <Image
            source={cashier.isAgreed ? ResImages.rect_select : ResImages.rect_un_select}
            style={styles.box}
          />
          <Text style={texts.note}>同意签订</Text>
        </Press>
        <Link text={cashier.contractName} onPress={cashier.previewContract} style={styles.contract} />
      </View>
    ) : null}
    <MainButton
      isBar
      text={cashier.dues.isFullyPaid ? '您已交清全款，无需再次支付' : '支付'}
      disabled={!cashier.canPay}
      isPale={cashier.dues.isFullyPaid}
      guard={2000}
      onPress={cashier.pay}
    />
  </View>
);

const { PIXEL, p12, p30, p32, p80 } = PreDimens;

const styles = StyleSheet.create({
  agreement: { ...PreStyles.rowCenter, borderTopWidth: PIXEL, borderColor: PreColors.line },
  tick: { ...PreStyles.rowCenter, gap: p12, height: p80, paddingLeft: p30 },
  box: { width: p32, height: p32 },
  contract: { flexShrink: 1, paddingRight: p30 },
});
