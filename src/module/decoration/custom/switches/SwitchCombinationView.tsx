/*
 * Draws a switch combination: its head picture, its name and a pressable row for each piece.
 * SwitchCombinationView adds the carousel and decides the note and the arrow, while SwitchPieces
 * draws the rest and takes those two as props, which lets a different layout use the same list.
 * Data comes in through `detail`, and a press goes out through `onOpenSku` with just the piece's
 * id and name.
 */
import { PreDimens } from 'pre_box';
import { useContext } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import { DecorateImages } from '../../res/DecorateImages';
import { SkuPicture } from '../../sku/components/ChoiceRow';
import { DetailLook, DetailText } from '../../sku/components/DetailLook';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import { Carousel } from '../../sku/detail/Carousel';
import { ProductName } from '../../sku/detail/parts';
import type { SwitchCombinationDetail, SwitchPiece } from '../types';

interface SwitchCombinationViewProps {
  detail: SwitchCombinationDetail;
  onOpenSku(sku: { skuId?: Id; skuName?: string }): void;
}

/**
 * The note ignores its piece and repeats the group's brand and series on each row, as a piece has
 * neither field. The `??` keeps the word "undefined" out of the text when one is missing.
 */
export const SwitchCombinationView = ({ detail, onOpenSku }: SwitchCombinationViewProps) => (
  <>
    <Carousel urls={[detail.headImage]} height={PreDimens.p420} openFrom="商品详情" />
    <SwitchPieces
      detail={detail}
      noteOf={() => `${detail.brandName ?? ''} ${detail.seriesName ?? ''}`}
      arrow={DecorateImages.arrow_right_grey}
      onOpenSku={onOpenSku}
    />
  </>
);

interface SwitchPiecesProps extends SwitchCombinationViewProps {
  /**
   * Runs for each piece on every render, so it should be cheap and free of side effects.
   */
  noteOf(piece: SwitchPiece): string | undefined;
  arrow: ImageSourcePropType;
}

/**
 * Without a `skuList` the name and the heading still appear, with no rows below. `skuId` is the
 * React key, so it has to be unique within the combination.
 */
export function SwitchPieces({ detail, noteOf, arrow, onOpenSku }: SwitchPiecesProps) {
  // The look's styles stand last in their arrays, so they win over the label and picture styles
  // below wherever both set the same property.
  const look = useContext(DetailLook);
  return (
    <>
      <ProductName>{detail.groupName}</ProductName>
      <SectionHeading title="该组合套装下包含了这些商品" look="quiet" />
      {detail.skuList?.map((piece) => (
        <DebouncedTouchable
          key={piece.skuId}
          onPress={() => onOpenSku({ skuId: piece.skuId, skuName: piece.skuName })}
          style={[skuStyles.row, styles.row]}
        >
          <DetailText numberOfLines={2} style={[skuStyles.note, styles.label, look.pieceLabel]}>
            {piece.propValue}
          </DetailText>
          <SkuPicture uri={piece.skuPicture} style={[styles.picture, look.piecePicture]} />
          <View style={skuStyles.fill}>
            <DetailText numberOfLines={2} style={skuStyles.name}>
              {piece.skuName}
            </DetailText>
            <DetailText numberOfLines={1} style={skuStyles.note}>
              {noteOf(piece)}
            </DetailText>
          </View>
          <Image source={arrow} style={skuStyles.arrow} />
        </DebouncedTouchable>
      ))}
    </>
  );
}

const { p8, p16, p20, p30, p100, p120 } = PreDimens;

/**
 * `label` comes after `skuStyles.note` in its array, so its `marginTop` of 0 overrides one set
 * there.
 */
const styles = StyleSheet.create({
  row: { gap: p20, paddingHorizontal: p30, paddingVertical: p16 },
  label: { width: p120, marginTop: 0 },
  picture: { width: p100, height: p100, borderRadius: p8 },
});
