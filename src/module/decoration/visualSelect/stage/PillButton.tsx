import { PreColors } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text } from 'react-native';
import { DebouncedTouchable, type DebouncedTouchableProps } from '@/component/press/DebouncedTouchable';
import { visualColors } from '../visualConstants';

interface PillButtonProps extends DebouncedTouchableProps {
  label: string;
  /** The colour of outline and text. Without it the button is filled. */
  outline?: string;
  isGrey?: boolean;
  isSmall?: boolean;
  icon?: ImageSourcePropType;
  arrow?: ImageSourcePropType;
}

export function PillButton({
  label,
  outline,
  isGrey,
  isSmall,
  icon,
  arrow,
  style,
  ...press
}: PillButtonProps) {
  const isOff = isGrey || press.disabled;
  const color = outline && (isOff ? visualColors.dimmed : outline);
  const look = color
    ? { borderWidth: 1, borderColor: color, backgroundColor: 'rgba(0,0,0,0.25)' }
    : { backgroundColor: isOff ? visualColors.disabled : visualColors.accent };
  return (
    <DebouncedTouchable {...press} style={[styles.pill, look, style, isSmall && styles.smallPill]}>
      {icon && <Image source={icon} style={styles.icon} />}
      <Text
        numberOfLines={1}
        style={[styles.label, isSmall && styles.smallLabel, { color: color ?? PreColors.white }]}
      >
        {label}
      </Text>
      {arrow && <Image source={arrow} style={styles.arrow} />}
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 21,
  },
  smallPill: { paddingHorizontal: 8 },
  label: { flexShrink: 1, fontSize: 14 },
  smallLabel: { fontSize: 12 },
  icon: { width: 24, height: 24 },
  arrow: { width: 10, height: 10, marginLeft: 4 },
});
