import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { amount } from '@/component/common/money/amount';
import type { DraftSolution, DraftSpace } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { HomeDesignImages } from '../../res/HomeDesignImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import * as Images from './DesignImages';
import { isLoanOnly, OFF_SHELF, spaceDesignPriceText } from './designRules';

interface Selectable {
  isSelected: boolean;
  onSelect(): void;
}

const SOFT_ONLY = 1;
const styleBadges: Record<string, ImageSourcePropType | undefined> = {
  美式: Images.style_america,
  欧式: Images.style_europe,
  中式: Images.style_china,
};

const SelectButton = ({ isSelected, onSelect }: Selectable) => (
  <Press
    aria-pressed={isSelected}
    onPress={onSelect}
    style={[Texts.rowCenter, styles.button, isSelected && styles.chosen]}
  >
    {isSelected && <Image source={Images.icon_check} style={styles.icon} />}
    <Text style={isSelected ? Texts.txtColorWhite1Size14 : Texts.txtColorOrange1Size14}>
      {isSelected ? '已选' : '选这个'}
    </Text>
  </Press>
);

export function SolutionCard({
  solution,
  onOpen,
  ...button
}: Selectable & { solution: DraftSolution; onOpen(): void }) {
  const { solutionName, solutionPrice, solutionStyle = '', headImage, customized, decorationType } = solution;
  const isLoan = isLoanOnly(solution);
  const styleBadge = styleBadges[solutionStyle] ?? Images.style_now;
  const ownLabel = isLoan ? Images.icon_label : customized && Images.icon_custom;
  return (
    <View role="group" aria-label={solutionName} style={styles.card}>
      {isLoan && <Text style={[Texts.txtColorBlack1Size16Bold, styles.heading]}>Solvi贷申请专用方案</Text>}
      <Press guard={1500} onPress={onOpen} style={customized ? styles.column : styles.row}>
        <ImageView
          uri={headImage}
          defaultImage={DecorateImages.default_img}
          labelImage={ownLabel || styleBadge}
          labelImageStyle={[styles.corner, ownLabel ? styles.wideBadge : styles.badge]}
          style={[styles.picture, customized ? styles.large : styles.half]}
        />
        {isLoan ? (
          <View style={[Texts.row, styles.texts]}>
            <Image source={DecorateImages.decorate_notice} style={styles.icon} />
            <Text style={[Texts.txtColorGray1Size12, styles.fill]}>
              {
                '选择本方案仅供申请Solvi贷使用，图片仅供参考。\n按您的风格需求设计完成后，您可以正常更换其他方案。'
              }
            </Text>
          </View>
        ) : (
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text numberOfLines={2} style={Texts.txtColorBlack1Size16Bold}>
                {solutionName}
              </Text>
              {!!customized && <Image source={styleBadge} style={styles.badge} />}
            </View>
            <Text style={Texts.txtColorOrange1Size16Bold}>
              {amount(solutionPrice, { grouped: true, unit: '元起' })}
            </Text>
            <Text style={Texts.txtColorGray1Size12}>
              {decorationType === SOFT_ONLY ? '纯软装' : '软装+硬装'}
            </Text>
          </View>
        )}
      </Press>
      <SelectButton {...button} />
    </View>
  );
}

export function SpaceDesignCard({
  design,
  byDefault,
  isSelected,
  onSelect,
}: Selectable & { design: DraftSpace; byDefault?: DraftSpace }) {
  const isGone = design.compareStatus === OFF_SHELF;
  const solutionName = (design.solutionName ?? design.selected?.solutionName ?? '').slice(0, 8);
  return (
    <View role="group" aria-label={solutionName} style={styles.card}>
      <ImageView
        uri={design.headImage ?? design.selected?.headImage}
        defaultImage={DecorateImages.default_img}
        style={[styles.picture, styles.large]}
      />
      <View style={[styles.line, styles.caption]}>
        <Text style={Texts.txtColorBlack1Size16Bold}>{design.spaceUsageName}</Text>
        <Text numberOfLines={1} style={Texts.txtColorGray1Size12}>
          {solutionName}
        </Text>
        <Text style={Texts.txtColorOrange1Size14Bold}>{spaceDesignPriceText(design, byDefault)}</Text>
      </View>
      <SelectButton isSelected={isSelected && !isGone} onSelect={onSelect} />
      {isGone && (
        <View style={[StyleSheet.absoluteFill, styles.mask]}>
          <Image source={HomeDesignImages.plan_shelves} resizeMode="contain" style={styles.shelves} />
          <Text style={Texts.txtColorWhite1Size14Bold}>该方案已下架，请重新选择</Text>
        </View>
      )}
    </View>
  );
}

const { p6, p10, p12, p16, p20, p24, p30, p32, p56, p60, p100 } = PreDimens;

const styles = StyleSheet.create({
  card: { marginHorizontal: p30, marginBottom: PreDimens.p40 },
  heading: { marginBottom: p20 },
  row: { flexDirection: 'row', gap: p24 },
  column: { gap: p20 },
  picture: { borderRadius: p12, overflow: 'hidden' },
  large: { width: '100%', height: PreDimens.p420 },
  half: { width: PreDimens.p335, height: PreDimens.p250 },
  corner: { margin: p12 },
  badge: { width: p60, height: p32 },
  wideBadge: { width: p100, height: p32 },
  texts: { flexGrow: 1, flexShrink: 1, gap: p10 },
  fill: { flex: 1, lineHeight: PreDimens.p34 },
  line: { flexDirection: 'row', alignItems: 'center', gap: p12 },
  caption: { height: p56, marginTop: p16, marginRight: PreDimens.p160 },
  button: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: PreDimens.p150,
    height: p56,
    gap: p6,
    borderRadius: p30,
    borderWidth: 1,
    borderColor: PreColors.Orange.orange_4,
  },
  chosen: { backgroundColor: PreColors.Orange.orange_4 },
  icon: { width: p24, height: p24 },
  mask: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: p20,
    borderRadius: p12,
    backgroundColor: PreColors.modal_transparent_2,
  },
  shelves: { width: PreDimens.p345, height: p100 },
});
