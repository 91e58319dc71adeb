/*
 * A notice, opened through a ref, about when a picture will be updated. The arguments of `show`
 * are kept as they came and decide the text, the height and what follows the button.
 */
import { AlertWindow } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { alertLook } from '@/component/dialog/alertLooks';
import { DecorateTextStyles } from '../DecorateTextStyles';

export interface VisualSaveTipsModal {
  show(
    spaceName?: string,
    categoryName?: string | null,
    hasUnsupported?: boolean,
    onDismiss?: () => void,
  ): void;
  /** Closes without the follow-up. */
  close(): void;
}

const { p30, p88, p250, p320, p500 } = PreDimens;

/**
 * The two callers' heights differ by the amount of text; `p88` of the height is left out of the
 * body's minimum.
 */
const lookOf = (height: number) => ({
  ...alertLook('view', true),
  width: p500,
  body: () => ({ minHeight: height - p88, padding: p30 }),
});

/** Tells when the picture of a space will show a replacement. */
export function VisualSaveTipsModal({ ref }: { ref?: Ref<VisualSaveTipsModal> }) {
  const [isOpen, setIsOpen] = useState(false);
  const [[spaceName, categoryName, hasUnsupported, onDismiss], setTip] = useState<
    Parameters<VisualSaveTipsModal['show']>
  >(['', '', true]);
  const close = () => setIsOpen(false);
  useImperativeHandle(ref, () => ({
    // Replaces the whole tuple: arguments left out become undefined, so no `onDismiss` of an
    // earlier tip can run.
    show(...tip) {
      setTip(tip);
      setIsOpen(true);
    },
    close,
  }));
  // Closing comes first, so an `onDismiss` that calls `show` again leaves the window open.
  const acknowledge = () => {
    close();
    onDismiss?.();
  };

  // `show('客厅', null, true)` gives both sentences in the taller window; with a category name the
  // sentence about the space is dropped.
  return (
    <AlertWindow
      look={lookOf(hasUnsupported ? p320 : p250)}
      visible={isOpen}
      close={close}
      closesOnTap={false}
      bottom={[{ title: '我知道了', onPress: acknowledge }]}
      contain={
        <Text style={[DecorateTextStyles.txtColorBlack1Size14, styles.text]}>
          {spaceName && !categoryName ? (
            <>
              保存清单后，我们会更新
              <Text style={DecorateTextStyles.txtColorOrange1Size14Bold}>{` ${spaceName} `}</Text>
              效果图供您参考。
            </>
          ) : null}
          {hasUnsupported ? '我们将在45分钟以内，为你更新替换后的效果图。' : null}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({ text: { lineHeight: PreDimens.p44 } });
