import { PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { hairline, texts } from '@/component/form/looks';
import { ResImages } from '@/component/res';
import type { Bank } from '../PayService';

interface Props {
  picture: ImageSourcePropType;
  title?: string;
  note: string;
  before?: ReactNode;
  after?: ReactNode;
}

export const logoOf = ({ bankLogo }: Bank) => (bankLogo ? { uri: bankLogo } : ResImages.icon_bank_card);

/** A way to pay or a bank: picture, name and a grey line. */
export const ChannelRow = ({ picture, title, note, before, after }: Props) => (
  <View style={styles.row}>
    {before}
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={texts.body}>{title}</Text>
      <Text style={texts.note}>{note}</Text>
    </View>
    {after}
  </View>
);

const { p20, p22, p56 } = PreDimens;

const styles = StyleSheet.create({
  row: { ...PreStyles.rowCenter, ...hairline, gap: p20, paddingVertical: p22 },
  picture: { width: p56, height: p56 },
  texts: { flex: 1 },
});
