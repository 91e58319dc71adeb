import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import type { Label } from '../api/Demand';
import { amber, looks } from '../components/demandLooks';
import { trackDemand } from '../demandTracking';
import { findLabel, toggleScene } from '../models/answers';
import type { QuestionSectionProps } from './OccupantSection';
import { SectionHeading } from './SectionHeading';

export function SceneSection({ question, labels, answer, onChange }: QuestionSectionProps) {
  const press = (label: Label) => {
    onChange(toggleScene(answer, label));
    trackDemand.roomTag({ tag_type: '场景标签', sel_value: label.labelName });
  };
  return (
    <View>
      <SectionHeading text={question} isAnswered={answer.use.length > 0} />
      <View style={[looks.wrap, styles.grid]}>
        {labels.map((label) => {
          const isChosen = findLabel(answer.use, label) !== undefined;
          return (
            <Press
              key={label.labelId}
              aria-selected={isChosen}
              onPress={() => press(label)}
              style={[styles.cell, isChosen && styles.chosen]}
            >
              <Picture source={{ uri: label.imgUrl }} style={styles.picture} />
              <Text style={[looks.note, styles.name, isChosen && looks.white]}>{label.labelName}</Text>
            </Press>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: PreDimens.p14, paddingHorizontal: PreDimens.p60, paddingBottom: PreDimens.p16 },
  cell: {
    width: PreDimens.p200,
    borderWidth: 2,
    borderRadius: PreDimens.p12,
    borderColor: PreColors.gray_five,
    overflow: 'hidden',
    backgroundColor: PreColors.gray_five,
  },
  chosen: { borderColor: amber, backgroundColor: amber },
  picture: { height: PreDimens.p120 },
  name: { lineHeight: PreDimens.p52, textAlign: 'center', color: PreColors.gray_two },
});
