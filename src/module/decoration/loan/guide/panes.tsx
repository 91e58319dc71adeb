import { PreDimens, PreStyles } from 'pre_box';
import { useReducer } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { hairline, texts } from '@/component/form/looks';
import { staticPicture } from '../../info/staticPicture';
import { LoanHeader } from '../LoanHeader';
import * as LoanImages from '../LoanImages';
import { LoanFaqData, LoanStepsData } from './loanTexts';
import { Question } from './Question';

const stepIcons = [
  LoanImages.ic_loan_step_1,
  LoanImages.ic_loan_step_2,
  LoanImages.ic_loan_step_3,
  LoanImages.ic_loan_step_4,
  LoanImages.ic_loan_step_5,
];

export const LoanIntroduceView = () => (
  <ImageView uri={staticPicture('loan_introduce.png')} resizeMode="cover" style={styles.introduction} />
);

export const LoanStepsView = () => (
  <ScrollView showsVerticalScrollIndicator={false} style={PreStyles.container}>
    <LoanHeader words={['五步', '轻松贷']} />
    {LoanStepsData.map(({ step, title, content }, index) => (
      <View
        key={step}
        style={[styles.step, index === 0 && styles.firstStep, step < LoanStepsData.length && hairline]}
      >
        <Image source={stepIcons[index]} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={texts.heading}>
            {step}.{title}
          </Text>
          <Text style={texts.note}>{content}</Text>
        </View>
      </View>
    ))}
  </ScrollView>
);

/** A question stays open for as long as the bundle runs. */
const openQuestions = new Set<number>();

export function LoanQuestionsView({ onBack }: { onBack?(): void }) {
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  function toggle(id: number) {
    if (!openQuestions.delete(id)) openQuestions.add(id);
    rerender();
  }
  return (
    <View style={PreStyles.container}>
      <LoanHeader words={['常见', '问题']} height={PreDimens.p240} onBack={onBack} />
      <ScrollView>
        {LoanFaqData.map(({ id, ...question }) => {
          const isOpen = openQuestions.has(id);
          const arrow = isOpen ? LoanImages.ic_loan_arrow_small_up : LoanImages.ic_loan_arrow_small_down;
          return (
            <Question
              key={id}
              {...question}
              isOpen={isOpen}
              arrow={<Image source={arrow} style={styles.arrow} />}
              guard={1500}
              onPress={() => toggle(id)}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

const { p8, p24, p30, p40, p88, p150, p180 } = PreDimens;

const styles = StyleSheet.create({
  introduction: { flex: 1, width: '100%' },
  step: { ...PreStyles.rowCenter, gap: p30, height: p180, marginHorizontal: p40 },
  firstStep: { height: p150 },
  icon: { width: p88, height: p88 },
  texts: { flex: 1, gap: p8 },
  arrow: { width: p24, height: p24 },
});
