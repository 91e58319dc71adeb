/*
 * Introduces the room view in a dialog that its owner opens through a ref, optionally with a step
 * to continue with. Going on stores the choice about future tips, closes the dialog and then runs
 * that step after a pause. The cross and the back button only close: nothing is stored and the
 * step doesn't run.
 */
import { DialogBox, DialogWindow, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { alertLook } from '@/component/dialog/alertLooks';
import { usePageScope } from '@/component/page';
import { DecorateService } from '../../decorate/DecorateService';
import { DecorateImages } from '../../res/DecorateImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';

export interface VisualSelectionTip {
  show(onContinue?: () => void): void;
  close(): void;
}

/**
 * Milliseconds between asking the dialog to close and running `onContinue`.
 */
const closingTime = 500;

/** Explains the room view before its first use. */
export function VisualSelectionTip({ ref }: { ref?: Ref<VisualSelectionTip> }) {
  const scope = usePageScope();
  // One state for both visibility and follow-up. The wrapping object lets `show()` without a
  // callback count as open, and keeps React from calling the callback as a state updater.
  const [shown, setShown] = useState<{ onContinue?(): void }>();
  // The reverse of the checkbox: false means that 不再提示 is ticked, which is how the dialog starts.
  // The value outlives closing, so reopening shows the last setting.
  const [isTipAnymore, setIsTipAnymore] = useState(false);
  const close = () => setShown(undefined);
  useImperativeHandle(ref, () => ({ show: (onContinue) => setShown({ onContinue }), close }));

  const proceed = () => {
    DecorateService.saveToastVisualSelection(isTipAnymore);
    close();
    // `shown` still holds the value of this render, although `close` has just cleared the state.
    // Running through the page's scope ties the delayed step to the page.
    if (shown?.onContinue) scope.after(closingTime, shown.onContinue);
  };
  // Picture and `aria-checked` both follow the negated flag and have to be changed together.
  const box = isTipAnymore
    ? DecorateImages.ic_decorate_soft_add_selection_unchecked
    : DecorateImages.ic_decorate_soft_add_selection_checked;
  const paragraph = [Texts.txtColorBlack1Size14, styles.paragraph];

  return (
    <DialogWindow visible={!!shown} animation="fade" shade="rgba(0,0,0,0.8)" onBack={close} label="温馨提示">
      <DialogBox
        look={alertLook('modal', true)}
        title="温馨提示"
        bottom={[{ title: '继续', onPress: proceed }]}
        contain={
          <View style={styles.body}>
            <Text style={paragraph}>
              在可视化选配中，你可以看见不同的家具在房间里的搭配效果，更直观的挑选你喜欢的家具组合。
            </Text>
            <Text style={paragraph}>
              一部分设计师推荐家具支持可视化，如需选配其他家具，请在家具列表中进行选择。
            </Text>
            <Press
              role="checkbox"
              aria-checked={!isTipAnymore}
              onPress={() => setIsTipAnymore(!isTipAnymore)}
              style={styles.choice}
            >
              <Image source={box} style={styles.icon} />
              <Text style={Texts.txtColorGray1Size14}>不再提示</Text>
            </Press>
          </View>
        }
      >
        <Press aria-label="关闭" onPress={close} style={styles.close}>
          <Image source={DecorateImages.icon_close} style={styles.icon} />
        </Press>
      </DialogBox>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', paddingHorizontal: PreDimens.p40, gap: PreDimens.p20 },
  paragraph: { lineHeight: PreDimens.p44 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p12 },
  icon: { width: PreDimens.p36, height: PreDimens.p36 },
  close: { position: 'absolute', top: 0, right: 0, padding: PreDimens.p26 },
});
