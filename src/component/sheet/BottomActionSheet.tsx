import { BottomSheet, Press } from 'dovra-design/core';
import { PlatformUtils } from 'pre_box';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Easing, StyleSheet, Text, View } from 'react-native';

export interface BottomActionSheet {
  /** Offers one or two choices; the callback hears which was taken, counted from 0. */
  show(title: string, items: string[], textColor: string, callback: (index: number) => void): void;
  choose(index: number): void;
  cancel(): void;
}

const slide = { duration: 200, easing: Easing.linear };

/** A few things to do with what the page shows, and a way out. */
export function BottomActionSheet({ ref }: { ref?: Ref<BottomActionSheet> }) {
  const [head, setHead] = useState({ title: '', textColor: '#333333' });
  const [items, setItems] = useState<string[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  /** One choice a showing; it is told when the sheet has slid out. */
  const showing = useRef({ isShown: false, isLeaving: false, choice: -1 }).current;
  const callback = useRef<(index: number) => void>(() => {});

  const leave = (choice: number) => {
    if (!showing.isShown || showing.isLeaving) return;
    Object.assign(showing, { isLeaving: true, choice });
    setIsOpen(false);
  };
  const choose = (index: number) => leave(index);
  const cancel = () => leave(-1);

  useImperativeHandle(ref, () => ({
    show(title, nextItems, textColor, nextCallback) {
      // A sheet that is open already takes the new choices under its old title.
      setItems(nextItems);
      callback.current = nextCallback;
      if (showing.isShown || nextItems.length < 1 || nextItems.length > 2) return;
      Object.assign(showing, { isShown: true, isLeaving: false, choice: -1 });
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
        showing.isShown = false;
        if (showing.choice >= 0) callback.current(showing.choice);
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
  sheet: { gap: 10, paddingHorizontal: 10, backgroundColor: 'transparent' },
  block: { borderRadius: 13, overflow: 'hidden', backgroundColor: 'white' },
  row: { height: 56, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, color: '#999999' },
  choice: { borderTopWidth: 0.5, borderTopColor: '#a9a9a9' },
  label: { fontSize: 17 },
  pressed: { backgroundColor: '#f0f0f0' },
  cancel: { height: 57, alignItems: 'center', justifyContent: 'center' },
  cancelLabel: { color: '#0084ff' },
});
