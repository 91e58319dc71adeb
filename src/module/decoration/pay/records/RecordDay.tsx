import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { hairline, texts } from '@/component/form/looks';
import type { PaymentDay, PaymentRecord } from '@/services/payment/Payment';
import { recordLook } from './recordLook';

export const RecordDay = ({ day, onOpen }: { day: PaymentDay; onOpen(record: PaymentRecord): void }) => (
  <View>
    <Text style={[texts.note, styles.day]}>{day.payTimeGroup}</Text>
    {day.recordList?.map((record) => {
      const { icon, sum, status, color } = recordLook(record);
      return (
        <Press key={record.id} onPress={() => onOpen(record)} style={styles.row}>
          {icon ? <Image source={icon} style={styles.icon} /> : <View style={styles.icon} />}
          <View style={styles.what}>
            <Text numberOfLines={1} style={texts.body}>
              <Text style={texts.bold}>{record.payTypeStr}</Text> [{record.paymentTypeStr}]
            </Text>
            <Text style={texts.note}>{record.createTimeStr}</Text>
          </View>
          <View style={styles.howMuch}>
            <Text style={[texts.heading, { color }]}>{sum}</Text>
            <Text style={[texts.note, { color }]}>{status}</Text>
          </View>
        </Press>
      );
    })}
  </View>
);

const { p14, p20, p26, p30, p36, p72 } = PreDimens;

const styles = StyleSheet.create({
  day: { paddingHorizontal: p30, paddingVertical: p14, backgroundColor: PreColors.gray_five },
  row: { ...PreStyles.rowCenter, ...hairline, gap: p20, paddingHorizontal: p30, paddingVertical: p26 },
  icon: { width: p72, height: p72, borderRadius: p36 },
  what: { flex: 1 },
  howMuch: { alignItems: 'flex-end' },
});
