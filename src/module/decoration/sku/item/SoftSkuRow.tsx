import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { sameId } from '@/services';
import { DecorateConst } from '../../decorate/DecorateConst';
import type { SoftSku } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { ChoiceRow, PriceLine } from '../components/ChoiceRow';
import { FitHint } from '../components/FitHint';
import { skuStyles } from '../components/skuStyles';
import { misfitOf, sizeParts } from '../skuFit';

export const isGift = (sku?: SoftSku) => sku?.furnitureType === 2;

const getPriceChange = (priceDiff: number | undefined, isFree: boolean) =>
  amount(priceDiff, { decimals: 1, sign: 'always', unit: '元', zero: isFree ? '赠品' : undefined });

interface SoftSkuRowProps {
  sku: SoftSku;
  designed?: SoftSku | null;
  isChosen: boolean;
  isVisual: boolean;
  /** The user's own choice is compared with the design. */
  isOwnChoice?: boolean;
  onPick(): void;
  onOpen(skuName?: string): void;
}

export function SoftSkuRow({ sku, designed, isVisual, isOwnChoice, onOpen, ...choice }: SoftSkuRowProps) {
  const isCurtain = sameId(sku.lastCategoryId, DecorateConst.CUSTOMIZED_CURTAINS_ID);
  const misfit = isOwnChoice ? misfitOf(sku, designed) : undefined;
  const [first, ...others] = sizeParts(sku).slice(0, 3);
  return (
    <>
      <ChoiceRow
        {...choice}
        name={isCurtain ? `${sku.lastCategoryName}  x${sku.itemCount}` : sku.furnitureName}
        afterName={
          isVisual && (
            <Image source={DecorateImages.ic_support_visual2} resizeMode="contain" style={styles.visual} />
          )
        }
        picture={sku.smallImage}
        onOpen={() => onOpen(sku.furnitureName)}
        onOpenPicture={() => onOpen(isCurtain ? '' : sku.lastCategoryName)}
      >
        <Text numberOfLines={1} style={[skuStyles.note, misfit?.isOtherStyle && skuStyles.bold]}>
          {isCurtain ? ` ${sku.color ?? ''} ` : `${sku.brand ?? ''} ${sku.seriesName ?? ''}`}
        </Text>
        <Text style={skuStyles.note}>
          <Text style={misfit?.isTooLarge && [skuStyles.accent, skuStyles.bold]}>{first ?? '-'}</Text>
          {others.map((figure) => ` × ${figure}`).join('')}
        </Text>
        <PriceLine
          isDefault={sameId(sku.skuId, designed?.skuId)}
          price={getPriceChange(sku.priceDiff, isGift(sku))}
        />
      </ChoiceRow>
      {misfit ? <FitHint {...misfit} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  visual: { width: PreDimens.p80, height: PreDimens.p32, marginLeft: PreDimens.p8 },
});
