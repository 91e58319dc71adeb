import { Children, type ReactNode, useState } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { isText } from '../core/isText';
import { Press } from '../core/Press';
import { Colors } from '../resources/Colors';
import { Dimens } from '../resources/Dimens';
import circle from './images/circle.png';
import emptyCircle from './images/circle_b.png';
import square from './images/square.png';
import emptySquare from './images/square_b.png';

export interface CheckBoxProps {
  /** "primary": picture and label, "agree": always the square picture, "label": a pill. */
  type?: string;
  icon?: string;
  iconSize?: number;
  /** A boolean makes the box controlled; anything else leaves it uncontrolled. */
  checked?: boolean | null;
  onChange?: (checked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  checkedStyle?: StyleProp<ViewStyle>;
  uncheckStyle?: StyleProp<ViewStyle>;
  checkedTextStyle?: StyleProp<TextStyle>;
  uncheckTextStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function CheckBox({
  type = 'primary',
  icon = 'circle',
  iconSize = Dimens.p56,
  checked,
  onChange,
  style,
  checkedStyle = { backgroundColor: Colors.Gold },
  uncheckStyle = { backgroundColor: 'white' },
  checkedTextStyle = { color: 'white' },
  uncheckTextStyle = { color: Colors.Gold },
  children,
}: CheckBoxProps) {
  const [checkState, setCheckState] = useState(false);
  const isControlled = typeof checked === 'boolean';
  const isOn = isControlled ? checked : checkState;
  const toggle = () => {
    onChange?.(!isOn);
    if (!isControlled) setCheckState(!isOn);
  };
  const label = isText(children) ? Children.toArray(children).join('') : undefined;

  if (type === 'label') {
    return (
      <Press
        role="checkbox"
        aria-checked={isOn}
        onPress={toggle}
        pressedStyle={{ opacity: 0.85 }}
        style={[styles.pill, style, isOn ? checkedStyle : uncheckStyle]}
      >
        {label ? <Text style={isOn ? checkedTextStyle : uncheckTextStyle}>{label}</Text> : children}
      </Press>
    );
  }
  if (type !== 'primary' && type !== 'agree') return <View />;

  const [on, off] = type === 'primary' && icon === 'circle' ? [circle, emptyCircle] : [square, emptySquare];
  return (
    <View style={[styles.row, style]}>
      <Press role="checkbox" aria-checked={isOn} aria-label={label} onPress={toggle} style={styles.picture}>
        <Image source={isOn ? on : off} style={{ width: iconSize, height: iconSize }} />
      </Press>
      {label ? <Text style={styles.label}>{label}</Text> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingVertical: Dimens.p10, paddingHorizontal: Dimens.p30, borderRadius: Dimens.p30 },
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { padding: 10 },
  label: { flexShrink: 1 },
});
