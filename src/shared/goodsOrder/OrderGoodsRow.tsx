/*
 * Lays out one product of an order: the picture at the left, and beside it the name with its
 * count, an optional detail and further lines from the caller.
 */
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GoodsPicture } from './GoodsPicture';
import { looks } from './looks';

interface OrderGoodsRowProps {
  picture?: string;
  pictureSize?: number;
  name?: string;
  nameLines?: number;
  /** At the right of the name, such as "x 2". */
  count?: string;
  detail?: string;
  /** Further lines under the name. */
  children?: ReactNode;
}

/**
 * An undefined `pictureSize` lets the default of `GoodsPicture` apply. An empty `count` or
 * `detail` gives null, not a bare string, which React Native refuses outside a `Text`.
 */
export const OrderGoodsRow = ({ nameLines = 2, count, detail, ...props }: OrderGoodsRowProps) => (
  <View style={styles.row}>
    <GoodsPicture uri={props.picture} size={props.pictureSize} />
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text numberOfLines={nameLines} style={[looks.title, looks.fill]}>
          {props.name}
        </Text>
        {count ? <Text style={[looks.text, looks.grey]}>{count}</Text> : null}
      </View>
      {detail ? <Text style={looks.note}>{detail}</Text> : null}
      {props.children}
    </View>
  </View>
);

/**
 * `texts` takes the width beside the picture, so long names wrap inside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: PreDimens.p20, paddingVertical: PreDimens.p16 },
  texts: { flex: 1, gap: PreDimens.p8 },
  head: { flexDirection: 'row', gap: PreDimens.p20 },
});
