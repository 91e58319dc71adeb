import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { GoodsPicture } from '@/shared/goodsOrder/GoodsPicture';
import { colors, looks } from '@/shared/goodsOrder/looks';
import { RightsAction } from '../../../rights/RightsAction';
import type { OrderRow } from '../OrderListService';
import { CardFrame, type CardProps } from './CardFrame';

function statusOf({ orderGroupBooking: booking, stateDesc }: OrderRow) {
  if (String(booking?.groupBookingOrderStatus) === '1') {
    return { status: booking?.groupBookingOrderStatusName, statusColor: PreColors.red };
  }
  const isClosed = stateDesc === '已取消' || stateDesc === '已迁移';
  return { status: stateDesc, statusColor: isClosed ? colors.grey : colors.amber };
}

export function WholeOrderCard({ row, actions }: CardProps) {
  if (!row.allProductOrder) return null;
  const { houseInfo, gradeId } = row.allProductOrder;
  const gradeIcon = RightsAction.getOrderGradeIcon(gradeId);
  return (
    <CardFrame heading={row.createTime} {...statusOf(row)} onPress={() => actions.openWholeOrder(row)}>
      <View style={[looks.row, styles.body]}>
        <GoodsPicture uri={row.productImage} />
        {houseInfo && (
          <View style={styles.house}>
            <View style={looks.spread}>
              <Text style={looks.title}>Tavora</Text>
              {gradeIcon && (
                <DebouncedTouchable
                  aria-label="会员权益"
                  hitSlop={12}
                  onPress={() => actions.openRights(row)}
                >
                  <Image source={gradeIcon} resizeMode="contain" style={styles.grade} />
                </DebouncedTouchable>
              )}
            </View>
            <Text style={[looks.text, looks.grey]}>
              {houseInfo.buildingAddress} {houseInfo.roomAddress}
            </Text>
            {!houseInfo.roomAddress && <Text style={[looks.note, looks.amber]}>楼栋房号待完善</Text>}
          </View>
        )}
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  body: { gap: PreDimens.p20, paddingVertical: PreDimens.p16 },
  house: { flex: 1, gap: PreDimens.p12 },
  grade: { width: PreDimens.p140, height: PreDimens.p44 },
});
