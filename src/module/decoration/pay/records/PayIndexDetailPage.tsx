import { NavigationBar } from 'dovra-design';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { LabelRow } from '@/component/form/LabelRow';
import { texts } from '@/component/form/looks';
import { useLoad } from '@/component/load';
import { PageLoading } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { ask, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { type PaymentRecordDetail, PayRecordService } from '../PayService';
import { recordFields } from './recordFields';
import { PAYMENT, REFUND, recordLook } from './recordLook';

export interface RecordDetailParams {
  /** The id of the record, not of its order. */
  orderId?: Id;
}

const titles: Record<number, string | undefined> = { [PAYMENT]: '交款明细', [REFUND]: '退款明细' };

function Detail({ record }: { record: PaymentRecordDetail }) {
  const groups = recordFields(record);
  const { icon, sum, status } = recordLook(record);
  if (!groups.length) return null;
  return (
    <ScrollView contentContainerStyle={styles.body}>
      <View style={styles.summary}>
        {icon ? <Image source={icon} style={styles.icon} /> : null}
        <Text style={texts.heading}>
          {record.payTypeStr}[{record.paymentTypeStr}]
        </Text>
        <Text style={styles.sum}>{sum}</Text>
        <Text style={texts.label}>{status}</Text>
      </View>
      {groups.map((fields) => (
        <View key={fields[0][0]} style={styles.group}>
          {fields.map(([label, value]) => (
            <LabelRow key={label} label={label} value={value} />
          ))}
        </View>
      ))}
      {String(record.transferDes) === '1' ? (
        <Text style={[texts.note, styles.notice]}>
          由于系统服务升级，您的已付金额已迁移至“Kelvra生活”小程序中，可使用当前账号登录小程序，在“我的-付款”中查看，您可正常享受现有服务。
        </Text>
      ) : null}
    </ScrollView>
  );
}

function PayIndexDetailPage(props: ScreenProps<RecordDetailParams>) {
  const { orderId: id } = paramsOf<RecordDetailParams>(props);
  const { data, retry } = useLoad(() => ask(PayRecordService.queryPaymentRecordDetailById, { id }), [id]);
  const back = useBack({ navigation: props.navigation }, { to: 'pop' });
  return (
    <View style={PreStyles.container}>
      <NavigationBar
        title={data ? (titles[data.transactionType ?? 0] ?? '返款明细') : ''}
        onLeftClick={back}
      />
      {data ? <Detail record={data} /> : <PageLoading refreshListener={retry} />}
    </View>
  );
}

const { PIXEL, p12, p16, p20, p30, p40, p64, p80 } = PreDimens;

const styles = StyleSheet.create({
  body: { paddingHorizontal: p30, paddingBottom: p20 },
  summary: { alignItems: 'center', gap: p12, paddingVertical: p40 },
  icon: { width: p80, height: p80, borderRadius: p40 },
  sum: { fontSize: p64, fontWeight: 'bold', color: PreColors.tvBlack },
  group: { paddingVertical: p16, borderTopWidth: PIXEL, borderColor: PreColors.line },
  notice: {
    padding: p20,
    borderWidth: PIXEL,
    borderColor: PreColors.line,
    backgroundColor: PreColors.Grey.grey_8,
  },
});

export default Page({ name: '交款明细' })(PayIndexDetailPage);
