import { PreColors, PreDimens, PreTouchView } from 'pre_box';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import type { ConstructionNode } from '../progress/ConstructionNode';
import { KeyboardSheet } from './KeyboardSheet';

export interface NodeEvaluateModal {
  clearContent(): void;
  hasContent(): boolean;
}

interface NodeEvaluateModalProps {
  isShowEvaluate: boolean;
  data?: ConstructionNode;
  isSatisfaction: boolean;
  clickIcon(isSatisfied: boolean): void;
  handleCheckSubmit(content: string): void;
  closeModal(): void;
  ref?: Ref<NodeEvaluateModal>;
}

const choices = [
  {
    value: true,
    label: '满意',
    chosen: AfterSalesImages.happy_check,
    plain: AfterSalesImages.happy_no_check,
  },
  {
    value: false,
    label: '不满意',
    chosen: AfterSalesImages.grieved_check,
    plain: AfterSalesImages.grieved_no_check,
  },
];

/** Keeps its comment while it is closed. */
export function NodeEvaluateModal({ ref, data, isSatisfaction, ...props }: NodeEvaluateModalProps) {
  const [content, setContent] = useState('');
  useImperativeHandle(ref, () => ({ clearContent: () => setContent(''), hasContent: () => content !== '' }), [
    content,
  ]);
  return (
    <KeyboardSheet
      visible={props.isShowEvaluate}
      title="施工评价"
      input={{
        value: content,
        onChangeText: setContent,
        placeholder: `您对${data?.nodeName ?? ''}的情况还满意吗？给点评价吧…`,
      }}
      onClose={props.closeModal}
      onSubmit={() => props.handleCheckSubmit(content)}
    >
      <View role="radiogroup" style={styles.choices}>
        {choices.map(({ value, label, chosen, plain }) => (
          <PreTouchView
            key={label}
            role="radio"
            aria-checked={value === isSatisfaction}
            onPress={() => props.clickIcon(value)}
            style={styles.choice}
          >
            <Image source={value === isSatisfaction ? chosen : plain} style={styles.face} />
            <Text style={[styles.label, value === isSatisfaction && styles.chosen]}>{label}</Text>
          </PreTouchView>
        ))}
      </View>
    </KeyboardSheet>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', justifyContent: 'space-evenly' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p16 },
  face: { width: PreDimens.p72, height: PreDimens.p72 },
  label: { fontSize: PreDimens.p30, color: PreColors.Grey.grey_23 },
  chosen: { color: PreColors.tvBlack4 },
});
