/*
 * Placeholder with a centred picture and a note, which the design card shows instead of the plan
 * and its prices when the order has a tip text to give.
 */
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { cardText } from './Card';

export const NoDesign = ({ text }: { text: string }) => (
  <View style={styles.body}>
    <Image source={ResImages.v1_chatu} style={styles.picture} />
    <Text style={[cardText.note, styles.text]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingBottom: PreDimens.p20 },
  picture: { width: PreDimens.p260, height: PreDimens.p260 },
  text: { textAlign: 'center' },
});
