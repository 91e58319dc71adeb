/*
 * Shows the popup that asks before a feed action runs, and carries out the answer. What it
 * displays comes from `modelInfo` in the home state, whose `actionType` also selects the question:
 * the tracking events for both answers and the call to make. Either answer closes the popup first;
 * cancelling then only tracks, while confirming tracks, runs the action and clears the typed text
 * once that has succeeded. A report that failed is therefore still there when the popup opens
 * again.
 */
import { AlertModal, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { EventFunc } from '@/services/tracking';
import { feedColors } from './feedColors';
import { CustomAction } from './model/CustomAction';
import type { ModelInfo } from './model/homeState';
import { home, useHome } from './useHome';

interface Answer {
  name: string;
  id: string;
}

interface Question {
  cancel: Answer;
  confirm: Answer;
  /** Resolves with true when the text has been sent. */
  run(text: string): unknown;
}

/** What follows each question, by the link that asked it. */
const questions: Record<string, Question> = {
  [CustomAction.PAY_DEPOSIT]: {
    cancel: {
      name: '提交需求-首页-交定金弹窗[放弃]',
      id: 'action_home_design_requirements_deposit_alert_cancel',
    },
    confirm: {
      name: '提交需求-首页-交定金弹窗[确定]',
      id: 'action_home_design_requirements_deposit_alert_confirm',
    },
    // Ignores the typed text, as does passing the acceptance; only the feedback question has a use
    // for it.
    run: () => home.payDeposit(),
  },
  [CustomAction.FEEDBACK_PROBLEM]: {
    cancel: {
      name: '提交需求-首页-问题反馈弹窗[放弃]',
      id: 'action_home_question_feedback_alert_cancel',
    },
    confirm: {
      name: '提交需求-首页-问题反馈弹窗[确定]',
      id: 'action_home_question_feedback_alert_confirm',
    },
    run: (text) => home.feedBackProblem(text),
  },
  [CustomAction.PASS_ACCEPTANCE]: {
    cancel: { name: '提交需求-首页-验收通过[放弃]', id: 'action_home_question_check_pass_cancel' },
    confirm: { name: '提交需求-首页-验收通过[确定]', id: 'action_home_check_pass_alert_confirm' },
    run: () => home.passAcceptance(),
  },
};

/** Asks before an action of the home feed is done. */
export function ActionPopup() {
  const { modelInfo, orderId } = useHome('modelInfo', 'orderId');
  const { visible, title, contentType, tip, leftText, rightText, actionType = '' } = modelInfo;
  // It stays until it is sent.
  const [typed, setTyped] = useState({ orderId, text: '' });
  // Text belongs to the order it was typed for: what was typed under order 5 reads as empty once
  // order 7 is selected, so it can't be sent for the wrong one.
  const text = typed.orderId === orderId ? typed.text : '';

  // The own-property check keeps names inherited from Object, such as `toString`, from passing as
  // questions. With no match both buttons merely close the popup.
  const question = Object.hasOwn(questions, actionType) ? questions[actionType] : undefined;
  const cancel = () => {
    home.closeModel();
    if (question) EventFunc(question.cancel)();
  };
  const confirm = async () => {
    home.closeModel();
    if (!question) return;
    EventFunc(question.confirm)();
    // `typed` is the object from the render in which the button was pressed. If the user has typed
    // again while the request was under way, the state holds another object and the newer text is
    // kept.
    if (await question.run(text)) setTyped((newest) => (newest === typed ? { orderId, text: '' } : newest));
  };
  return (
    <AlertModal
      visible={visible}
      close={home.closeModel}
      title={title}
      contain={
        contentType === 1 ? (
          tip
        ) : (
          <Field {...modelInfo} text={text} onChange={(next) => setTyped({ orderId, text: next })} />
        )
      }
      bottom={[
        { title: leftText, onPress: cancel },
        { title: rightText, onPress: confirm },
      ]}
    />
  );
}

/**
 * `textArea` switches both multiline input and the height, 100 instead of 46.
 */
interface FieldProps extends Pick<ModelInfo, 'placeholder' | 'textArea'> {
  text: string;
  onChange(text: string): void;
}

/** Swallows presses, which would otherwise reach the popup's backdrop and close it. */
const Field = ({ placeholder, textArea, text, onChange }: FieldProps) => (
  <Press role="none" accessible={false} style={styles.ground}>
    <TextInput
      value={text}
      onChangeText={onChange}
      placeholder={placeholder}
      placeholderTextColor="#BFBFBF"
      multiline={textArea}
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      style={[styles.field, { height: textArea ? 100 : 46 }]}
    />
  </Press>
);

const styles = StyleSheet.create({
  ground: {
    alignSelf: 'stretch',
    marginHorizontal: Dimens.p40,
    borderRadius: Dimens.p12,
    backgroundColor: feedColors.bone,
  },
  field: { padding: Dimens.p24, fontSize: Dimens.p28, color: feedColors.dark, textAlignVertical: 'top' },
});
