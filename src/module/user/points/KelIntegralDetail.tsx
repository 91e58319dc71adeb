import { Dimens, FlatList, PageContainer } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { flatListProps } from '@/component/list/listProps';
import { usePagedList } from '@/component/list/usePagedList';
import { useBack } from '@/component/useBack';
import { ask, listOf, orNone, UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { Page } from '@/services/tracking';
import { look } from '../look';
import { PointsApi, type PointsRecord } from './PointsApi';
import { keljifen_bg, mall_button_bg, money } from './PointsImages';
import { Balance, PointsBar } from './parts';

const RecordRow = ({ remark, createTimeStr, direction, amount }: PointsRecord) => (
  <View style={[look.row, look.underlined, styles.row]}>
    <View style={look.fill}>
      <Text style={[look.title, styles.remark]}>{remark}</Text>
      <Text style={look.note}>{createTimeStr}</Text>
    </View>
    <Text
      style={[look.title, { color: direction === 0 ? '#EE7100' : '#333333' }]}
    >{`${direction === 0 ? '-' : '+'}${amount ?? 0}`}</Text>
    <Image source={money} style={styles.coin} />
  </View>
);

function KelIntegralDetail(props: ScreenProps) {
  const [amount, setAmount] = useState<number>();
  const back = useBack(props, { to: 'pop' });
  const records = usePagedList(
    async (pageNo) => {
      const { kvbAccountVo, kvbRecordPage } = await orNone(
        ask(PointsApi.myKvb, { pageNo, pageSize: 10 }),
        {},
      );
      setAmount(kvbAccountVo?.amount ?? 0);
      return { rows: listOf(kvbRecordPage?.list), totalPage: kvbRecordPage?.totalPage };
    },
    [],
    { endsBy: 'totalPage' },
  );
  const hasAnswer = records.status === 'success' || records.status === 'no_data';
  const failure = records.status === 'loading' ? 'loading' : 'business_error';
  return (
    <View style={look.palePage}>
      {hasAnswer && <Image source={keljifen_bg} style={styles.background} />}
      <PointsBar navigation={props.navigation} style={styles.clear} onBack={back} />
      <PageContainer
        indicator={hasAnswer ? 'success' : failure}
        style={styles.clear}
        onIndicatorPress={records.retry}
      >
        <Balance
          amount={amount}
          button={{ label: '积分商城', picture: mall_button_bg }}
          onPress={() => UrlDispatcher.push(routeLink('home', 'Mall'))}
        />
        <FlatList
          {...flatListProps(records)}
          renderRow={(record) => <RecordRow {...record} />}
          ListEmptyComponent={<Text style={[look.note, styles.empty]}>暂无记录</Text>}
        />
      </PageContainer>
    </View>
  );
}

export default Page({ name: '我的Kel积分' })(KelIntegralDetail);

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: Dimens.fill_width, height: Dimens.p460 },
  clear: { backgroundColor: 'transparent' },
  row: {
    height: Dimens.p120,
    gap: Dimens.p10,
    marginHorizontal: Dimens.p24,
    paddingHorizontal: Dimens.p26,
    backgroundColor: 'white',
  },
  remark: { fontSize: Dimens.p28 },
  coin: { width: Dimens.p32, height: Dimens.p32 },
  empty: { marginTop: Dimens.p200, textAlign: 'center' },
});
