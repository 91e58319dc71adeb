import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorationModuleImages } from '@/component/res';
import { looks } from '@/shared/goodsOrder/looks';

export const NoOrders = () => (
  <View style={styles.empty}>
    <Image source={DecorationModuleImages.order_empty} resizeMode="contain" style={styles.picture} />
    <Text style={looks.title}>你还没有相关的订单哦</Text>
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', paddingTop: PreDimens.p300 },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
});
