import { phoneOS } from '@kelvra/platform';
import { Picture, p } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { sameId } from '@/services';
import type { HardSku } from '../../decorate/types';
import { isAddOn, withChildren } from '../model/categories';
import { useVisual, visual } from '../model/visualSelectModel';
import { skuRequestItem } from '../model/visualState';
import { PillButton } from '../stage/PillButton';
import type { Category, SkuEntry } from '../types';
import * as Images from '../VisualSelectImages';
import { visualEvents } from '../visualEvents';
import { DialogLayer } from './PromptBox';
import { dialogPrice, priceOf, toggleChild } from './panelRules';
import { PriceTag } from './SkuGrid';

const [padding, gap, optionsWidth] = [14, 14, 190];

function ChildrenDialog({ item, sku }: { item: Category; sku: SkuEntry }) {
  const window = useWindowDimensions();
  const [selectedArr, setSelectedArr] = useState(sku.processSelected?.selectChildHardItemList ?? []);
  const height = Math.min(window.width, window.height) - 92;
  const side = 0.75 * height;
  const usualWidth = phoneOS() === 'android' ? p(968) : Math.max(window.width, window.height) - 390;
  // An iPhone's usual width leaves less than two columns beside the picture.
  const width = Math.max(usualWidth, side + gap + optionsWidth + 2 * padding);
  const close = () => visual.close('childrenSkuModalInfo');

  const submit = () => {
    const children = selectedArr.map((child) => ({
      ...child,
      processSelected: child.hardProcessList?.[0] ?? child.processSelected,
    }));
    visualEvents.selectSku({ op_type: '添加' });
    (isAddOn(item) ? visual.hardItemAdd : visual.skuItemSelect)(withChildren(sku, children));
    close();
  };

  const renderOption = (option: HardSku) => {
    const isChosen = selectedArr.some((each) => sameId(each.hardSelectionId, option.hardSelectionId));
    return (
      <DebouncedTouchable
        key={option.hardSelectionId}
        role="checkbox"
        aria-checked={isChosen}
        style={styles.option}
        onPress={() => setSelectedArr(toggleChild(selectedArr, option))}
      >
        <View>
          <Picture source={{ uri: option.headImage }} style={styles.optionPicture} />
          <Image source={isChosen ? Images.check_box_origin : Images.check_box_gray} style={styles.check} />
          <PriceTag text={dialogPrice(option.hardProcessList?.[0]?.price)} />
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {option.hardSelectionName}
        </Text>
      </DebouncedTouchable>
    );
  };

  return (
    <DialogLayer
      title={sku.processSelected?.processName ?? sku.hardSelectionName}
      style={{ width, height }}
      onClose={close}
    >
      <View style={styles.body}>
        <View style={{ width: side, height: side }}>
          <Picture source={{ uri: sku.headImage }} style={styles.picture} />
          <PriceTag text={dialogPrice(priceOf(item, sku))} />
        </View>
        <View style={styles.choice}>
          <Text style={styles.hint}>还可以添加</Text>
          <ScrollView contentContainerStyle={styles.options}>
            {sku.processSelected?.hardItemSelection?.map(renderOption)}
          </ScrollView>
          <PillButton label="选这个" style={styles.submit} onPress={submit} />
        </View>
      </View>
    </DialogLayer>
  );
}

/** Picks a SKU together with what may be added to it, such as a heating and its boiler. */
export function VisualChildrenSkuSelect() {
  const { childrenSkuModalVisible, data } = useVisual((state) => state.childrenSkuModalInfo);
  const item = useVisual(skuRequestItem);
  return childrenSkuModalVisible && item ? <ChildrenDialog item={item} sku={data} /> : null;
}

const styles = StyleSheet.create({
  body: { flex: 1, flexDirection: 'row', gap, paddingHorizontal: padding, paddingVertical: 12 },
  picture: { flex: 1, borderRadius: 8, backgroundColor: PreColors.gray_five },
  choice: { flex: 1 },
  hint: { marginBottom: 8, fontSize: 13, color: PreColors.gray_three },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, width: optionsWidth },
  option: { width: 90 },
  optionPicture: { width: 90, height: 90, borderRadius: 6, backgroundColor: PreColors.gray_five },
  check: { position: 'absolute', top: 4, right: 4, width: 18, height: 18 },
  name: { marginTop: 4, fontSize: 11, color: PreColors.tvBlack },
  submit: { alignSelf: 'flex-end', width: 110 },
});
