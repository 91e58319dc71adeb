import '../models';
import { Icon } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { useLayoutEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { useStore, useVisitStore } from '../../store';
import { looks } from '../components/demandLooks';

export type FilterLayer = 'style' | 'sort';

interface DnaStyleSortBarProps {
  openLayer?: FilterLayer;
  onToggle(layer: FilterLayer): void;
}

export function DnaStyleSortBar({ openLayer, onToggle }: DnaStyleSortBarProps) {
  const { styleName, colorsStr, ruleName } = useStore(({ secondStepModel, theThirdEasyStepModel }) => ({
    styleName: secondStepModel.styleName,
    colorsStr: secondStepModel.colorsStr,
    ruleName: secondStepModel.sortRuleList[theThirdEasyStepModel.itemIndex]?.sortRuleName,
  }));
  const model = useVisitStore().dispatch.secondStepModel;
  useLayoutEffect(() => void model.getColorStyleString(), [model]);

  const arrow = (layer: FilterLayer) => (
    <Icon name={openLayer === layer ? 'close' : 'open'} color={PreColors.gray_three} />
  );
  return (
    <View style={styles.bar}>
      <DebouncedTouchable onPress={() => onToggle('style')} style={[looks.row, styles.half]}>
        <Text style={looks.text}>{styleName || '全部'}</Text>
        {colorsStr ? (
          <Text numberOfLines={1} style={[looks.note, styles.colors]}>
            {colorsStr}
          </Text>
        ) : null}
        {arrow('style')}
      </DebouncedTouchable>
      <DebouncedTouchable onPress={() => onToggle('sort')} style={[looks.row, styles.half]}>
        <Text style={looks.text}>{ruleName ?? '综合排序'}</Text>
        {arrow('sort')}
      </DebouncedTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: PreDimens.p70,
    paddingHorizontal: PreDimens.p40,
    backgroundColor: PreColors.white,
  },
  half: { flexShrink: 1, gap: PreDimens.p12 },
  colors: {
    maxWidth: PreDimens.p266,
    paddingLeft: PreDimens.p12,
    borderLeftWidth: 1,
    borderColor: PreColors.line,
  },
});
