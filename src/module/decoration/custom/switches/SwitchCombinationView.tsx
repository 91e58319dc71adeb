import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import { SkuPicture } from '../../sku/components/ChoiceRow';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import { Carousel } from '../../sku/detail/Carousel';
import { ProductName } from '../../sku/detail/parts';
import { DecorateImages } from '../../sku/images';
import type { SwitchCombinationDetail } from '../types';

interface SwitchCombinationViewProps {
  detail: SwitchCombinationDetail;
  onOpenSku(sku: { skuId?: Id; skuName?: string }): void;
}

export const SwitchCombinationView = ({ detail, onOpenSku }: SwitchCombinationViewProps) => (
  <>
    <Carousel urls={[detail.headImage]} height={PreDimens.p420} openFrom="商品详情" />
    <ProductName>{detail.groupName}</ProductName>
    <SectionHeading title="该组合套装下包含了这些商品" look="quiet" />
    {detail.skuList?.map(({ skuId, skuName, propValue, skuPicture }) => (
      <DebouncedTouchable
        key={skuId}
        onPress={() => onOpenSku({ skuId, skuName })}
        style={[skuStyles.row, styles.row]}
      >
        <Text numberOfLines={2} style={[skuStyles.note, styles.label]}>
          {propValue}
        </Text>
        <SkuPicture uri={skuPicture} style={styles.picture} />
        <View style={skuStyles.fill}>
          <Text numberOfLines={1} style={skuStyles.name}>
            {skuName}
          </Text>
          <Text
            numberOfLines={1}
            style={skuStyles.note}
          >{`${detail.brandName ?? ''} ${detail.seriesName ?? ''}`}</Text>
        </View>
        <Image source={DecorateImages.arrow_right_grey} style={skuStyles.arrow} />
      </DebouncedTouchable>
    ))}
  </>
);

const { p8, p16, p20, p30, p100, p110 } = PreDimens;

const styles = StyleSheet.create({
  row: { gap: p20, paddingHorizontal: p30, paddingVertical: p16 },
  label: { width: p110, marginTop: 0 },
  picture: { width: p100, height: p100, borderRadius: p8 },
});
