import { StateFace } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/component/load';
import { PageLoading } from '@/component/page';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { listOf } from '@/services';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/goodsOrder/looks';
import { fetchLogistics, type TraceEntry, type Tracking, type Waybill } from './LogisticsService';
import { TimelineRow } from './TimelineRow';
import { TraceText } from './TraceText';
import { WaybillLines } from './WaybillLines';

export interface DeliveryDetailParams extends Waybill {
  orderId: Id;
}

function DeliveryDetailPage({ navigation }: ScreenProps<DeliveryDetailParams>) {
  const {
    orderId = '',
    logisticCompanyCode,
    logisticCompanyName,
    logisticNum,
  } = navigation.state.params ?? {};
  const { data: response, refresh } = useLoad(
    () => fetchLogistics({ logisticCompanyCode, logisticNum, orderId }),
    [orderId, logisticNum],
  );
  const back = useBack({ navigation });

  function body() {
    if (!response) return <PageLoading refreshListener={refresh} />;
    const tracking = response.code === 1 && response.obj;
    if (!tracking) {
      return (
        <StateFace
          picture={ResImages.icon_no_msg}
          hint="物流单查询异常，请点击屏幕刷新"
          onPress={refresh}
          isRetry
        />
      );
    }
    return (
      <ScrollView>
        <View style={looks.block}>
          <WaybillLines
            state={isWaiting(tracking) ? '待揽件' : tracking.stateDesc}
            lines={[`物流公司：${logisticCompanyName ?? ''}`, `物流单号：${logisticNum ?? ''}`]}
          />
        </View>
        <View style={[looks.block, styles.trace]}>
          <Trace {...tracking} />
        </View>
      </ScrollView>
    );
  }

  return (
    <View style={looks.page}>
      <Title title="物流详情" onLeftClick={back} />
      {body()}
    </View>
  );
}

const isWaiting = ({ result }: Tracking) => result === 0 || result === false;

function Trace(tracking: Tracking) {
  const entries = listOf(tracking.data);
  if (isWaiting(tracking) || !entries.length) {
    const notice = isWaiting(tracking) ? tracking.message : '物流单查询暂无结果，请等待物流公司更新物流信息';
    return <Text style={[looks.text, styles.notice]}>{notice}</Text>;
  }
  const row = ({ context, time }: TraceEntry, index: number) => {
    const isNewest = index === 0;
    return (
      <TimelineRow
        key={index}
        icon={isNewest ? ResImages.icon_dingwei : ResImages.icon_dian}
        iconSize={isNewest ? PreDimens.p36 : PreDimens.p18}
        line={(isNewest || index < entries.length - 1) && <Dashes count={isNewest ? 8 : 10} />}
      >
        <TraceText text={context} isNewest={isNewest} />
        <Text style={looks.note}>{time}</Text>
      </TimelineRow>
    );
  };
  return entries.map(row);
}

const Dashes = ({ count }: { count: number }) => (
  <View style={styles.dashes}>
    {[...Array(count).keys()].map((dash) => (
      <View key={dash} style={styles.dash} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  trace: { marginTop: PreDimens.p20, paddingTop: PreDimens.p40 },
  notice: { paddingBottom: PreDimens.p40 },
  dashes: { flex: 1, gap: 2 },
  dash: { flex: 1, width: 1, backgroundColor: PreColors.Grey.grey_11 },
});

export default Page({ name: '物流详情' })(DeliveryDetailPage);
