import { Colors, Dimens } from 'dovra-design';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

interface CountBadgeProps {
  count?: number;
  style?: StyleProp<ViewStyle>;
}

/** In Chinese fonts a dot is as wide as any character, so each one gets a narrower box. */
const Dot = () => (
  <View style={styles.dot}>
    <Text style={styles.text}>·</Text>
  </View>
);

/** An unread count at its parent's upper right corner; hidden at 0. */
export function CountBadge({ count = 0, style }: CountBadgeProps) {
  if (count <= 0) return null;
  return (
    <View style={[styles.badge, count > 9 && styles.wide, style]}>
      {count > 99 ? (
        <>
          <Dot />
          <Dot />
          <Dot />
        </>
      ) : (
        <Text style={styles.text}>{count}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -Dimens.p10,
    right: -Dimens.p10,
    width: Dimens.p30,
    height: Dimens.p30,
    borderRadius: Dimens.p15,
    borderWidth: Dimens.p1,
    borderColor: Colors.White,
    backgroundColor: '#FF462B',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: Dimens.p8, alignItems: 'center' },
  wide: { right: -Dimens.p15, width: Dimens.p40 },
  text: { color: Colors.White, fontSize: Dimens.p20, fontWeight: 'bold' },
});
