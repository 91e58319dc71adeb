import { PreColors, PreDimens } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { OrderService } from '@/component/common/constants/OrderService';
import { ResImages } from '@/component/res';
import { colors, looks } from '@/shared/goodsOrder/looks';
import type { MallOrder } from './MallOrderService';
import { isAnyOf } from './mallOrderRules';

const { orderType: kinds, orderState: states, newOrderState } = OrderService;

const pictures: Partial<Record<number, ImageSourcePropType>> = {
  [states.daifukuan]: ResImages.icon_dengdaifukuan,
  [states.daijiekuan]: ResImages.icon_dengdaifukuan,
  [states.daishigong]: ResImages.icon_dengdaifukuan,
  [newOrderState.waitingForOrder]: ResImages.icon_dengdaifukuan,
  [states.daishouhuo]: ResImages.icon_daishouhuo,
  [states.daifahuo]: ResImages.icon_daifahuo,
  [newOrderState.PartDelivery]: ResImages.icon_daifahuo,
  [states.yiwancheng]: ResImages.icon_dingdanwancheng,
  [states.yiquxiao]: ResImages.icon_dingdanquxiao,
  [states.shigongzhong]: ResImages.icon_shigongzhong,
  [states.bufenfukuan]: ResImages.icon_bufenfukuan,
  [states.daituikuan]: ResImages.icon_daituikuan,
};

export function StatusBand({ order: { orderType, state, subStatus, stateDesc } }: { order: MallOrder }) {
  const isArt = orderType === kinds.yishupin;
  const isPlain = isAnyOf(orderType, kinds.ruanzhuang, kinds.yingzhuang, kinds.tavora, kinds.wenlv);
  const isPartlyShipped = state === states.daifahuo && subStatus === OrderService.STAYDELIVER_PART;
  const picture = isPartlyShipped ? ResImages.icon_daishouhuo : pictures[state ?? -1];
  if (!isArt && !isPlain) return <View style={[styles.band, styles.ruled, styles.empty]} />;
  return (
    <View style={[looks.spread, styles.band, isArt && styles.ruled]}>
      <Text style={styles.state}>
        {isArt && state === newOrderState.waitingForOrder ? '已付款' : stateDesc}
      </Text>
      {picture ? <Image source={picture} resizeMode="contain" style={styles.picture} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: PreDimens.p180, paddingHorizontal: PreDimens.p60, backgroundColor: PreColors.bgLighOrange },
  ruled: { borderTopWidth: PreDimens.PIXEL, borderColor: colors.amber },
  empty: { height: PreDimens.p40 },
  state: { fontSize: PreDimens.p36, fontWeight: 'bold', color: PreColors.white },
  picture: { width: PreDimens.p160, height: PreDimens.p120 },
});
