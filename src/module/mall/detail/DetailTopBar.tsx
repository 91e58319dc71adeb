import { NavigationBar, Router } from 'dovra-design';
import { BarPicture } from 'dovra-design/core';
import { PreColors, PreDimens, PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { colors, looks } from '@/shared/mall/looks';
import { MallImages } from '../MallImages';
import { useStore } from '../store';
import '../spec/cart';

interface DetailTopBarProps {
  offsetY: number;
  opacity: number;
  backPressed(): void;
  clickShare(): void;
}

function jumpNativeCart() {
  FunNativeUtils.handleTabbar(true, true);
  Router.push('native://user/shop');
}

export function DetailTopBar({ offsetY, opacity, backPressed, clickShare }: DetailTopBarProps) {
  const cartNumber = useStore((root) => root.cart.cartNumber);
  const isSimple = offsetY <= 1;
  const size = isSimple ? styles.large : styles.small;
  const marks = (
    <View style={styles.marks}>
      <PreTouchView aria-label="购物车" onPress={jumpNativeCart} style={[looks.center, styles.mark]}>
        <Image source={isSimple ? MallImages.cartIcon : MallImages.normalCart} style={size} />
        {cartNumber > 0 ? (
          <View
            style={[
              looks.center,
              styles.badge,
              { minWidth: cartNumber < 10 ? PreDimens.p30 : PreDimens.p40 },
            ]}
          >
            <Text style={styles.count}>{cartNumber}</Text>
          </View>
        ) : null}
      </PreTouchView>
      <BarPicture
        label="分享"
        // The cart beside it is as large as a finger, too.
        hitSlop={0}
        source={isSimple ? MallImages.share : MallImages.blackShareIcon}
        onPress={clickShare}
        areaStyle={[looks.center, styles.mark]}
        style={size}
      />
    </View>
  );
  return (
    <NavigationBar
      gradient
      noLine
      type={isSimple ? 'simple' : 'normal'}
      onLeftClick={backPressed}
      rightView={marks}
      style={{ backgroundColor: `rgba(255,255,255,${opacity})` }}
    />
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', paddingRight: PreDimens.p16 },
  mark: { width: PreDimens.p84, height: PreDimens.p88 },
  large: { width: PreDimens.p60, height: PreDimens.p60 },
  small: { width: PreDimens.p40, height: PreDimens.p40 },
  badge: {
    position: 'absolute',
    top: PreDimens.p8,
    right: 0,
    height: PreDimens.p30,
    borderWidth: 1,
    borderColor: PreColors.white,
    borderRadius: PreDimens.p15,
    backgroundColor: colors.price,
  },
  count: { fontSize: PreDimens.p18, color: PreColors.white },
});
