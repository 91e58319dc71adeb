import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { DecorateImages } from '../../res/DecorateImages';
import { ChoiceMark, DefaultBadge, SkuPicture } from '../../sku/components/ChoiceRow';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import type { FloorSku } from '../types';
import { RECOMMENDATION_MODE, recommendationSlots } from './floorChoice';
import { ground, useGround } from './useGround';

const Slot = ({ sku }: { sku?: FloorSku }) => (
  <View style={skuStyles.fill}>
    {sku?.smallImage ? <SkuPicture uri={sku.smallImage} style={styles.picture} /> : null}
    <Text numberOfLines={2} style={skuStyles.note}>
      {sku?.hardSelectionName}
    </Text>
  </View>
);

export function CustomGroundRecommendation({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) {
  const { designerRecommendationParams: data, previousPageParams, skuList } = useGround();
  if (previousPageParams.replaceType !== RECOMMENDATION_MODE || !data) return null;
  const [first, second, last] = recommendationSlots(data.floorPavePasteDto?.hardItemDefaultList);
  return (
    <View>
      <SectionHeading title="设计师推荐" look="short" />
      <Text style={styles.copy}>{data.recommendCopyWriter}</Text>
      <View style={skuStyles.row}>
        <ChoiceMark
          isTick
          name="设计师推荐"
          isChosen={data.selectSelection}
          onPick={() => ground.selectRecommendationSku()}
        />
        <DebouncedTouchable
          aria-label="地面设计"
          onPress={() => navigation.navigate('CustomGroundDesignPage', { data })}
          style={styles.card}
        >
          <Image source={DecorateImages.rectangle} resizeMode="stretch" style={styles.ground} />
          <View style={styles.slots}>
            <Slot sku={first} />
            <Slot sku={second} />
            <Slot sku={last} />
          </View>
          <View style={styles.foot}>
            <View>{data.defaultSelection ? <DefaultBadge /> : null}</View>
            <Text style={styles.area}>{data.areaSkuDesc}</Text>
          </View>
        </DebouncedTouchable>
      </View>
      {skuList.length ? (
        <>
          <SectionHeading title="更多选择" look="short" />
          <Text style={styles.copy}>{data.otherCopyWriter}</Text>
        </>
      ) : null}
    </View>
  );
}

const { p8, p16, p20, p24, p30, p170, PIXEL } = PreDimens;

const styles = StyleSheet.create({
  copy: { marginHorizontal: p30, marginBottom: p20, fontSize: p24, color: PreColors.warmGrey },
  card: { flex: 1, marginRight: p30 },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  slots: { flexDirection: 'row', gap: p24, padding: p24 },
  picture: { width: p170, height: p170, borderRadius: p8 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: p24,
    paddingVertical: p16,
    borderTopWidth: PIXEL,
    borderColor: PreColors.line_orange,
  },
  area: { flexShrink: 1, fontSize: p24, color: PreColors.warmGrey },
});
