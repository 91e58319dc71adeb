import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { looks } from '@/shared/mall/looks';
import { MallImages } from '../MallImages';

export const NoData = () => (
  <View style={[looks.center, styles.area]}>
    <Image source={MallImages.noDataIcon} resizeMode="contain" style={styles.picture} />
    <Text style={looks.note}>暂无数据</Text>
  </View>
);

const styles = StyleSheet.create({
  area: { height: PreDimens.fill_height - PreDimens.p100, paddingBottom: PreDimens.p300 },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
});
