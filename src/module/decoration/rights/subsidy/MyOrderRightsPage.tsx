import { Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { useOnReturn, usePageScope } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import { paramsOf } from '@/component/page/paramsOf';
import { useRecovery } from '@/component/page/useRecovery';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { useStore, useVisitStore } from '../../store';
import { layout, Remote, text } from '../components/look';
import { rightsTitle } from './NewRightsImages';
import { BROWN, DarkBarPage, leaveRule, type OrderRightsParams } from './parts';
import { RightsCardSheet } from './RightsCardSheet';
import './rightsModels';
import { SubsidyCard } from './SubsidyCard';

function MyOrderRightsPage(props: ScreenProps<OrderRightsParams>) {
  const { navigation } = props;
  const scope = usePageScope();
  const { orderRightsModel } = useVisitStore().dispatch;
  const params = paramsOf(props);
  const orderNum = params.orderId || 0;
  const { orderRights, pageIndicator, moneyHideStatus } = useStore((state) => state.orderRightsModel);
  const [instructionsIndex, setInstructionsIndex] = useState<number>();
  useBack(props, leaveRule(params.localFrom));
  // Before the first paint, which would show the order that was opened last.
  useLayoutEffect(() => void orderRightsModel.queryMineRights({ orderNum }), [orderRightsModel, orderNum]);
  const renewal = useMemo(
    () => pagePart(() => orderRightsModel.refresh({ orderNum })),
    [orderRightsModel, orderNum],
  );
  useOnReturn(navigation, renewal.load);
  // The cashier may lie in another root, whose end is no return.
  useEffect(() => scope.keepFresh(renewal.load, renewal.failure), [scope, renewal]);
  useRecovery(retry, () => (pageIndicator.status?.endsWith('_error') ? pageIndicator : undefined));

  // Each request flips the service's flag, so after a lost response only a reload can tell how it stands.
  const taps = useRef(0);
  const mask = () =>
    scope.write(() => orderRightsModel.updateMoneyHideStatus({ orderNum }), {
      once: false,
      key: taps.current++,
      onError: () => orderRightsModel.readMoneyHideStatus({ orderNum }),
    });

  function retry() {
    orderRightsModel.cleanData();
    void orderRightsModel.queryMineRights({ orderNum });
  }

  const fromHere = { orderId: orderNum, localFrom: 'MyOrderRightsPage' };
  const { jiBenQuanYi, decorationSubsidyNormalFront, decorationSubsidyRefundFront, totalAmount } =
    orderRights;
  const items = (jiBenQuanYi?.classifyDetailList ?? []).map((item) =>
    item && item !== 'None' ? item : undefined,
  );
  return (
    <DarkBarPage
      title="我的订单权益"
      right="权益说明"
      indicator={pageIndicator}
      onIndicatorPress={retry}
      onTitleLeftClick={() => leavePage(navigation, { to: 'pop' })}
      onRight={() => navigation.navigate('RightsPublicityPage', fromHere)}
    >
      <ScrollView style={layout.page}>
        <SubsidyCard
          rights={orderRights}
          isMasked={moneyHideStatus}
          onMask={mask}
          onRecords={() =>
            navigation.navigate('SubsidiesSubsidiaryPage', {
              decorationSubsidyNormalFront,
              decorationSubsidyRefundFront,
              totalAmount,
            })
          }
          onPay={() => navigation.navigate('OptPayOrderPage', fromHere)}
        />
        <View style={styles.plate}>
          <Image source={rightsTitle} style={layout.backdrop} />
          <Text style={[text.bold, styles.plateText]}>{jiBenQuanYi?.cassificationName}</Text>
        </View>
        <View style={layout.grid}>
          {items.map((item, index) => (
            <View key={item?.itemId ?? `empty${index}`} style={styles.cell}>
              {item && (
                <Press style={styles.right} onPress={() => setInstructionsIndex(index)}>
                  <Remote uri={item.url} resizeMode="contain" style={styles.picture} />
                  <Text numberOfLines={1} style={text.plain}>
                    {item.itemName}
                  </Text>
                </Press>
              )}
            </View>
          ))}
        </View>
      </ScrollView>
      <RightsCardSheet
        items={items}
        index={instructionsIndex}
        onClose={() => setInstructionsIndex(undefined)}
      />
    </DarkBarPage>
  );
}

export default Page({ name: '我的订单权益', id: '_1000005' })(MyOrderRightsPage);

const styles = StyleSheet.create({
  plate: {
    width: PreDimens.p560,
    height: PreDimens.p80,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: PreDimens.p40,
  },
  plateText: { fontSize: PreDimens.p34, color: BROWN },
  cell: { width: '33.33%', height: PreDimens.p210 },
  right: { alignItems: 'center', gap: PreDimens.p16 },
  picture: { width: PreDimens.p104, height: PreDimens.p104 },
});
