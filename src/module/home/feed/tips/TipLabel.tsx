import { Dimens } from 'dovra-design';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '../../assets';

export const TipLabel = () => (
  <View style={styles.label}>
    <Image source={assets.to_top} style={styles.arrow} />
    <Text style={styles.text}>有新推荐</Text>
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: Dimens.p24, height: Dimens.p24, marginRight: Dimens.p4 },
  text: { fontSize: Dimens.p24, color: 'white' },
});
