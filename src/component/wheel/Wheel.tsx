import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';

interface WheelProps {
  labels: readonly string[];
  initialIndex: number;
  rowHeight?: number;
  /** Called as soon as another row stands in the middle, or is pressed. */
  onChange: (index: number) => void;
}

const rowsAround = 2;

/** One column of a wheel picker: the row in the middle is the chosen one. */
export function Wheel({ labels, initialIndex, rowHeight = 42, onChange }: WheelProps) {
  const list = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(initialIndex);
  /** The pressed row, as long as the wheel turns to it. */
  const aim = useRef<number>(undefined);

  const turnTo = (index: number, animated: boolean) =>
    list.current?.scrollTo({ y: index * rowHeight, animated });
  const choose = (index: number) => {
    if (index === current) return;
    setCurrent(index);
    onChange(index);
  };
  const press = (index: number) => {
    aim.current = index;
    turnTo(index, true);
    choose(index);
  };
  const follow = (offset: number) => {
    if (aim.current !== undefined) return;
    choose(Math.min(labels.length - 1, Math.max(0, Math.round(offset / rowHeight))));
  };
  const rest = (offset: number) => {
    aim.current = undefined;
    follow(offset);
  };
  const margin = rowHeight * rowsAround;
  const row = [styles.row, { height: rowHeight }];
  return (
    <View style={[styles.wheel, { height: rowHeight + 2 * margin }]}>
      <View style={[styles.middle, { top: margin, height: rowHeight }]} />
      <ScrollView
        ref={list}
        onLayout={() => turnTo(current, false)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        onScrollBeginDrag={({ nativeEvent }) => rest(nativeEvent.contentOffset.y)}
        onMomentumScrollEnd={({ nativeEvent }) => rest(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        style={styles.list}
        contentContainerStyle={{ paddingVertical: margin }}
      >
        {labels.map((label, index) => (
          <Press key={label} onPress={() => press(index)} style={row}>
            <Text numberOfLines={1} style={[styles.label, index === current && styles.chosen]}>
              {label}
            </Text>
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

// Browsers know no `snapToInterval`, and phones ignore these.
const snap = { scrollSnapType: 'y mandatory' } as ViewStyle;
const snapPlace = { scrollSnapAlign: 'center' } as ViewStyle;

const styles = StyleSheet.create({
  wheel: { flex: 1 },
  middle: { position: 'absolute', left: 0, right: 0, backgroundColor: PreColors.Grey.grey_16 },
  list: snap,
  row: { ...snapPlace, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: PreDimens.p30, color: PreColors.Grey.grey_15 },
  chosen: { fontSize: PreDimens.p34, color: PreColors.tvBlack4 },
});
