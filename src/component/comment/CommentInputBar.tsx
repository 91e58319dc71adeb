import { keepsKeyboard } from '@kelvra/platform';
import { GrowingTextInput } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreDimens, PreKeyboardSpacer, PreTouchLayout } from 'pre_box';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { ResImages } from '../res';

interface CommentInputBarProps {
  customPlaceholder?: string;
  /** Called with the text when the user sends it. */
  onInputCallBack?: (text: string) => void;
  /** Called each time the keyboard closes, whatever it was typing into. */
  onKeyboardDidHide?: () => void;
  autoFocus?: boolean;
  ref?: Ref<CommentInputBar>;
}

export type CommentInputBar = GrowingTextInput;

/**
 * A text input that sits on top of the open keyboard. The page positions it below its own bottom edge, by the
 * spacing that the bar gets while the keyboard is open, so it is off screen while that is closed.
 */
export function CommentInputBar({
  customPlaceholder,
  onInputCallBack,
  onKeyboardDidHide,
  autoFocus = false,
  ref,
}: CommentInputBarProps) {
  const field = useRef<GrowingTextInput>(null);
  const text = useRef('');
  const [isTyping, setIsTyping] = useState(false);
  const newestHide = useRef(onKeyboardDidHide);
  newestHide.current = onKeyboardDidHide;
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => {
      setIsTyping(false);
      newestHide.current?.();
    });
    return () => subscription.remove();
  }, []);
  useEffect(() => {
    if (autoFocus) field.current?.focus();
  }, [autoFocus]);

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    clear() {
      field.current?.clear();
      text.current = '';
    },
  }));

  return (
    <View>
      <View style={styles.strip}>
        <GrowingTextInput
          ref={field}
          minHeight={PlatformUtils.isIOS() ? PreDimens.p64 : PreDimens.p48}
          maxHeight={70}
          maxLength={120}
          placeholder={customPlaceholder}
          placeholderTextColor="#C0C0C0"
          underlineColorAndroid={PreColors.transparent}
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          onChangeText={(next) => {
            text.current = next;
          }}
          style={styles.input}
        />
        <PreTouchLayout
          {...keepsKeyboard}
          aria-label="发送"
          onPress={() => onInputCallBack?.(text.current)}
          underlayColor={PreColors.transparent}
          style={styles.send}
        >
          <Image source={ResImages.icon_send} style={styles.sendIcon} />
        </PreTouchLayout>
      </View>
      <PreKeyboardSpacer topSpacing={PreDimens.p200} isTyping={isTyping} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p20,
    backgroundColor: PreColors.gray_five,
  },
  input: {
    width: PreDimens.fill_width - PreDimens.p140,
    paddingHorizontal: PreDimens.p20,
    paddingVertical: PreDimens.p8,
    fontSize: PreDimens.p26,
    color: PreColors.gray_one,
    backgroundColor: PreColors.white,
  },
  send: { position: 'absolute', right: PreDimens.p40, bottom: PreDimens.p30 },
  sendIcon: { width: 21, height: 21 },
});
