import { Press, useBackKey } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { type Id, sameId } from '@/services';
import * as DnaModuleImages from '../dnaCase/DnaModuleImages';
import type { SearchEntry } from './projectSearch';

interface SearchOverlayProps {
  entries: SearchEntry[];
  selectedId?: Id;
  onEntry(entry: SearchEntry): void;
  onClose(): void;
}

export const SearchOverlay = ({ entries, selectedId, onEntry, onClose }: SearchOverlayProps) => {
  useBackKey(true, onClose);
  return (
    <View style={styles.layer}>
      <Pressable role="button" aria-label="关闭搜索" onPress={onClose} style={styles.shade} />
      <View style={styles.panel}>
        <ScrollView keyboardShouldPersistTaps="handled">
          {withKeys(entries).map(({ item: entry, key }) => {
            const isSelected = sameId(entry.id, selectedId);
            return (
              <Press key={key} role="menuitem" onPress={() => onEntry(entry)} style={styles.row}>
                <Text numberOfLines={1} style={[styles.name, isSelected && styles.selected]}>
                  {entry.name}
                </Text>
                {entry.isRegion ? null : <Image source={DnaModuleImages.right} style={styles.mark} />}
                {isSelected ? <Image source={DnaModuleImages.house_check} style={styles.mark} /> : null}
              </Press>
            );
          })}
        </ScrollView>
      </View>
    </View>
  );
};

const cover = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const styles = StyleSheet.create({
  layer: cover,
  shade: { ...cover, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  panel: { height: PreDimens.fill_height * 0.59, maxHeight: '100%', backgroundColor: PreColors.white },
  row: {
    ...PreStyles.rowCenter,
    height: PreDimens.p100,
    marginHorizontal: PreDimens.p40,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  name: { ...PreStyles.tvBlack28, flex: 1 },
  selected: { color: '#FA8C16' },
  mark: { width: PreDimens.p32, height: PreDimens.p32 },
});
