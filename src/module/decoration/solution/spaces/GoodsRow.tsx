import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';

interface GoodsRowProps {
  image?: string;
  /** Rendered over the picture. */
  marks?: ReactNode;
  title?: string;
  lines: (string | undefined)[];
  craft?: string;
  count?: number;
  isGreyed?: boolean;
  onPress(): void;
}

/** A product or a service item of a solution. */
export function GoodsRow({ image, marks, title, lines, craft, count, isGreyed, onPress }: GoodsRowProps) {
  const grey = isGreyed && styles.grey;
  return (
    <DebouncedTouchable onPress={onPress} style={styles.row}>
      <View>
        <Picture source={{ uri: image }} resizeMode="contain" style={styles.picture} />
        {marks}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.title, grey]}>
          {title}
        </Text>
        {[...lines, craft && `工艺：${craft}`].filter(Boolean).map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines keep their places
          <Text key={index} numberOfLines={2} style={[styles.line, grey]}>
            {line}
          </Text>
        ))}
      </View>
      {!!count && <Text style={[styles.line, grey]}>x{count}</Text>}
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p18,
  },
  picture: {
    width: PreDimens.p100,
    height: PreDimens.p100,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: PreColors.line,
  },
  texts: { flex: 1, marginHorizontal: PreDimens.p24 },
  title: { fontSize: PreDimens.p28, fontWeight: 'bold', color: PreColors.tvBlack4 },
  line: { marginTop: PreDimens.p4, fontSize: PreDimens.p24, color: PreColors.warmGrey },
  grey: { color: '#BFBFBF' },
});
