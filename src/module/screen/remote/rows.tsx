/*
 * Provides the building blocks of the settings pages: a switch, a row with a label and its value,
 * and a row for a timer. None of them holds state. Values come in through props and a press only
 * calls back, so nothing changes on screen until the owner passes a new value. `rowStyle` gives
 * these rows and the ones built in other files the same look.
 */
import { Colors, Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens, PreTouchView } from 'pre_box';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { looks } from '../components/looks';

interface ToggleProps {
  label: string;
  value: boolean;
  onValueChange(value: boolean): void;
}

/**
 * Hands over the opposite of `value` on a press. The knob has no position of its own: the track
 * aligns it to the end when on and leaves it at the start when off. As the switch contains no
 * text, `label` is its only name for screen readers and tests.
 */
export const Toggle = ({ label, value, onValueChange }: ToggleProps) => (
  <Press
    role="switch"
    aria-label={label}
    aria-checked={value}
    onPress={() => onValueChange(!value)}
    style={[styles.track, value && styles.trackOn]}
  >
    <View style={styles.knob} />
  </Press>
);

const Arrow = () => <Icon name="enter" size={PreDimens.p26} color={Colors.LightDark} />;

interface SettingRowProps {
  label: string;
  content?: string;
  action(): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A long value is cut to one line and shrinks, while the label keeps its width. `style` comes
 * after `rowStyle`, so a caller can override it, for example to drop the line under the last row.
 */
export const SettingRow = ({ label, content, action, style }: SettingRowProps) => (
  <PreTouchView onPress={action} style={[rowStyle, style]}>
    <Text style={looks.text}>{label}</Text>
    <View style={[looks.inline, styles.value]}>
      <Text numberOfLines={1} style={[looks.text, styles.content]}>
        {content}
      </Text>
      <Arrow />
    </View>
  </PreTouchView>
);

interface TimerRowProps {
  title: string;
  subTitle: string;
  isOpen: boolean;
  isEditing: boolean;
  /**
   * Called only in edit mode, and `onSyncPress` only outside it.
   */
  action(): void;
  onSyncPress(isOpen: boolean): void;
}

export function TimerRow({ title, subTitle, isOpen, isEditing, action, onSyncPress }: TimerRowProps) {
  const texts = (
    <View>
      <Text style={[looks.text, styles.time]}>{title}</Text>
      <Text style={looks.note}>{subTitle}</Text>
    </View>
  );
  // In edit mode the whole row is one button and has no switch; otherwise the switch alone reacts.
  // One press can thus never both open a schedule and flip it. `styles.timer` follows `rowStyle`
  // so that its greater height wins.
  return isEditing ? (
    <PreTouchView onPress={action} style={[rowStyle, styles.timer]}>
      {texts}
      <Arrow />
    </PreTouchView>
  ) : (
    <View style={[rowStyle, styles.timer]}>
      {texts}
      <Toggle label={title} value={isOpen} onValueChange={onSyncPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: PreDimens.p108, paddingHorizontal: PreDimens.p28, backgroundColor: Colors.White },
  value: { flexShrink: 1, marginLeft: PreDimens.p30 },
  content: { flexShrink: 1, color: Colors.LightDark },
  timer: { height: PreDimens.p160 },
  time: { fontSize: PreDimens.p48 },
  track: {
    width: PreDimens.p96,
    padding: PreDimens.p4,
    borderRadius: PreDimens.p28,
    backgroundColor: Colors.Grey,
  },
  trackOn: { alignItems: 'flex-end', backgroundColor: Colors.Orange },
  knob: {
    width: PreDimens.p48,
    height: PreDimens.p48,
    borderRadius: PreDimens.p24,
    backgroundColor: Colors.White,
  },
});

/**
 * Reads `styles.row` while the module loads, so it must stand below `styles`. The components above
 * use it only when they render. Being an array, it can be nested in other style arrays, which
 * React Native flattens.
 */
export const rowStyle = [looks.spread, looks.underlined, styles.row];
