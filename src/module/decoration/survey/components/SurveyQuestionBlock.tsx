import { Dimens } from 'dovra-design';
import { PlatformUtils, PreColors } from 'pre_box';
import { Fragment, memo } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, Text, TextInput, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { twoDigits } from '@/component/time/splitTime';
import { QuestionSurveyAction, type SurveyPage } from '../QuestionSurveyAction';
import { type Option, ORDINARY_OPTION, type Question, QuestionType, selectAnswer } from '../questionnaire';
import { SurveyImages } from '../SurveyImages';
import { accent, looks, paleAccent } from './surveyLooks';

interface SurveyQuestionBlockProps {
  page: SurveyPage;
  question: Question;
  /** From 1. */
  index: number;
  isReadOnly: boolean;
}

const singleChoice = { role: 'radio', on: SurveyImages.dx_h, off: SurveyImages.dx_n } as const;
const multipleChoice = { role: 'checkbox', on: SurveyImages.ddx_h, off: SurveyImages.ddx_n } as const;

export const SurveyQuestionBlock = memo(function SurveyQuestionBlock(props: SurveyQuestionBlockProps) {
  const { page, question, index, isReadOnly } = props;
  const { subject, type, isMust, answerList, selectedAnswers } = question;
  const marks = type === QuestionType.single ? singleChoice : multipleChoice;

  const choose = (option: Option, text?: string) =>
    page.setState(({ data }) => ({ data: selectAnswer(data, option, text) }));
  const entryOf = (option: Option) => selectedAnswers.find(({ id }) => id === option.id);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    QuestionSurveyAction.setQuestionBlockCardHeight(page, nativeEvent.layout.height + Dimens.p40, index);

  const renderBox = (option: Option, placeholder: string) => (
    <TextInput
      value={entryOf(option)?.answer ?? ''}
      onChangeText={(text) => choose(option, text)}
      readOnly={isReadOnly}
      multiline
      placeholder={placeholder}
      placeholderTextColor={PreColors.gray_three}
      style={[looks.text, styles.box]}
    />
  );

  function renderOption(option: Option) {
    const entry = entryOf(option);
    const isChosen = Boolean(entry?.answer || entry?.otherAnswer);
    const isOther = option.type !== ORDINARY_OPTION;
    return (
      <>
        <DebouncedTouchable
          role={marks.role}
          aria-checked={isChosen}
          disabled={isReadOnly}
          onPress={() => choose(option)}
          style={[styles.option, isChosen && styles.chosen]}
        >
          <Image source={isChosen ? marks.on : marks.off} style={styles.mark} />
          <Text style={[looks.text, styles.label, isChosen && styles.chosenLabel]}>
            {isOther ? option.otherAnswer : option.answer}
          </Text>
        </DebouncedTouchable>
        {isOther && isChosen && renderBox(option, '请输入其他')}
      </>
    );
  }

  return (
    <View onLayout={PlatformUtils.isWeb() ? undefined : measure} style={styles.block}>
      <Text role="heading" style={[looks.text, styles.subject]}>
        {twoDigits(index)} {subject} {isMust ? <Text style={looks.accent}>*</Text> : null}
      </Text>
      {answerList.map((option, at) => (
        <Fragment key={option.id ?? at}>
          {type === QuestionType.fillIn ? renderBox(option, '请输入') : renderOption(option)}
        </Fragment>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: Dimens.p14, marginVertical: Dimens.p20 },
  subject: { marginBottom: Dimens.p6, fontSize: Dimens.p30, fontWeight: 'bold' },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Dimens.p20,
    paddingVertical: Dimens.p20,
    paddingHorizontal: Dimens.p24,
    borderRadius: Dimens.p12,
    backgroundColor: '#F8F8F8',
  },
  chosen: { backgroundColor: paleAccent },
  mark: { width: Dimens.p36, height: Dimens.p36 },
  label: { flex: 1 },
  chosenLabel: { fontWeight: 'bold', color: accent },
  box: {
    minHeight: Dimens.p128,
    paddingVertical: Dimens.p20,
    paddingHorizontal: Dimens.p24,
    borderRadius: Dimens.p12,
    borderWidth: 1,
    borderColor: PreColors.Grey.grey_11,
    textAlignVertical: 'top',
  },
});
