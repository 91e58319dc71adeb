import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { PreDimens, PreStyles } from '../resources';
import { AnimLoadingComponent } from '../toast';
import { PreTouchLayout } from './PreTouchLayout';

export interface ButtonLook {
  pressColor: ColorValue;
  box: ViewStyle;
  label: TextStyle;
  /** Whether the caller's style is merged into the box's. */
  takesStyle?: boolean;
  /** The caller chooses the press colour; the label colour only where there is no spinner. */
  takesColors?: boolean;
  hasSpinner?: boolean;
}

export interface LookButtonProps {
  look: ButtonLook;
  text?: string;
  onClick?: () => void;
  /** Milliseconds after a press in which further presses are ignored. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  /** Buttons with a spinner stay pressable. */
  disable?: boolean;
  textColor?: ColorValue;
  underlayColor?: ColorValue;
  ref?: Ref<LookButton>;
}

export interface LookButton {
  /** The spinner of a busy button stops and stays in view. */
  stopAnim(): void;
}

/** The base of the text buttons that pick their look by name. */
export function LookButton({
  look,
  text,
  onClick,
  delay,
  style,
  disable,
  textColor,
  underlayColor,
  ref,
}: LookButtonProps) {
  const spinner = useRef<AnimLoadingComponent>(null);
  useImperativeHandle(ref, () => ({ stopAnim: () => spinner.current?.stopAnimation() }), []);
  const color = look.takesColors && !look.hasSpinner && textColor ? { color: textColor } : null;
  const label = <Text style={[look.label, color]}>{text}</Text>;
  return (
    <PreTouchLayout
      onPress={onClick}
      delay={delay}
      disable={disable && !look.hasSpinner}
      underlayColor={(look.takesColors && underlayColor) || look.pressColor}
      style={[PreStyles.center, look.box, look.takesStyle && style]}
    >
      {look.hasSpinner ? (
        <View style={PreStyles.centerRow}>
          <AnimLoadingComponent ref={spinner} />
          <View style={styles.label}>{label}</View>
        </View>
      ) : (
        label
      )}
    </PreTouchLayout>
  );
}

const styles = StyleSheet.create({ label: { marginLeft: PreDimens.p14 } });
