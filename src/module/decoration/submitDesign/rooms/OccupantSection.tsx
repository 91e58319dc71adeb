import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Fragment, useState } from 'react';
import { Image, ImageBackground, StyleSheet, Text, View } from 'react-native';
import type { Label } from '../api/Demand';
import { amber, looks } from '../components/demandLooks';
import { RoundChoice } from '../components/RoundChoice';
import { trackDemand } from '../demandTracking';
import { findLabel, type RoomAnswer, setOccupants } from '../models/answers';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { SectionHeading } from './SectionHeading';

export interface QuestionSectionProps {
  question: string;
  labels: Label[];
  answer: RoomAnswer;
  onChange(answer: RoomAnswer): void;
}

/** So many labels are one person each; the later ones take a head count. */
const SINGLE_LABELS = 4;

interface HeadCountPickerProps {
  name: string;
  count: number;
  onPick(count: number): void;
  onClose(): void;
}

const HeadCountPicker = ({ name, count, onPick, onClose }: HeadCountPickerProps) => (
  <ImageBackground source={SubmitDesignImages.box} style={styles.bubble}>
    <View style={[looks.row, styles.spread]}>
      <Text style={looks.heading}>{name}</Text>
      <Press aria-label="关闭" hitSlop={12} onPress={onClose}>
        <Image source={SubmitDesignImages.close} style={styles.close} />
      </Press>
    </View>
    <View style={[looks.row, styles.spread]}>
      {[1, 2, 3].map((number) => (
        <Press
          key={number}
          onPress={() => onPick(number)}
          style={[looks.centered, styles.count, number === count && styles.preset]}
        >
          <Text style={[looks.text, number === count && looks.white]}>{number}人</Text>
        </Press>
      ))}
      <Press onPress={() => onPick(0)} style={[looks.centered, styles.clear]}>
        <Text style={looks.note}>清空</Text>
      </Press>
    </View>
  </ImageBackground>
);

export function OccupantSection({ question, labels, answer, onChange }: QuestionSectionProps) {
  const [counted, setCounted] = useState<Label>();
  const countOf = (label: Label) => findLabel(answer.live, label)?.number ?? 0;

  const press = (label: Label, index: number) => {
    trackDemand.roomTag({ tag_type: '居住人标签', sel_value: label.labelName });
    if (index >= SINGLE_LABELS) setCounted(label);
    else onChange(setOccupants(answer, label, countOf(label) === 1 ? 0 : 1));
  };

  return (
    <View>
      <SectionHeading text={question} isAnswered={answer.live.length > 0} />
      <View style={[looks.wrap, styles.grid]}>
        {labels.map((label, index) => (
          <Fragment key={label.labelId}>
            {index === SINGLE_LABELS && <View style={styles.emptyCell} />}
            <RoundChoice
              picture={label.imgUrl}
              name={
                index >= SINGLE_LABELS && countOf(label)
                  ? `${label.labelName}×${countOf(label)}`
                  : label.labelName
              }
              size={PreDimens.p96}
              width="20%"
              isChosen={findLabel(answer.live, label) !== undefined}
              onPress={() => press(label, index)}
            />
          </Fragment>
        ))}
      </View>
      {counted && (
        <HeadCountPicker
          name={counted.labelName}
          count={countOf(counted)}
          onPick={(count) => {
            onChange(setOccupants(answer, counted, count));
            setCounted(undefined);
          }}
          onClose={() => setCounted(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: PreDimens.p40 },
  emptyCell: { width: '20%' },
  bubble: {
    position: 'absolute',
    top: PreDimens.p40,
    left: PreDimens.p160,
    width: PreDimens.p440,
    height: PreDimens.p232,
    gap: PreDimens.p36,
    padding: PreDimens.p28,
    // The picture may still be loading, and the labels below would show through.
    backgroundColor: PreColors.white,
  },
  spread: { justifyContent: 'space-between' },
  close: { width: PreDimens.p28, height: PreDimens.p28 },
  count: {
    width: PreDimens.p88,
    height: PreDimens.p60,
    borderRadius: PreDimens.p30,
    backgroundColor: PreColors.Orange.orange_9,
  },
  preset: { backgroundColor: amber },
  clear: { width: PreDimens.p72, height: PreDimens.p60 },
});
