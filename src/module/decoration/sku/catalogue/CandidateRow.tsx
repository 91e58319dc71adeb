/*
 * Renders one candidate with its brand, size and price difference, and adds a notice when it
 * cannot be chosen or a fit hint when it is chosen. The row holds no state: it derives its flags
 * from the SKU and the page's params, and sends picking and opening back to the parent with the
 * SKU. The misfit test is exported so that the list applies the same rule before its toast.
 */
import { PreDimens } from 'pre_box';
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { sameId } from '@/services';
import { ItemKind } from '../../decorate/DecorateConst';
import { DecorateImages } from '../../res/DecorateImages';
import { ChoiceRow, PriceLine } from '../components/ChoiceRow';
import { FitHint } from '../components/FitHint';
import { skuStyles } from '../components/skuStyles';
import { misfitOf } from '../skuFit';
import type { ReplaceCandidate } from '../types';
import type { MoreSoftSelectParams } from './MoreSoftSelectService';

/**
 * An `errorStatus` of 1 counts only while mattresses are being replaced; for other item types it
 * is ignored.
 */
export const isMisfitMattress = (sku: ReplaceCandidate, itemType?: number) =>
  itemType === ItemKind.mattress && sku.errorStatus === 1;

interface CandidateRowProps {
  sku: ReplaceCandidate;
  params: MoreSoftSelectParams;
  isLamp: boolean;
  isChosen: boolean;
  onToggle(sku: ReplaceCandidate): void;
  onOpen(sku: ReplaceCandidate): void;
}

/**
 * `memo` compares props shallowly, so it helps only while the parent passes the same `params`,
 * `onToggle` and `onOpen` on each render.
 */
export const CandidateRow = memo(({ sku, params, isLamp, isChosen, onToggle, onOpen }: CandidateRowProps) => {
  // The designer's own item is not accented when chosen, since choosing it changes nothing.
  const isDefault = sameId(sku.skuId, params.softItemDefault?.skuId);
  const isDisabled = isMisfitMattress(sku, params.itemType);
  // The height is divided by 10 to show centimetres: 220 reads as 22厘米. A missing or zero height
  // adds no text, and neither does a lamp or a page that was not opened straight from the editor.
  const thickness = params.directTo && !isLamp && sku.height ? `  厚度${sku.height / 10}厘米` : '';
  return (
    <View>
      <ChoiceRow
        name={sku.furnitureName}
        picture={sku.smallImage}
        showFreeFlag={isLamp ? sku.showFreeFlag : undefined}
        isChosen={isChosen}
        isDisabled={isDisabled}
        onPick={() => onToggle(sku)}
        onOpen={() => onOpen(sku)}
      >
        <Text numberOfLines={1} style={skuStyles.note}>
          <Text style={isChosen && !isDefault && skuStyles.accent}>{sku.brand}</Text> {sku.seriesName}
        </Text>
        <Text style={skuStyles.note}>{`${sku.itemSize ?? ''}${thickness}`}</Text>
        <PriceLine
          isDefault={isDefault}
          isQuiet={!sku.priceDiff}
          price={amount(sku.priceDiff, { sign: 'always' })}
        />
      </ChoiceRow>
      {isDisabled ? (
        <View style={[skuStyles.row, styles.notice]}>
          <Image source={DecorateImages.decorate_notice} style={styles.icon} />
          <Text style={[skuStyles.note, styles.noticeText]}>床垫尺寸与床不匹配，不支持选择</Text>
        </View>
      ) : null}
      {isChosen ? <FitHint {...misfitOf(sku, params.softItemDefault)} /> : null}
    </View>
  );
});

const { p8, p12, p26, p100 } = PreDimens;

const styles = StyleSheet.create({
  notice: { marginLeft: p100, marginBottom: p12 },
  icon: { width: p26, height: p26, marginRight: p8 },
  noticeText: { marginTop: 0 },
});
