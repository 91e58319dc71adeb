import { Icon } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { skuStyles } from '../sku/components/skuStyles';

/** A sideways row of cards, one for each part of a custom product. */
export const CardRow = ({ children }: { children?: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={cardStyles.row}>
    {children}
  </ScrollView>
);

export const EnterLabel = ({ text, suffix }: { text?: string; suffix?: string }) => (
  <View style={skuStyles.row}>
    <Text numberOfLines={1} style={skuStyles.name}>
      {text}
    </Text>
    <Icon name="enter" size={p20} color={PreColors.warmGrey} style={cardStyles.enter} />
    {suffix ? <Text style={skuStyles.name}>{suffix}</Text> : null}
  </View>
);

const { p8, p12, p20, p30, p200 } = PreDimens;

export const cardStyles = StyleSheet.create({
  row: { gap: p20, paddingHorizontal: p30 },
  card: { width: p200 },
  picture: { width: p200, height: p200, marginBottom: p12, borderRadius: p8 },
  enter: { marginLeft: p8 },
});
