import { PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { KVListView } from '@/component/list/KVListView';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { ItemSoftOrderComponent, type SoftOrderRecord } from '@/component/row/ItemSoftOrderComponent';
import { Title } from '@/component/title';
import { Page } from '@/services/tracking';
import { orderIdOf, type WholeOrderParams } from '../orderParams';
import { ProgramOrderAction } from '../ProgramOrderAction';

export const ListType = { SOFT_ORDER_LIST: 'soft_order_list', ADD_PROJECT: 'add_project' } as const;

export interface SoftOrderListParams extends Pick<WholeOrderParams, 'orderId' | 'data' | 'fromNative'> {
  title?: string;
  /** Shown instead of the order's own lines. */
  dataList?: SoftOrderRecord[];
  listType?: (typeof ListType)[keyof typeof ListType];
}

function SoftOrderListPage(props: ScreenProps<SoftOrderListParams>) {
  const [params] = useState(() => paramsOf(props));
  const order = useLoad(() => ProgramOrderAction.queryValetOrderDetailById(orderIdOf(params)));
  const ownLines = order.data && (order.data.softDeliveryInfo?.valetSoftProductInfoList ?? []);
  const back = () => leavePage(props.navigation, { to: params.fromNative ? 'host' : 'pop' });
  return (
    <View style={PreStyles.container}>
      <Title title={params.title || '软装清单'} onLeftClick={back} />
      <LoadView
        {...order}
        status={params.dataList ? 'success' : order.status}
        data={params.dataList ?? ownLines}
      >
        {(lines) => (
          <KVListView
            dataSource={lines}
            isHideRefresh
            renderRow={(line: SoftOrderRecord) => <ItemSoftOrderComponent rowData={line} />}
            renderFooter={() => <View style={PreStyles.bottomPadding} />}
          />
        )}
      </LoadView>
    </View>
  );
}

export default Page({ name: '项目方案详情列表' })(SoftOrderListPage);
