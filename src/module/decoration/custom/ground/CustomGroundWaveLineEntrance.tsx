import { bottomInset } from '@kelvra/platform';
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { DecorateImages } from '../../res/DecorateImages';
import { skuStyles } from '../../sku/components/skuStyles';

export const CustomGroundWaveLineEntrance = ({
  navigation,
}: {
  navigation: Pick<Navigation, 'navigate'>;
}) => (
  <View style={[skuStyles.row, styles.bar]}>
    <View style={styles.dot} />
    <Text style={[styles.text, skuStyles.fill]}>地砖已搭配波打线，如需重新选择点击这里</Text>
    <DebouncedTouchable
      onPress={() => navigation.navigate('CustomGroundWaveLinePage')}
      style={[skuStyles.row, styles.button]}
    >
      <Text style={styles.text}>查看</Text>
      <Image source={DecorateImages.round_right_arrow} style={skuStyles.arrow} />
    </DebouncedTouchable>
  </View>
);

const { p6, p12, p16, p24, p30, p48, p68 } = PreDimens;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: p68 + bottomInset(),
    paddingBottom: bottomInset(),
    paddingHorizontal: p30,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  dot: { width: p12, height: p12, marginRight: p12, borderRadius: p6, backgroundColor: PreColors.red },
  text: { fontSize: p24, color: PreColors.white },
  button: {
    height: p48,
    paddingHorizontal: p16,
    borderRadius: p24,
    backgroundColor: PreColors.Orange.orange_2,
  },
});
