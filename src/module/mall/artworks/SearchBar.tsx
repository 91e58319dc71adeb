import { PreDimens, PreTouchView } from 'pre_box';
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { BarMetrics } from '@/component/title';
import { colors, looks } from '@/shared/mall/looks';
import { MallImages } from '../MallImages';

interface SearchBarProps {
  /** Milliseconds after the last change until `onChangeText` is called. */
  debounce: number;
  onChangeText(text: string): void;
  onSubmit(text: string): void;
  onCancelClick(): void;
}

export function SearchBar({ debounce, onChangeText, onSubmit, onCancelClick }: SearchBarProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (
    <View style={[looks.row, styles.bar]}>
      <View style={[looks.row, styles.field]}>
        <Image source={MallImages.search} tintColor={colors.grey} style={looks.icon} />
        <TextInput
          autoFocus
          placeholder="请输入搜索关键词"
          aria-label="搜索关键词"
          placeholderTextColor={colors.grey}
          returnKeyType="search"
          onChangeText={(text) => {
            clearTimeout(timer.current);
            timer.current = setTimeout(() => onChangeText(text), debounce);
          }}
          onSubmitEditing={({ nativeEvent }) => {
            clearTimeout(timer.current);
            onSubmit(nativeEvent.text);
          }}
          style={[looks.text, styles.input]}
        />
      </View>
      <PreTouchView onPress={onCancelClick} style={styles.cancel}>
        <Text style={looks.text}>取消</Text>
      </PreTouchView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: PreDimens.p88, marginTop: BarMetrics.statusBarHeight, paddingLeft: PreDimens.p30 },
  field: {
    flex: 1,
    paddingHorizontal: PreDimens.p24,
    borderRadius: PreDimens.p32,
    backgroundColor: colors.ground,
  },
  input: { flex: 1, height: PreDimens.p64, padding: 0 },
  cancel: { padding: PreDimens.p20, paddingRight: PreDimens.p30 },
});
