/*
 * Draws the delivery nodes as a vertical timeline, in the order given, with a grey dot for status
 * 1 and an orange one otherwise.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import type { FamilyOrderDetail } from '../FamilyOrderDetail';
import { Card, cardText } from './Card';

export const OrderDeliveryCard = ({ deliveryNode }: Pick<FamilyOrderDetail, 'deliveryNode'>) => (
  <Card title="施工交付" isRuled>
    <View>
      <View style={styles.line} />
      {deliveryNode?.map(({ nodeName, remark, nodeStatus }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nodes have no id
        <View key={index} style={styles.node}>
          <View style={[styles.dot, nodeStatus === 1 && styles.toCome]} />
          <Text style={cardText.value}>{nodeName}</Text>
          <Text numberOfLines={2} style={styles.remark}>
            {remark}
          </Text>
        </View>
      ))}
    </View>
  </Card>
);

const { p16, p72 } = PreDimens;

/**
 * The line starts and ends half a row inside the list, so it joins the centres of the first and
 * last dots: three rows of 72 make 216, and it runs from 36 to 180. Its left offset of p7 plus
 * half its p2 width equals half of the p16 dot. This holds only while rows keep a fixed height.
 */
const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: p72 / 2,
    bottom: p72 / 2,
    left: PreDimens.p7,
    width: PreDimens.p2,
    backgroundColor: PreColors.line_orange,
  },
  node: { ...PreStyles.rowCenter, gap: PreDimens.p20, height: p72 },
  dot: { width: p16, height: p16, borderRadius: p16, backgroundColor: PreColors.orange_10 },
  toCome: { backgroundColor: PreColors.Grey.grey_13 },
  remark: { flex: 1, fontSize: PreDimens.p24, color: PreColors.warmGrey },
});
