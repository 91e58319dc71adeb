import { type TextProps, Text as ToolkitText } from 'react-native';
import { maxFontSizeMultiplier } from './fontScale';

export const Text = (props: TextProps) => (
  <ToolkitText maxFontSizeMultiplier={maxFontSizeMultiplier} {...props} />
);
