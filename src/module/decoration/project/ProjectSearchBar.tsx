import { Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import type { Ref } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import * as DnaModuleImages from '../dnaCase/DnaModuleImages';
import type { SearchState } from './projectSearch';

interface ProjectSearchBarProps {
  state: SearchState<unknown>;
  placeholder: string;
  inputRef: Ref<TextInput>;
  onToggle(): void;
  onFocus(): void;
  onChangeText(text: string): void;
}

export const ProjectSearchBar = ({
  state,
  placeholder,
  inputRef,
  onToggle,
  onFocus,
  onChangeText,
}: ProjectSearchBarProps) => (
  <View style={styles.band}>
    <View style={styles.box}>
      <Press aria-expanded={state.isShowList} onPress={onToggle} style={styles.group}>
        <Text numberOfLines={1} style={styles.groupName}>
          {state.selectCompanyName}
        </Text>
        <Image source={state.isShowList ? DnaModuleImages.up : DnaModuleImages.under} style={styles.arrow} />
      </Press>
      <View style={styles.divider} />
      <TextInput
        ref={inputRef}
        value={state.queryText}
        placeholder={placeholder}
        placeholderTextColor={PreColors.Grey.grey_23}
        returnKeyType="search"
        onFocus={onFocus}
        onChangeText={onChangeText}
        style={styles.input}
      />
      {state.isChangeState && state.queryText ? (
        <Press aria-label="清除" onPress={() => onChangeText('')} style={styles.clear}>
          <Icon name="tinyclose" size={PreDimens.p28} color={PreColors.warmGrey} />
        </Press>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: { ...PreStyles.center, height: PreDimens.p120, backgroundColor: PreColors.white },
  box: {
    ...PreStyles.rowCenter,
    width: PreDimens.fill_width - PreDimens.p80,
    height: PreDimens.p80,
    borderRadius: PreDimens.p8,
    backgroundColor: '#f6f6f6',
  },
  group: {
    ...PreStyles.centerRow,
    width: PreDimens.p200,
    height: '100%',
    paddingHorizontal: PreDimens.p16,
    gap: PreDimens.p8,
  },
  groupName: { ...PreStyles.tvBlack28, flexShrink: 1 },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
  divider: { ...PreStyles.lineVertical, height: PreDimens.p40 },
  input: {
    ...PreStyles.tvBlack28,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: PreDimens.p20,
    paddingVertical: 0,
  },
  clear: { padding: PreDimens.p20 },
});
