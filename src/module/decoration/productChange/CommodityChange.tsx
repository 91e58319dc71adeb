import { Colors, Message, NavigationBar, Toast } from 'dovra-design';
import { List } from 'dovra-design/core';
import { log, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { LoadView, useLoad } from '@/component/load';
import { loadingToast, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { ResImages } from '@/component/res';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { holdPayment } from '../pay/paymentHold';
import { BatchCard } from './components/BatchCard';
import { ChangeBar } from './components/ChangeBar';
import { OrderBlock } from './components/OrderBlock';
import { ProductChangeApi } from './ProductChangeApi';
import { ApplyStatus, type ProductChanges } from './ProductChangeBatch';

export interface CommodityChangeParams {
  /** Without it the service takes the customer's order with the newest waiting change. */
  orderNum?: Id;
  queryType?: number | string;
}

const logFailure = (error: unknown) => log('CommodityChange', error);

const AllDone = () => (
  <View style={styles.empty}>
    <Image source={ResImages.change_list_empty} resizeMode="contain" style={styles.emptyPicture} />
    <Text style={styles.emptyText}>你已处理所有商品变更信息</Text>
  </View>
);

/** The changes that staff propose to a signed order, for the customer to confirm. */
function CommodityChange(props: ScreenProps<CommodityChangeParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const scope = usePageScope();
  const orderNum = useRef(params.orderNum);
  const [unticked, setUnticked] = useState<Id[]>([]);
  const changes = useLoad<ProductChanges>(
    () => ProductChangeApi.queryProductChangeList(orderNum.current, Number(params.queryType) || 2),
    [],
    {
      isEmpty: ({ productChangeList }) => !productChangeList?.length,
      onError: logFailure,
      onSuccess(loaded) {
        orderNum.current = loaded.orderNum;
      },
    },
  );
  const back = useBack(props, { to: 'pop' });

  const toggle = (id: Id) =>
    setUnticked((ids) => (ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id]));

  const confirm = (batchIds: Id[]) => {
    const send = async () => {
      const status = ApplyStatus.confirmed;
      await ProductChangeApi.customerConfirm({ batchIds, orderNum: orderNum.current, status });
      Message.sendMessage(TypeCode.EMIT_REFRESH_HOME, {});
    };
    const once = `confirm changes ${batchIds}` as const;
    return holdPayment(orderNum.current, scope.write(send, { once, onBusy: loadingToast }));
  };

  const showEContractPage = (batchId: Id) =>
    scope.run(() => ProductChangeApi.previewChangeOrder(orderNum.current, batchId), {
      onBusy: loadingToast,
      onSuccess(file) {
        const pdfUrl = file?.fileUrl;
        if (pdfUrl) scope.leave(() => navigation.navigate('EContractPage', { hasMenu: false, pdfUrl }));
        else Toast.info('合同尚未生成，请稍后再试');
      },
    });

  return (
    <View style={PreStyles.container}>
      <NavigationBar title="商品变更" isLeftShow onLeftClick={back} />
      <LoadView {...changes} empty={<AllDone />}>
        {(data) => (
          <>
            <List
              data={data.productChangeList}
              keyExtractor={(_, index) => String(index)}
              ListHeaderComponent={<OrderBlock {...data} />}
              style={styles.list}
              renderRow={(batch) => (
                <BatchCard
                  batch={batch}
                  isCheck={!unticked.includes(batch.batchId)}
                  onToggle={() => toggle(batch.batchId)}
                  onContract={() => showEContractPage(batch.batchId)}
                />
              )}
            />
            <ChangeBar batches={data.productChangeList ?? []} unticked={unticked} onConfirm={confirm} />
          </>
        )}
      </LoadView>
    </View>
  );
}

const { p30, p32, p200, p300 } = PreDimens;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.LightGrey },
  empty: { alignItems: 'center', gap: p30, paddingTop: p200 },
  emptyPicture: { width: p300, height: p300 },
  emptyText: { fontSize: p32, fontWeight: 'bold', color: Colors.Dark },
});

export default Page({ name: '商品变更' })(CommodityChange);
