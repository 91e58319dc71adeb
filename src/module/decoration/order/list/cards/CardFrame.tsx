import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { colors, looks } from '@/shared/goodsOrder/looks';
import { OrderButton, type OrderButtonLook } from '../../goods/OrderButton';
import type { OrderRow } from '../OrderListService';
import { type RowButton, rowButtons } from '../rowButtons';
import type { OrderActions } from '../useOrderActions';

export interface CardProps {
  row: OrderRow;
  actions: OrderActions;
}

interface CardFrameProps {
  /** With it the heading names a kind; without, it is the order's time. */
  icon?: ImageSourcePropType;
  heading?: string;
  status?: string;
  statusColor?: string;
  onPress(): void;
  children: ReactNode;
}

export const CardFrame = ({
  icon,
  heading,
  status,
  statusColor = colors.amber,
  onPress,
  children,
}: CardFrameProps) => (
  <DebouncedTouchable role="listitem" onPress={onPress} style={[looks.card, styles.card]}>
    <View style={[looks.row, styles.head]}>
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <Text style={[icon ? looks.title : looks.note, looks.fill]}>{heading}</Text>
      <Text style={[looks.text, { color: statusColor }]}>{status}</Text>
    </View>
    {children}
  </DebouncedTouchable>
);

export const CardLine = ({ left, children }: { left?: ReactNode; children?: ReactNode }) => (
  <View style={[looks.spread, styles.line]}>
    <View>{left}</View>
    <View style={[looks.row, styles.right]}>{children}</View>
  </View>
);

const buttonLooks: Record<RowButton, OrderButtonLook> = {
  service: { label: '联系客服' },
  pay: { label: '去支付', look: 'outlined' },
  payRest: { label: '继续支付', look: 'outlined' },
  delivery: { label: '查看物流', look: 'outlined' },
  review: { label: '评价晒单', look: 'outlined' },
  viewReview: { label: '查看评价' },
  delete: { label: '删除' },
};

export function RowButtons({ row, actions }: CardProps) {
  const buttons = rowButtons(row);
  if (!buttons.length) return null;
  return (
    <CardLine>
      {buttons.map((name) => (
        <OrderButton key={name} {...buttonLooks[name]} onPress={() => actions[name](row)} />
      ))}
    </CardLine>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: PreDimens.p12 },
  head: { gap: PreDimens.p12, paddingTop: PreDimens.p24, paddingBottom: PreDimens.p12 },
  icon: { width: PreDimens.p36, height: PreDimens.p36 },
  line: { paddingVertical: PreDimens.p14 },
  right: { flexShrink: 1, gap: PreDimens.p20 },
});
