import { phoneOS, useKeyboardHeight } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { DURATION, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { MainButton } from '@/component/form/buttons';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { Title } from '@/component/title/Title';
import { useBackPressed } from '@/component/useBackPressed';
import { failText } from '@/services';
import { PromotionCode } from '../order/promotion/PromotionCode';

export const showToast = (text: string) => Toast.info(text, DURATION.LENGTH_SHORT);

export const refusalText = (error: unknown) => failText(error, '网络异常，请稍后再试');
export const showRefusal = (error: unknown) => showToast(refusalText(error));

export const dialogContent = { padding: PreDimens.p36 };

/** Marks the first page that the rights page has opened, so that the flow's last page can return below it. */
export function useRightsEntry(key: string, localFrom?: string): void {
  useEffect(() => {
    if (localFrom === 'MineRightsPage') PromotionCode.mineRightsPageKey ??= key;
  }, [key, localFrom]);
}

interface Props {
  navigation: Pick<ScreenProps['navigation'], 'setParams'>;
  title: string;
  button: string;
  isFilled: boolean;
  isBusy: boolean;
  /** Keeps the button above Android's keyboard. */
  scrollsToButton?: boolean;
  onNext(): void;
  onBack(): void;
  children: ReactNode;
}

/** One step of binding a card: a form and its button. */
export function BindingStep(props: Props) {
  const { navigation, title, button, isFilled, isBusy, scrollsToButton, onNext, onBack, children } = props;
  const scroll = useRef<ScrollView>(null);
  const hasKeyboard = useKeyboardHeight() !== null;
  useBackPressed(navigation, onBack);
  const form = useRef<View>(null);
  useEffect(() => {
    if (!(scrollsToButton && hasKeyboard && phoneOS() === 'android')) return;
    const topOf = (view: unknown) => (view as Element | null)?.getBoundingClientRect().top ?? 0;
    // A browser does this by itself.
    const field = TextInput.State.currentlyFocusedInput?.();
    // Ends where the button is in sight, or sooner with the field at the top.
    if (field) scroll.current?.scrollTo({ y: topOf(field) - topOf(form.current), animated: false });
  }, [scrollsToButton, hasKeyboard]);
  return (
    <View style={PreStyles.container}>
      <Title title={title} onLeftClick={onBack} />
      <ScrollView ref={scroll} keyboardShouldPersistTaps="handled">
        <View ref={form} style={styles.form}>
          {children}
          <MainButton
            text={button}
            isPale={!isFilled}
            guard={isFilled ? 1500 : 0}
            onPress={onNext}
            style={styles.button}
          />
        </View>
      </ScrollView>
      <BusyOverlay isBusy={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: PreDimens.p30 },
  button: { marginTop: PreDimens.p40 },
});
