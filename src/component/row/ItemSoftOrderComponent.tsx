/*
 * Shows an ordered product in a band of fixed height: picture on the left, name and count above,
 * product details and delivery status below. It only displays, with no presses or state, and draws
 * nothing without a record.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { ImageView } from '../basic/ImageView';

export interface SoftOrderRecord {
  headImgUrl?: string | null;
  productName?: string | null;
  /**
   * Null or undefined leaves the count blank, while 0 is shown as x0.
   */
  productCount?: number | string | null;
  productColor?: string | null;
  productMaterial?: string | null;
  productSize?: string | null;
  /**
   * Shown as received. Only the exact text 已取消 switches to the colour for cancelled orders.
   */
  deliveryStatusStr?: string | null;
}

/**
 * Colour and material bring their own slash, so a missing one leaves no gap: 白色, no material and
 * 120cm give 白色/120cm.
 */
const productDetails = ({ productColor, productMaterial, productSize }: SoftOrderRecord) =>
  [productColor && `${productColor}/`, productMaterial && `${productMaterial}/`, productSize]
    .filter(Boolean)
    .join('');

/** One ordered piece of furniture and how its delivery stands. */
export const ItemSoftOrderComponent = ({ rowData: order }: { rowData?: SoftOrderRecord | null }) =>
  order ? (
    <View style={styles.band}>
      <ImageView uri={order.headImgUrl} style={styles.picture} />
      <View style={styles.texts}>
        <View style={PreStyles.space_between}>
          <Text numberOfLines={2} style={[PreStyles.tvBlack28, styles.left]}>
            {order.productName}
          </Text>
          <Text style={PreStyles.tvGray24}>{order.productCount == null ? '' : `x${order.productCount}`}</Text>
        </View>
        <View style={PreStyles.space_between}>
          <Text style={[PreStyles.tvGray24, styles.left]}>{productDetails(order)}</Text>
          <Text style={[PreStyles.tvLightOrange24, order.deliveryStatusStr === '已取消' && styles.cancelled]}>
            {order.deliveryStatusStr}
          </Text>
        </View>
      </View>
    </View>
  ) : null;

/**
 * The left texts have flex 1 and take the width that count and status leave over, which keeps
 * those two at the right edge.
 */
const styles = StyleSheet.create({
  band: {
    ...PreStyles.row,
    height: PreDimens.p200,
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p20,
    backgroundColor: PreColors.white,
  },
  picture: { width: PreDimens.p160, height: PreDimens.p160 },
  texts: { flex: 1, marginLeft: PreDimens.p20, justifyContent: 'space-between' },
  left: { flex: 1, marginRight: PreDimens.p20 },
  cancelled: { color: PreColors.main_orange },
});
