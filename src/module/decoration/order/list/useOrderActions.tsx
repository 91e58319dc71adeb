import { type Navigation, PreRouterUtils, withQuery } from 'pre_box';
import { useState } from 'react';
import { OrderService } from '@/component/common/constants/OrderService';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { TipDialog } from '@/component/dialog/TipDialog';
import { refreshPages, usePageScope } from '@/component/page';
import { FunNativeUtils } from '@/services';
import { servers } from '@/services/address/servers';
import { ChatEntry } from '@/services/chat';
import { RightsAction } from '../../rights/RightsAction';
import { openReviews } from '../review/openReviews';
import { SKU_PAY_KIND } from '../skuOrder/SkuOrderApi';
import { useSkuCancel } from '../skuOrder/useSkuCancel';
import { WholeOrderActionService } from '../WholeOrderActionService';
import { VALET_SOURCE } from '../whole/withOrderRoute';
import type { OrderRow } from './OrderListService';

export type OrderActions = ReturnType<typeof useOrderActions>['actions'];

const onPaid = () => void refreshPages();

function openWebOrder({ orderId }: OrderRow): void {
  FunNativeUtils.fetchToken((accessToken) =>
    FunNativeUtils.redirectWebPage(
      withQuery(`${servers.hostweb}/hard/orderDetail`, { tab: 1, orderId, accessToken }),
    ),
  );
}

/** What the cards of the order list do when pressed, and the dialogs that belong to it. */
export function useOrderActions(navigation: Navigation<object>) {
  const scope = usePageScope();
  const page = { props: { navigation }, scope };
  const skuCancel = useSkuCancel();
  const [deleted, setDeleted] = useState<OrderRow>();
  const [showAttestationWindow, setShowAttestationWindow] = useState(false);

  const actions = {
    openDetail(row: OrderRow) {
      if (row.orderType === OrderService.orderType.tavora) openWebOrder(row);
      else navigation.navigate('OrderDetail', { orderId: row.orderId });
    },
    openWholeOrder(row: OrderRow) {
      const orderSource = row.allProductOrder?.orderSource;
      PersistentUtils.saveIsValetOrder(orderSource === VALET_SOURCE);
      AppUtils.redirectPage(navigation, 'WholeProjectOrderPage', {
        data: row,
        orderSource,
        localFrom: 'OrderList',
      });
    },
    openRights({ orderId, allProductOrder }: OrderRow) {
      const routeName = allProductOrder?.rightsVersion === 4 ? 'MyOrderRightsPage' : 'MineRightsPage';
      PreRouterUtils.redirectPage(navigation, routeName, { orderId });
    },
    openCase: ({ orderId }: OrderRow) => navigation.navigate('CaseOrderDetailPage', { orderId }),
    redirectGoodsDetail: ({ orderId }: OrderRow) => navigation.navigate('SkuOrderDetailPage', { orderId }),
    cancelSku: ({ orderId }: OrderRow) => skuCancel.open(orderId),
    paySku: ({ orderId }: OrderRow) => FunNativeUtils.redirectNativePay(orderId, SKU_PAY_KIND, 0, onPaid),
    pay: ({ orderId, orderType }: OrderRow) =>
      FunNativeUtils.redirectNativePay(orderId, orderType, 0, onPaid),
    payRest: ({ orderId, orderType }: OrderRow) =>
      FunNativeUtils.redirectNativePay(orderId, orderType, 1, onPaid),
    service: () => ChatEntry.push('我的订单'),
    delivery: ({ orderId }: OrderRow) => WholeOrderActionService.queryDeliveryInfoByOrderId(page, orderId),
    viewReview: (row: OrderRow) => openReviews(navigation, row),
    review(row: OrderRow) {
      FunNativeUtils.attestationed((isVerified) =>
        isVerified ? openReviews(navigation, row) : setShowAttestationWindow(true),
      );
    },
    delete: (row: OrderRow) => setDeleted(row),
  };

  const dialogs = (
    <>
      {skuCancel.dialog}
      <TipDialog
        showWindow={Boolean(deleted)}
        isShowTitle
        title="温馨提示"
        content="是否删除当前订单？"
        leftText="确认删除"
        rightText="取消"
        disappear={false}
        anewChoice={() => {
          setDeleted(undefined);
          if (deleted) RightsAction.deleteOrder(page, { orderId: deleted.orderId });
        }}
        close={() => setDeleted(undefined)}
      />
      <PopUpWindow
        showWindow={showAttestationWindow}
        title="根据国家网信办规定，需要实名认证才能使用发帖或者评论的服务。您还没有通过认证，轻松几步就可以完成啦。"
        leftText="取消"
        rightText="认证"
        leftClick={() => setShowAttestationWindow(false)}
        rightClick={() => {
          setShowAttestationWindow(false);
          FunNativeUtils.jumpAttestation(false);
        }}
      />
    </>
  );
  return { actions, dialogs };
}
