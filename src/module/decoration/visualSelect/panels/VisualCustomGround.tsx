import { Picture } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { sameId } from '@/services';
import { tiling } from '../../decorate/kinds/tiling';
import { useVisual, visual } from '../model/visualSelectModel';
import { findTiling } from '../model/visualState';
import { PillButton } from '../stage/PillButton';
import { visualColors } from '../visualConstants';

/** The parts of a tiled floor. Each opens its own SKU list beside this panel. */
export function VisualCustomGround() {
  const floor = useVisual((state) => findTiling(state, state.customGroundModalInfo.primaryKey));
  const openPartId = useVisual((state) => state.openCategory?.defaultItemId);
  if (!floor) return null;
  return (
    <View style={[styles.panel, { right: openPartId == null ? 20 : 238 }]}>
      <Text style={styles.title}>{floor.hardItemName}</Text>
      {floor.putieHardItemList?.map((part) => {
        const sku = part.hardItemSelected ?? part.hardItemDefault;
        const isOpen = sameId(part.defaultItemId, openPartId);
        return (
          <DebouncedTouchable
            key={part.superKey}
            aria-label={part.hardItemName}
            aria-selected={isOpen}
            style={styles.part}
            onPress={() => isOpen || visual.spaceHardCategoryClick(part)}
          >
            <Picture source={{ uri: sku?.smallImage }} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={[styles.name, isOpen && styles.open]}>{part.hardItemName}</Text>
              <Text numberOfLines={1} style={styles.sku}>
                {sku?.hardSelectionName}
              </Text>
            </View>
          </DebouncedTouchable>
        );
      })}
      <PillButton
        label="恢复标配"
        outline={PreColors.white}
        disabled={tiling.isDefault(floor)}
        onPress={() => visual.hardItemReplaceRestore(floor)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 62,
    width: 190,
    gap: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: visualColors.panel,
  },
  title: { fontSize: 14, fontWeight: 'bold', color: PreColors.white },
  part: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 44, height: 44, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 13, color: PreColors.white },
  open: { color: visualColors.accent },
  sku: { fontSize: 11, color: visualColors.lightText },
});
