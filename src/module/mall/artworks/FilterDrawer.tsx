import { Button } from 'dovra-design';
import { Press, useBackKey } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { looks } from '@/shared/mall/looks';
import { TagSelectGroup } from '../common/TagSelectGroup';
import { store, useStore } from '../store';
import { FILTER_BAR_HEIGHT } from './ArtworkFilterBar';
import './artwork';

export function FilterDrawer({ onClose, onConfirm }: { onClose(): void; onConfirm(): void }) {
  const filter = useStore((root) => root.artwork);
  const { setState, clearFilter } = store.dispatch.artwork;
  useBackKey(true, onClose);
  return (
    <View style={StyleSheet.absoluteFill}>
      <Press aria-label="收起筛选" onPress={onClose} style={looks.fill}>
        <View style={styles.shade} />
      </Press>
      <View style={styles.panel}>
        <ScrollView contentContainerStyle={styles.groups}>
          <Text style={looks.name}>风格类别</Text>
          <TagSelectGroup
            data={filter.styleTypeList}
            keyName="styleName"
            idName="styleId"
            value={filter.styleList}
            onChange={(styleList) => setState({ styleList })}
          />
          <Text style={looks.name}>价格范围</Text>
          <TagSelectGroup
            data={filter.priceSectionList}
            keyName="description"
            idName="id"
            value={filter.priceRangeList}
            onChange={(priceRangeList) => setState({ priceRangeList })}
          />
        </ScrollView>
        <View style={styles.footer}>
          <Button onPress={onConfirm} style={looks.fill}>
            确定
          </Button>
          <Button type="second" onPress={() => clearFilter()} style={looks.fill}>
            重置
          </Button>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shade: { flex: 1, marginTop: FILTER_BAR_HEIGHT, backgroundColor: 'rgba(0,0,0,0.7)' },
  panel: {
    position: 'absolute',
    top: FILTER_BAR_HEIGHT,
    width: '100%',
    height: PreDimens.p772,
    backgroundColor: PreColors.white,
  },
  groups: { gap: PreDimens.p30, paddingHorizontal: PreDimens.p36, paddingVertical: PreDimens.p20 },
  footer: { flexDirection: 'row', gap: PreDimens.p20, padding: PreDimens.p36 },
});
