import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useSpring } from './useSpring';

export const AnimatedTabbarStatus = { THREED: 'THREED', VIDEO: 'VIDEO', PICTURE: 'PICTURE' } as const;

interface AnimatedTabbarProps {
  tabs: { name: string }[];
  index: number;
  onChange(index: number): void;
}

const cell = { width: PreDimens.p90, height: PreDimens.p52, borderRadius: PreDimens.p26 };

/** A pill of tabs whose highlight slides to the current one. */
export function AnimatedTabbar({ tabs, index, onChange }: AnimatedTabbarProps) {
  const translateX = useSpring(index * cell.width);
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.highlight, { transform: [{ translateX }] }]} />
      {tabs.map(({ name }, at) => (
        <Press
          key={name}
          role="tab"
          aria-selected={at === index}
          onPress={() => onChange(at)}
          style={[PreStyles.center, cell]}
        >
          <Text style={styles.name}>{name}</Text>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderRadius: cell.borderRadius, backgroundColor: 'rgba(0,0,0,0.4)' },
  highlight: { ...cell, position: 'absolute', backgroundColor: PreColors.Orange.orange_2 },
  name: { fontSize: PreDimens.p24, color: PreColors.white },
});
