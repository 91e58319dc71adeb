import { PreColors, PreDimens } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { colors, looks } from '@/shared/goodsOrder/looks';

export interface OrderButtonLook {
  label: string;
  look?: keyof typeof faces;
  icon?: ImageSourcePropType;
}

export function OrderButton({ label, look = 'grey', icon, onPress }: OrderButtonLook & { onPress(): void }) {
  const { color, ...box } = faces[look];
  return (
    <DebouncedTouchable
      aria-label={label}
      hitSlop={{ top: 5, bottom: 5 }}
      onPress={onPress}
      style={[styles.button, box]}
    >
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <Text style={[looks.text, { color }]}>{label}</Text>
    </DebouncedTouchable>
  );
}

const faces = {
  text: { color: colors.grey, borderWidth: 0, paddingHorizontal: 0 },
  grey: { color: colors.black, borderColor: PreColors.gray_four },
  outlined: { color: colors.amber, borderColor: colors.amber },
  filled: { color: PreColors.white, borderColor: colors.amber, backgroundColor: colors.amber },
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p8,
    height: PreDimens.p60,
    paddingHorizontal: PreDimens.p26,
    borderWidth: 1,
    borderRadius: PreDimens.p30,
  },
  icon: { width: PreDimens.p30, height: PreDimens.p30 },
});
