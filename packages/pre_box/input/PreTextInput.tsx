import { GrowingTextInput } from 'dovra-design/core';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { PreColors, PreDimens } from '../resources';
import { PlatformUtils } from '../utils/PlatformUtils';

export interface PreTextInputProps {
  value?: string;
  placeholder?: string;
  placeholderTextColor?: string;
  maxLength?: number;
  onChangeText?: (text: string) => void;
  /** Called for the Enter key. */
  onKeyPress?: () => void;
  /** Applied on iOS only; elsewhere the field has a fixed style. */
  style?: StyleProp<TextStyle>;
  minHeight?: number;
  initialHeight?: number;
}

const { isIOS, isWeb } = PlatformUtils;
const lowest = isIOS() ? PreDimens.p64 : PreDimens.p48;

export function PreTextInput({
  value,
  placeholder,
  placeholderTextColor = PreColors.gray_four,
  maxLength,
  onChangeText,
  onKeyPress,
  style = styles.growing,
  minHeight = lowest,
  initialHeight = lowest,
}: PreTextInputProps) {
  const props: TextInputProps = {
    value,
    placeholder: placeholder || '请输入',
    placeholderTextColor,
    maxLength,
    underlineColorAndroid: PreColors.transparent,
    onChangeText,
    onKeyPress: ({ nativeEvent }) => {
      if (nativeEvent.key === 'Enter') onKeyPress?.();
    },
  };
  if (isIOS()) {
    return <GrowingTextInput {...props} minHeight={minHeight} initialHeight={initialHeight} style={style} />;
  }
  return <TextInput {...props} multiline style={[styles.strip, isWeb() && styles.web]} />;
}

const styles = StyleSheet.create({
  strip: {
    width: PreDimens.fill_width,
    height: PreDimens.p126,
    paddingTop: PreDimens.p20,
    paddingBottom: PreDimens.p10,
    paddingLeft: PreDimens.p40,
    fontSize: PreDimens.p32,
    opacity: 0.9,
    textAlignVertical: 'top',
    backgroundColor: PreColors.white,
  },
  web: { paddingTop: PreDimens.p40 },
  growing: {
    width: PreDimens.fill_width - PreDimens.p140,
    paddingTop: 7,
    paddingBottom: 3,
    paddingLeft: 10,
    fontSize: PreDimens.p26,
    color: PreColors.gray_one,
    backgroundColor: PreColors.white,
  },
});
