/*
 * Shows the quiz one question at a time and hands over the collected answers after the last step.
 * The step number is the shared index: it picks the badge and the forward button from a fixed
 * table, the question from the topic list and the present choice from the answer list. Choosing a
 * picture writes into the answer list, and the forward button stays disabled until the step has a
 * choice. Moving between steps leaves the list untouched. A step without a question shows the
 * badge alone.
 */
import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreImage } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { type Id, listOf } from '@/services';
import type { QuizQuestion } from '../QuizApi';
import * as QuizImages from '../QuizImages';
import { PictureButton } from './PictureButton';
import { brown, QuizBackdrop } from './QuizBackdrop';

interface QuizQuestionViewProps {
  topicList: QuizQuestion[];
  /** Gets the chosen answer of each step. */
  onSubmit(answerList: Id[]): void;
}

const next = { label: '下一题', picture: 'quiz_next' };

/**
 * The length of this table, not that of the topic list, decides when the quiz ends. The first and
 * last entries differ in their forward button; the two between share the plain one.
 */
const steps = [
  { badge: QuizImages.one, forward: { ...next, picture: 'quiz_next_large', isLarge: true } },
  { badge: QuizImages.two, forward: next },
  { badge: QuizImages.three, forward: next },
  { badge: QuizImages.four, forward: { label: '提交', picture: 'quiz_submit' } },
];

export function QuizQuestionView({ topicList, onSubmit }: QuizQuestionViewProps) {
  const [presentNumber, setStep] = useState(0);
  // Answers sit at the index of their step. A step can be left forwards only with a choice, so the
  // list has no gaps when it is submitted.
  const [answerList, setAnswerList] = useState<Id[]>([]);
  const { badge, forward } = steps[presentNumber];
  const question = topicList[presentNumber];
  // Undefined until the step is answered, which disables the forward button and hides the tick.
  // After going back, the earlier answer is found here again.
  const choice = answerList[presentNumber];

  // Writes into a copy, so that React sees a new array and the answers of later steps stay. With
  // [10, 20, 30] at step 0, choosing 11 gives [11, 20, 30].
  const choose = (answerId: Id) =>
    setAnswerList(Object.assign([...answerList], { [presentNumber]: answerId }));
  // Steps count from 0, so with four entries step 2 still moves on to 3, and step 3 submits the
  // whole list.
  const goOn = () => (presentNumber < steps.length - 1 ? setStep(presentNumber + 1) : onSubmit(answerList));

  return (
    <QuizBackdrop>
      <View style={styles.card}>
        <Image source={badge} aria-label={`第${presentNumber + 1}题`} style={styles.badge} />
        {question && (
          <>
            <Text style={styles.question}>{question.questionInfo}</Text>
            <View role="radiogroup" style={styles.answers}>
              {listOf(question.answerList).map(({ answerId, answerImg }, index) => (
                <Press
                  key={answerId ?? index}
                  role="radio"
                  aria-label={`选项${index + 1}`}
                  aria-checked={answerId === choice}
                  onPress={() => choose(answerId)}
                  style={styles.answer}
                >
                  <PreImage uri={answerImg} style={styles.picture} />
                  {choice !== undefined && answerId === choice && (
                    <View style={[StyleSheet.absoluteFill, styles.dim]}>
                      <Image source={QuizImages.pitch_on} style={styles.tick} />
                    </View>
                  )}
                </Press>
              ))}
            </View>
            <View style={styles.buttons}>
              {presentNumber > 0 && (
                <PictureButton
                  label="上一题"
                  picture="quiz_previous"
                  onPress={() => setStep(presentNumber - 1)}
                />
              )}
              <PictureButton {...forward} disabled={choice === undefined} onPress={goOn} />
            </View>
          </>
        )}
      </View>
    </QuizBackdrop>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: Dimens.p36,
    width: Dimens.p670,
    minHeight: Dimens.p900,
    paddingBottom: Dimens.p44,
    borderRadius: Dimens.p32,
    backgroundColor: Colors.White,
  },
  badge: { width: Dimens.p240, height: Dimens.p96, marginTop: -Dimens.p48 },
  question: { paddingHorizontal: Dimens.p40, fontSize: Dimens.p34, fontWeight: 'bold', color: brown },
  answers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Dimens.p24,
    rowGap: Dimens.p24,
    width: Dimens.p586,
  },
  answer: { borderRadius: Dimens.p20, overflow: 'hidden' },
  picture: { width: Dimens.p280, height: Dimens.p280 },
  dim: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.45)' },
  tick: { width: Dimens.p88, height: Dimens.p88 },
  buttons: { flexDirection: 'row', gap: Dimens.p24 },
});
