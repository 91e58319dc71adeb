/*
 * Reports how the hard and the soft work of an order are getting on. `HardCard` and `SoftCard`
 * take their wording from the helpers in `stage`, while `SoftProductsCard` words its own through
 * `softProductTexts` and adds pictures. A card without the data it needs renders nothing, so the
 * list can place all three without checking.
 */
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { Code } from '@/component/common/constants/Code';
import { ResImages } from '@/component/res';
import { Card, cardText, More } from '../cards/Card';
import { isDelivering } from '../stage/orderStage';
import { AFTER_HARD_WORK, getSoftInfo, hardInfoOf } from '../stage/stageTexts';
import type { WholeOrder } from '../WholeOrder';
import { VALET_SOURCE } from '../withOrderRoute';
import type { ValetExits } from './valetExits';

interface ProgressCardProps {
  order: WholeOrder;
  exits: ValetExits;
}

export function HardCard({ order, exits }: ProgressCardProps) {
  const hardState = order.hardConstructInfo?.hardOrderStatus;
  // Outside delivery, an order that already has a soft order id shows no hard card. During
  // delivery that id does not matter, and a hard status is all that is needed.
  if (!hardState || (!isDelivering(order.state) && order.softDeliveryInfo?.softOrderId)) return null;
  // `isCanClick` governs both the arrow and the press handler, so the card never shows an arrow
  // without leading somewhere.
  const { hardTip, hardContent, isCanClick } = hardInfoOf(order, hardState);
  return (
    <Card
      icon={ResImages.v1_hard}
      title={hardTip}
      right={isCanClick ? <More /> : null}
      onPress={isCanClick ? exits.hardProgress : undefined}
    >
      <Text style={cardText.note}>{hardContent}</Text>
    </Card>
  );
}

/** A valet order tells the same on the card with its products. */
export function SoftCard({ order }: { order: WholeOrder }) {
  const { softTip, softContent } = getSoftInfo(order);
  if (order.orderSource === VALET_SOURCE || !softTip) return null;
  return (
    <Card icon={ResImages.v1_soft} title={softTip}>
      <Text style={cardText.note}>{softContent}</Text>
    </Card>
  );
}

function softProductTexts({ state, orderType, softDeliveryInfo }: WholeOrder) {
  const { softOrderStatusStr: status, softOrderStatusPraise: praise } = softDeliveryInfo ?? {};
  // While delivering, a status becomes part of the title, and a missing or empty praise is
  // replaced by the text for the time after the hard work.
  if (isDelivering(state))
    return { title: status ? `软装${status}` : '订单方案', note: praise || AFTER_HARD_WORK };
  // Outside delivery the title is fixed. The note is the praise if there is one, otherwise the
  // sentence about included hard work for `whole_order_suit`, otherwise an empty string, which
  // makes the card skip the note.
  return { title: '订单方案', note: praise || (orderType === Code.whole_order_suit ? '本方案包含硬装' : '') };
}

export function SoftProductsCard({ order, exits }: ProgressCardProps) {
  const products = order.softDeliveryInfo?.valetSoftProductInfoList;
  // Covers a missing list as well as an empty one. Of a longer list only the first three pictures
  // are drawn: seven products give three pictures, and pressing the card opens the page for the
  // order.
  if (!products?.length) return null;
  const { title, note } = softProductTexts(order);
  return (
    <Card icon={ResImages.v1_soft} title={title} right={<More />} onPress={exits.softProducts}>
      {note ? <Text style={cardText.note}>{note}</Text> : null}
      <View style={styles.pictures}>
        {products.slice(0, 3).map(({ headImgUrl }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no id
          <ImageView key={index} uri={headImgUrl} style={styles.picture} />
        ))}
      </View>
      {order.state === Code.state_after_sale ? (
        <Text style={cardText.note}>完结时间：{order.completeTime}</Text>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', gap: PreDimens.p16 },
  picture: { width: PreDimens.p205, height: PreDimens.p205, borderRadius: PreDimens.p8 },
});
