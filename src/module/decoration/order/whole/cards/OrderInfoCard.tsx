/*
 * Lists the order's number, dates and amounts, adding rows as its state allows. For a cancelled
 * order it also shows what was refunded or migrated, with a link that asks the parent to open the
 * matching explanation.
 */
import { Clipboard, Toast } from 'dovra-design';
import { Code } from '@/component/common/constants/Code';
import type { FamilyOrderDetail } from '../FamilyOrderDetail';
import { isCancelled } from '../stage/orderStage';
import { Card, CardRow, yuan } from './Card';

interface OrderInfoCardProps extends Pick<FamilyOrderDetail, 'orderInfo' | 'orderRefundInfo'> {
  handleShowRefund(isMigration: boolean): void;
}

const REFUNDED = 2;

/**
 * Both sets must have the same keys, as the rows read whichever one was picked.
 */
const refundTexts = { amount: '已退金额：', link: '查看退款说明 >', time: '退款时间：' };
const migrationTexts = { amount: '迁移金额：', link: '查看迁移说明 >', time: '迁移时间：' };

/**
 * Either outcome ends in a toast, so a failed copy leaves no unhandled rejection.
 */
const copy = (text: string) =>
  Clipboard.setString(text).then(
    () => Toast.info('已复制'),
    () => Toast.info('复制失败'),
  );

export function OrderInfoCard({ orderInfo, orderRefundInfo: refund, handleShowRefund }: OrderInfoCardProps) {
  // Without order data only the titled, empty card remains.
  if (!orderInfo) return <Card title="订单信息" isRuled />;
  const { orderId, createTime, state = 0 } = orderInfo;
  // Any non-empty transferDes switches the labels, the link text and the dialog to migration.
  const isMigration = Boolean(orderInfo.transferDes);
  const texts = isMigration ? migrationTexts : refundTexts;
  // The paid amount needs a state strictly between touch and cancel, so neither bound shows it.
  return (
    <Card title="订单信息" isRuled>
      <CardRow label="订单编号：" link={{ text: '复制', onPress: () => copy(String(orderId ?? '')) }}>
        {orderId}
      </CardRow>
      {createTime ? <CardRow label="创建日期：">{createTime}</CardRow> : null}
      {state > Code.state_touch && state < Code.state_cancel ? (
        <CardRow label="已付金额：">{yuan(orderInfo.paidAmount)}</CardRow>
      ) : null}
      {isCancelled(state) && refund?.cancelTime ? (
        <CardRow label="取消时间：">{refund.cancelTime}</CardRow>
      ) : null}
      {isCancelled(state) && refund?.refundStatus === REFUNDED ? (
        <>
          <CardRow
            label={texts.amount}
            link={{ text: texts.link, onPress: () => handleShowRefund(isMigration) }}
          >
            {yuan(refund.refundAmount)}
          </CardRow>
          <CardRow label={texts.time}>{refund.orderCancelTime}</CardRow>
        </>
      ) : null}
    </Card>
  );
}
