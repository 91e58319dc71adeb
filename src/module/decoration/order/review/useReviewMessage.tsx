import { DialogWindow } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { PageScope } from '@/component/page';

const messageTime = 2000;

/** A message that blocks the page for two seconds. One that comes meanwhile only replaces the text. */
export function useReviewMessage(scope: PageScope) {
  const [text, setText] = useState<string>();
  const isShown = useRef(false);

  function show(message: string) {
    setText(message);
    if (isShown.current) return;
    isShown.current = true;
    scope.after(messageTime, () => {
      isShown.current = false;
      setText(undefined);
    });
  }

  const overlay = (
    <DialogWindow visible={Boolean(text)} animation="fade" shade={PreColors.transparent} label={text}>
      <Text style={styles.box}>{text}</Text>
    </DialogWindow>
  );
  return { show, overlay };
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: PreDimens.p60,
    paddingVertical: PreDimens.p36,
    borderRadius: PreDimens.p12,
    overflow: 'hidden',
    fontSize: PreDimens.p30,
    color: PreColors.white,
    backgroundColor: PreColors.bgBlack,
  },
});
