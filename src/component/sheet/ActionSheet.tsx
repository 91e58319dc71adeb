/*
 * Shows one of three texts about a payment in a sheet that its owner opens and closes through a
 * ref. The type picks the title, the body and the height, and the content is rendered by the sheet
 * through a callback. Opening sets a flag in an object shared with the owner, and the flag falls
 * only once the sheet reports that it has closed. Closing by the ref and by the cross both go
 * through the same call on the inner sheet.
 */
import { PreActionSheet, PreColors, PreDimens, PreStyles } from 'pre_box';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { TouchLayout } from '../basic/TouchLayout';
import { ResImages } from '../res';
import { PaymentLimits } from './PaymentLimits';

interface ActionSheetProps {
  /** "type_explain", "type_refund" or "type_clause"; any other value leaves the sheet empty. */
  type?: string;
  /** The rules of "type_refund". */
  refundDescList?: string[];
  /** The clauses of "type_clause". */
  dataSource?: string[];
  /** Opens the page with the limits of each bank. */
  limitInfo?: () => void;
  /**
   * Called when the sheet reports its closing, with the fixed reason "1".
   */
  onClose?: (reason: '1') => void;
  /** Accepted for callers that pass it; unused. */
  modalRef?: string;
  ref?: Ref<ActionSheet>;
}

/**
 * Shares its name with the component: as a type it means the handle, as a value the component.
 */
export interface ActionSheet {
  open(): void;
  close(): void;
  readonly state: { isOpen: boolean };
}

/**
 * Turns each string into its own paragraph in a scrolling list; a missing list gives an empty one.
 */
const lines = (texts: string[] = []) => (
  <ScrollView contentContainerStyle={styles.lines}>
    {texts.map((text, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: clauses may repeat, such as an empty line between two
      <Text key={index} style={styles.line}>
        {text}
      </Text>
    ))}
  </ScrollView>
);

/** The terms of a payment, from the bottom edge. */
export function ActionSheet({
  type = '',
  refundDescList,
  dataSource,
  limitInfo,
  onClose,
  ref,
}: ActionSheetProps) {
  const sheet = useRef<PreActionSheet>(null);
  // One object for the whole life of the component. Changing it causes no render, and an owner
  // that holds it sees the current value.
  const state = useRef({ isOpen: false }).current;
  useImperativeHandle(ref, () => ({
    state,
    open() {
      state.isOpen = true;
      sheet.current?.open();
    },
    // Leaves isOpen true for now; onClosed resets it, so the flag also covers the time the sheet
    // needs to close.
    close: () => sheet.current?.close(),
  }));

  // Refund rules are numbered from one, so the rules "a" and "b" read "1.a" and "2.b"; clauses are
  // indented by spaces instead.
  const contents: Record<string, { title: string; body: ReactNode }> = {
    type_explain: { title: '限额说明', body: <PaymentLimits onBankPress={limitInfo} /> },
    type_refund: {
      title: '退款说明',
      body: lines(refundDescList?.map((rule, index) => `${index + 1}.${rule}`)),
    },
    type_clause: { title: '定金条款', body: lines(dataSource?.map((clause) => `     ${clause}`)) },
  };
  // Undefined for an unknown type, in which case the sheet opens without a head and so without a
  // cross.
  const content = contents[type];
  const renderContent = () =>
    content ? (
      <>
        <View style={styles.head}>
          <Text style={styles.title}>{content.title}</Text>
          <TouchLayout
            aria-label="关闭"
            underlayColor={PreColors.transparent}
            onPress={() => sheet.current?.close()}
            style={styles.close}
          >
            <Image source={ResImages.v1Delete} style={styles.closeMark} />
          </TouchLayout>
        </View>
        <View style={PreStyles.line} />
        {content.body}
      </>
    ) : null;
  return (
    <PreActionSheet
      ref={sheet}
      swipeToClose={false}
      modalHeight={type === 'type_explain' ? PreDimens.p600 : PreDimens.p520}
      renderContent={renderContent}
      onClose={() => onClose?.('1')}
      onClosed={() => {
        state.isOpen = false;
      }}
    />
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: PreDimens.p90,
    paddingLeft: PreDimens.p30,
  },
  title: { ...PreStyles.tvH2, color: PreColors.tvGray },
  close: { paddingHorizontal: PreDimens.p30, paddingVertical: PreDimens.p26 },
  closeMark: { width: PreDimens.p36, height: PreDimens.p36 },
  lines: { gap: PreDimens.p8, padding: PreDimens.p30 },
  line: { ...PreStyles.tvH3, ...PreStyles.lineHeight, color: PreColors.tvGray },
});
