import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { ImageView, type ImageViewProps } from '@/component/basic/ImageView';
import { DebouncedTouchable } from '@/component/press';
import { DecorateImages } from '../../res/DecorateImages';
import { skuStyles } from './skuStyles';

interface ChoiceMarkProps {
  name?: string;
  isChosen?: boolean;
  isDisabled?: boolean;
  /** A tick, where the usual mark is a radio button. */
  isTick?: boolean;
  onPick(): void;
}

function markOf({ isChosen, isDisabled, isTick }: ChoiceMarkProps) {
  if (isDisabled || (isTick && !isChosen)) return DecorateImages.icon_checked_default;
  if (isTick) return DecorateImages.icon_checked_active;
  return isChosen
    ? DecorateImages.ic_decorate_selection_detail_item_selected
    : DecorateImages.ic_decorate_selection_detail_item_unselected;
}

export const ChoiceMark = (props: ChoiceMarkProps) => (
  <Press
    role="radio"
    aria-label={`选择${props.name ?? ''}`}
    aria-checked={Boolean(props.isChosen)}
    disabled={props.isDisabled}
    onPress={() => props.onPick()}
    style={styles.markArea}
  >
    <Image source={markOf(props)} style={styles.mark} />
  </Press>
);

const labels: Record<number, ImageSourcePropType> = {
  2: DecorateImages.gifts_big,
  4: DecorateImages.recommended_big,
};

/** A product's picture, with the gift or recommendation label that its `showFreeFlag` asks for. */
export const SkuPicture = ({ showFreeFlag = 0, ...props }: ImageViewProps & { showFreeFlag?: number }) => (
  <ImageView
    resizeMode="contain"
    defaultImage={DecorateImages.ic_sku_def}
    labelImage={labels[showFreeFlag]}
    labelImageStyle={styles.label}
    {...props}
  />
);

export const DefaultBadge = () => (
  <Image aria-label="默认" source={DecorateImages.ic_hard_selection_default} style={styles.badge} />
);

interface ChoiceRowProps extends ChoiceMarkProps {
  picture?: string;
  placeholder?: ImageSourcePropType;
  /** A picture that is not square is cut to fill its place, where others keep their edges. */
  fillsPicture?: boolean;
  showFreeFlag?: number;
  /** Indented under another row. */
  isChild?: boolean;
  afterName?: ReactNode;
  /** The lines under the name. Like name and picture, they open the product. */
  children?: ReactNode;
  /** The last line, which does not open the product. */
  footer?: ReactNode;
  onOpen?(): void;
  onOpenPicture?(): void;
}

export function ChoiceRow(props: ChoiceRowProps) {
  const { name, isChild, onOpen } = props;
  return (
    <View style={[styles.row, isChild && styles.child]}>
      <ChoiceMark {...props} />
      <DebouncedTouchable aria-label="商品图片" disabled={!onOpen} onPress={props.onOpenPicture ?? onOpen}>
        <SkuPicture
          uri={props.picture}
          defaultImage={props.placeholder ?? DecorateImages.ic_sku_def}
          showFreeFlag={props.showFreeFlag}
          resizeMode={props.fillsPicture ? 'cover' : 'contain'}
          style={isChild ? styles.smallPicture : styles.picture}
        />
      </DebouncedTouchable>
      <View style={styles.texts}>
        <DebouncedTouchable disabled={!onOpen} onPress={onOpen}>
          <View style={skuStyles.row}>
            <Text numberOfLines={2} style={skuStyles.name}>
              {name}
            </Text>
            {props.afterName}
          </View>
          {props.children}
        </DebouncedTouchable>
        {props.footer}
      </View>
    </View>
  );
}

interface PriceLineProps {
  price?: string;
  /** The badge stands in place of the price. */
  isDefault?: boolean;
  isQuiet?: boolean;
  children?: ReactNode;
}

export const PriceLine = ({ price, isDefault, isQuiet, children }: PriceLineProps) => (
  <View style={styles.priceLine}>
    {isDefault ? <DefaultBadge /> : null}
    {price && !isDefault ? <Text style={[skuStyles.price, isQuiet && styles.quiet]}>{price}</Text> : null}
    {children}
  </View>
);

const { p8, p12, p20, p24, p30, p32, p36, p40, p60, p72, p100, p140, p200 } = PreDimens;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: p20, paddingRight: p30 },
  child: { paddingLeft: p72, backgroundColor: PreColors.Grey.grey_16 },
  markArea: { width: p100, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  mark: { width: p40, height: p40 },
  picture: { width: p200, height: p200, borderRadius: p8 },
  smallPicture: { width: p140, height: p140, borderRadius: p8 },
  label: { position: 'absolute', left: 0, bottom: 0, width: p60, height: p32 },
  texts: { flex: 1, marginLeft: p24 },
  badge: { width: p60, height: p32 },
  priceLine: { flexDirection: 'row', alignItems: 'center', gap: p8, minHeight: p36, marginTop: p12 },
  quiet: { fontSize: p24, fontWeight: 'normal', color: PreColors.warmGrey },
});
