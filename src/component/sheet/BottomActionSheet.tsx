/*
 * Offers up to two choices and a cancel button in a sheet that slides up from the bottom. The
 * owner calls show through a ref, and a choice is only noted at first; the callback runs after the
 * sheet has slid out. A phase kept in a ref moves from hidden to open to leaving and back, and it
 * guards against a second opening or a second answer. What is drawn lives in state, while the
 * phase, the choice and the callback live in refs because they must be current without a render.
 */
import { BottomSheet, Press } from 'dovra-design/core';
import { PlatformUtils } from 'pre_box';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Easing, StyleSheet, Text, View } from 'react-native';

export interface BottomActionSheet {
  /** Offers one or two choices; the callback gets the index of the chosen one. */
  show(title: string, items: string[], textColor: string, callback: (index: number) => void): void;
  /**
   * Acts like a press on that choice and does nothing unless the sheet is open. The index is
   * passed on without a range check.
   */
  choose(index: number): void;
  cancel(): void;
}

const slide = { duration: 200, easing: Easing.linear };

/** A few things to do with what the page shows, and a way out. */
export function BottomActionSheet({ ref }: { ref?: Ref<BottomActionSheet> }) {
  const [head, setHead] = useState({ title: '', textColor: '#333333' });
  const [items, setItems] = useState<string[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  const phase = useRef<'hidden' | 'open' | 'leaving'>('hidden');
  /** Reported once the sheet has slid out; undefined after a cancel. */
  const choice = useRef<number>(undefined);
  const callback = useRef<(index: number) => void>(() => {});

  // The single way out for choices and cancelling. Only the first call counts: once the phase is
  // "leaving", a quick second press cannot change the answer. The choice is overwritten each time,
  // so a cancel also clears one left from an earlier showing.
  const leave = (index?: number) => {
    if (phase.current !== 'open') return;
    phase.current = 'leaving';
    choice.current = index;
    setIsOpen(false);
  };
  const choose = (index: number) => leave(index);
  const cancel = () => leave();

  useImperativeHandle(ref, () => ({
    show(title, nextItems, textColor, nextCallback) {
      // A sheet that is open already takes the new choices under its old title.
      setItems(nextItems);
      callback.current = nextCallback;
      // Opens only from the hidden phase and with one or two items; an empty list or three items
      // leave the sheet hidden.
      if (phase.current !== 'hidden' || nextItems.length < 1 || nextItems.length > 2) return;
      // Set at once and not through state, so a second show in the same tick already finds the
      // sheet open.
      phase.current = 'open';
      setHead({ title, textColor });
      setIsOpen(true);
    },
    choose,
    cancel,
  }));

  return (
    <BottomSheet
      visible={isOpen}
      swipeToClose={false}
      maskClosable={false}
      shade="rgba(0,0,0,0.3)"
      slide={slide}
      onClose={cancel}
      onClosed={() => {
        // Set before the callback runs, so the callback may itself call show and open the sheet
        // again.
        phase.current = 'hidden';
        // Compared with undefined because 0 is the index of the first choice.
        if (choice.current !== undefined) callback.current(choice.current);
      }}
      style={[styles.sheet, { paddingBottom: PlatformUtils.isIOS() ? 14 : 34 }]}
    >
      <View style={styles.block}>
        <View style={styles.row}>
          <Text style={styles.title}>{head.title}</Text>
        </View>
        {items.map((item, index) => (
          <Press
            key={item}
            onPress={() => choose(index)}
            pressedStyle={styles.pressed}
            style={[styles.row, styles.choice]}
          >
            <Text style={[styles.label, { color: head.textColor }]}>{item}</Text>
          </Press>
        ))}
      </View>
      <Press onPress={cancel} pressedStyle={styles.pressed} style={[styles.block, styles.cancel]}>
        <Text style={[styles.label, styles.cancelLabel]}>取消</Text>
      </Press>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 11, paddingHorizontal: 10, backgroundColor: 'transparent' },
  block: { borderRadius: 13, overflow: 'hidden', backgroundColor: 'white' },
  row: { height: 56, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, color: '#999999' },
  choice: { borderTopWidth: 0.5, borderTopColor: '#a9a9a9' },
  label: { fontSize: 17 },
  pressed: { backgroundColor: '#f0f0f0' },
  cancel: { height: 57, alignItems: 'center', justifyContent: 'center' },
  cancelLabel: { color: '#0084ff' },
});
