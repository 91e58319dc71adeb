import { PreColors, PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { CaseFurnitureActionService } from '../actions/CaseFurnitureActionService';
import type { HouseTypeInfo } from '../actions/HouseTypeInfoAction';

const Divided = ({ parts }: { parts: (string | null | undefined)[] }) => (
  <Text numberOfLines={1} style={styles.facts}>
    {parts.filter(Boolean).join('  |  ')}
  </Text>
);

export function HouseHeader({ house = {} }: { house?: HouseTypeInfo }) {
  const { imgUrl, zoneName, houseTypeName, size, layout } = house;
  return (
    <View style={styles.header}>
      {imgUrl ? (
        <PreTouchLayout
          aria-label="户型图"
          onPress={() => CaseFurnitureActionService.browseSoftFurniturePicture(0, [{ imgUrl }])}
          underlayColor={PreColors.transparent}
        >
          <PreImage uri={imgUrl} resizeMode="contain" style={styles.plan} />
        </PreTouchLayout>
      ) : null}
      <Text style={styles.zone}>{zoneName}</Text>
      <Divided parts={[houseTypeName, size, layout]} />
    </View>
  );
}

export const HOUSE_HEADER_HEIGHT = PreDimens.p660;
export const HOUSE_BAR_HEIGHT = PreDimens.p110;

export const HouseBar = ({
  house,
  fade,
  onPress,
}: {
  house: HouseTypeInfo;
  fade: Animated.Value;
  onPress(): void;
}) => (
  <Animated.View
    style={[
      styles.bar,
      { opacity: fade.interpolate({ inputRange: [0, 1], outputRange: [1, 0], extrapolate: 'clamp' }) },
    ]}
  >
    <PreTouchLayout delay={500} onPress={onPress}>
      <View style={styles.barRow}>
        <PreImage uri={house.imgUrl} resizeMode="contain" style={styles.smallPlan} />
        <Divided parts={[house.zoneName, `${house.houseTypeName ?? ''} ${house.size ?? ''}`]} />
      </View>
    </PreTouchLayout>
  </Animated.View>
);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: PreDimens.p8,
    paddingBottom: PreDimens.p20,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  plan: { width: PreDimens.fill_width, height: PreDimens.p530 },
  zone: PreStyles.tvBlack32Bold,
  facts: { ...PreStyles.tvGray28, flexShrink: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: PreColors.Grey.grey_16 },
  barRow: {
    ...PreStyles.rowCenter,
    height: HOUSE_BAR_HEIGHT,
    paddingHorizontal: PreDimens.p30,
    gap: PreDimens.p20,
  },
  smallPlan: { width: PreDimens.p80, height: PreDimens.p80 },
});
