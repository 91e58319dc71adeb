import { PreDimens } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { listOf } from '@/services';
import type { DnaStyle } from '../api/Demand';
import { looks } from '../components/demandLooks';
import { RoundChoice } from '../components/RoundChoice';
import type { StyleChoice } from '../models/secondStepModel';
import { pressColor } from './styleChoice';

interface ColorGridProps {
  dnaStyleList: DnaStyle[];
  choice: StyleChoice;
  onChange(choice: StyleChoice): void;
}

/** The colours of the chosen style. */
export function ColorGrid({ dnaStyleList, choice, onChange }: ColorGridProps) {
  const style = dnaStyleList.find(({ dnaStyleId }) => dnaStyleId === choice.dnaStyleId);
  if (!style) return null;
  return (
    <View style={[looks.wrap, styles.grid]}>
      {listOf(style.labelList).map((color) => (
        <RoundChoice
          key={color.labelId}
          picture={color.imgUrl}
          name={color.labelName}
          size={PreDimens.p80}
          width="20%"
          isChosen={choice.selectColorList.includes(color.labelId)}
          onPress={() => onChange(pressColor(choice, style, color))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { padding: PreDimens.p20 } });
