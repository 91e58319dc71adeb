/*
 * Shows the contents of a package in a dialog that its parent opens through a ref. `show` stores
 * the title and list and makes the dialog visible; `close`, the shade, the back key and the close
 * button all just hide it. The parent therefore keeps no state for it.
 */
import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import type { RoomHardSku } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';

/**
 * Shares its name with the component below: as a type it means this handle, as a value the
 * component. That is why a parent can write `useRef<HardSelectionPackageModel>`.
 */
export interface HardSelectionPackageModel {
  show(title?: string, list?: RoomHardSku[] | null): void;
  close(): void;
}

const { p8, p20, p30, p40, p100, p120, p160 } = PreDimens;
/**
 * Two SKUs make the list two rows high; eight make it five rows high and scrollable. A missing
 * list also gets five rows, an empty one none.
 */
const visibleRows = 5;

/**
 * Missing details are filtered out before joining, so a colour and a material without `pvs` are
 * still parted by a single space.
 */
const SkuRow = ({ hardItemHeadImage, hardItemShortName, quantities, color, pvs, material }: RoomHardSku) => (
  <View style={styles.row}>
    <ImageView uri={hardItemHeadImage} defaultImage={DecorateImages.default_img} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={Texts.txtColorBlack1Size14}>
        {hardItemShortName}
        <Text style={Texts.txtColorGray1Size12}>{`  x${quantities ?? ''}`}</Text>
      </Text>
      <Text numberOfLines={2} style={Texts.txtColorGray1Size12}>
        {[color, pvs, material].filter(Boolean).join(' ')}
      </Text>
    </View>
  </View>
);

/** Lists what a package contains. */
export function HardSelectionPackageModel({ ref }: { ref?: Ref<HardSelectionPackageModel> }) {
  // Kept apart from the content, so title and list stay in place while the dialog fades out.
  const [isOpen, setIsOpen] = useState(false);
  // Holds the arguments of `show` as a tuple. They are replaced as a whole, so a call without a
  // list doesn't keep the previous one.
  const [[title, list], setContent] = useState<Parameters<HardSelectionPackageModel['show']>>([]);
  const close = () => setIsOpen(false);
  // Built anew on each render for want of a dependency list. It only calls state setters, so a
  // handle from an earlier render works just the same.
  useImperativeHandle(ref, () => ({
    show(...content) {
      setContent(content);
      setIsOpen(true);
    },
    close,
  }));

  return (
    <DialogWindow
      visible={isOpen}
      animation="fade"
      shade="rgba(0,0,0,0.8)"
      onShadePress={close}
      onBack={close}
      label={title}
    >
      <View style={styles.box}>
        <View style={styles.titleBar}>
          <Text numberOfLines={1} style={Texts.txtColorBlack1Size17Bold}>
            {title}
          </Text>
        </View>
        <ScrollView
          style={[styles.list, { height: p160 * Math.min(list?.length ?? visibleRows, visibleRows) }]}
        >
          {list?.map((sku) => (
            <SkuRow key={`${sku.hardItemShortName} ${sku.color} ${sku.pvs}`} {...sku} />
          ))}
        </ScrollView>
        <Press aria-label="关闭" onPress={close} style={styles.close}>
          <Image source={DecorateImages.ic_tiny_close} style={styles.closeIcon} />
        </Press>
      </View>
    </DialogWindow>
  );
}

/**
 * `row` must keep the p160 height from which the list's height is computed, and `flexGrow: 0`
 * holds the list to that height. The title bar's side padding of p100 matches the close button's
 * width, p30 + p40 + p30, so a long title doesn't run under it.
 */
const styles = StyleSheet.create({
  box: {
    width: PreDimens.fill_width - PreDimens.p180,
    borderRadius: PreDimens.p12,
    backgroundColor: PreColors.white,
  },
  titleBar: {
    height: p100,
    paddingHorizontal: p100,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: PreColors.line,
  },
  list: { flexGrow: 0, marginTop: p20, marginBottom: p30 },
  row: { height: p160, flexDirection: 'row', alignItems: 'center', paddingHorizontal: p30, gap: p20 },
  picture: {
    width: p120,
    height: p120,
    borderWidth: 1,
    borderColor: PreColors.Grey.grey_14,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: p8 },
  close: { position: 'absolute', top: 0, right: 0, padding: p30 },
  closeIcon: { width: p40, height: p40 },
});
