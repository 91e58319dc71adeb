import { Keyboard } from 'react-native';

export { PreKeyboardSpacer } from './PreKeyboardSpacer';
export { PreTextInput, type PreTextInputProps } from './PreTextInput';

/** Takes the focus from the text field that has it, which closes the keyboard. */
export const preDismissKeyboard = (): void => Keyboard.dismiss();
