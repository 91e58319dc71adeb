import { Picture, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { layout } from '../components/look';
import * as NewRightsImages from './NewRightsImages';
import { BROWN } from './parts';
import type { OrderRights } from './SubsidyApi';
import { payReminder, subsidyNote } from './subsidyTexts';

const MASK = '********';

interface SubsidyCardProps {
  rights: OrderRights;
  isMasked: boolean;
  onMask(): void;
  onRecords(): void;
  onPay(): void;
}

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View>
    <Text style={styles.small}>{label}</Text>
    <Text style={styles.text}>{value}</Text>
  </View>
);

export function SubsidyCard({ rights, isMasked, onMask, onRecords, onPay }: SubsidyCardProps) {
  const [note, reminder] = [subsidyNote(rights), payReminder(rights)];
  const uri = rights.mineDecorationSubsidyBgImg;
  return (
    <View style={[styles.card, { height: reminder ? PreDimens.p400 : PreDimens.p350 }]}>
      {!!uri && <Picture fallback={null} source={{ uri }} resizeMode="stretch" style={layout.backdrop} />}
      <View style={styles.content}>
        <View style={layout.row}>
          <Text style={styles.text}>装修补贴</Text>
          <Press aria-label={isMasked ? '显示金额' : '隐藏金额'} hitSlop={10} onPress={onMask}>
            <Image
              source={isMasked ? NewRightsImages.moneyUnHide : NewRightsImages.moneyHide}
              style={styles.eye}
            />
          </Press>
        </View>
        <View style={[layout.spread, styles.amountLine]}>
          {note || isMasked ? (
            <Text style={styles.note}>{note ?? MASK}</Text>
          ) : (
            <Text style={styles.text}>
              <Text style={styles.amount}>{rights.totalAmount ?? 0}</Text>
              {' 元'}
            </Text>
          )}
          {!note && (
            <Press style={styles.button} onPress={onRecords}>
              <Text style={styles.small}>补贴明细</Text>
            </Press>
          )}
        </View>
        <View style={layout.row}>
          <Fact label="订单已支付" value={isMasked ? MASK : `${rights.confirmReapAmount ?? 0} 元`} />
          <View style={styles.divider} />
          <Fact label="订单编号" value={rights.orderNum} />
        </View>
        {reminder && (
          <View style={layout.spread}>
            <Text style={[styles.small, styles.reminder]}>{reminder}</Text>
            <Press hitSlop={12} style={layout.row} onPress={onPay}>
              <Text style={[styles.small, styles.strong]}>去支付</Text>
              <Image source={NewRightsImages.arrowRight} style={styles.arrow} />
            </Press>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: '#F7F1E5' },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    marginHorizontal: PreDimens.p68,
    marginTop: PreDimens.p50,
    marginBottom: PreDimens.p32,
  },
  text: { fontSize: PreDimens.p28, color: BROWN },
  small: { fontSize: PreDimens.p24, color: BROWN },
  strong: { fontWeight: 'bold' },
  reminder: { flexShrink: 1 },
  eye: { width: PreDimens.p40, height: PreDimens.p40, marginLeft: PreDimens.p16 },
  amountLine: { height: PreDimens.p96 },
  note: { fontSize: PreDimens.p44, fontWeight: 'bold', color: BROWN },
  amount: { fontSize: PreDimens.p68, fontWeight: 'bold' },
  button: {
    paddingHorizontal: PreDimens.p24,
    paddingVertical: PreDimens.p8,
    borderWidth: 1,
    borderRadius: PreDimens.p30,
    borderColor: BROWN,
  },
  divider: {
    width: 1,
    height: PreDimens.p48,
    marginHorizontal: PreDimens.p48,
    opacity: 0.25,
    backgroundColor: BROWN,
  },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
});
