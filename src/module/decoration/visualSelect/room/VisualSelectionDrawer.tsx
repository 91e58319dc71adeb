import { Press, useBackKey } from 'dovra-design/core';
import { PreColors, PreImage } from 'pre_box';
import { Animated, Easing, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { sameId } from '@/services';
import type { SoftItem, SoftSku } from '../../decorate/types';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import { defaultOf, isDrawableRow, priceDifference, replaceRecord, selectedOf } from './roomSelection';
import { useSlide } from './useSlide';

interface DrawerProps {
  width: number;
  left: number;
  top: number;
  isOpen: boolean;
  selectionInfo?: SoftItem;
  replaceInfo?: SoftItem;
  onReplaceCallBack(record: SoftItem): void;
  onClose(): void;
}

const [opening, closing] = [Easing.inOut(Easing.poly(4)), Easing.inOut(Easing.quad)];
const handleWidth = 22;

/** The furniture that one category offers. */
export function VisualSelectionDrawer({
  width,
  left,
  top,
  isOpen,
  selectionInfo,
  replaceInfo,
  onReplaceCallBack,
  onClose,
}: DrawerProps) {
  const translateX = useSlide(
    isOpen ? 0 : -(left + width + handleWidth),
    isOpen ? 300 : 500,
    isOpen ? opening : closing,
  );
  const skus = selectionInfo?.furnitureList?.filter(Boolean);
  useBackKey(isOpen && Boolean(skus?.length), onClose);
  if (!selectionInfo || !skus?.length) return null;
  const designed = defaultOf(selectionInfo, replaceInfo);

  const renderRow = (sku: SoftSku) => {
    const isSelected = sameId(sku.skuId, selectedOf(selectionInfo, replaceInfo)?.skuId);
    const isDrawable = isDrawableRow(selectionInfo, sku);
    const choose = () => {
      if (isSelected) return;
      onReplaceCallBack(replaceRecord(selectionInfo, replaceInfo, sku));
      onClose();
    };
    return (
      <Press
        key={sku.skuId}
        role="radio"
        aria-label={sku.furnitureName}
        aria-checked={isSelected}
        onPress={choose}
      >
        <View style={styles.row}>
          <PreImage uri={sku.smallImage} style={styles.picture} />
          <View style={styles.texts}>
            <View style={styles.brandRow}>
              <Text style={styles.brand}>{sku.brand}</Text>
              {isDrawable && <Image source={Images.drawable} style={styles.mark} />}
            </View>
            <Text style={styles.text}>
              {[sku.styleName, sku.color, sku.lastCategoryName].filter(Boolean).join(' ')}
            </Text>
            <Text style={styles.text}>{sku.itemSize}</Text>
            {sameId(sku.skuId, designed?.skuId) ? (
              <Text style={styles.standard}>标配</Text>
            ) : (
              <Text style={styles.text}>
                选配差价 <Text style={styles.price}>{priceDifference(sku, designed)}</Text>
              </Text>
            )}
          </View>
          {isSelected && <Image source={Images.check} style={styles.mark} />}
        </View>
        {!isDrawable && <Text style={styles.strip}>该家具暂不支持查看实时搭配效果</Text>}
      </Press>
    );
  };

  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.drawer, { left, top, transform: [{ translateX }] }]}>
      <View style={[styles.panel, { width }]}>
        <Text style={styles.header}>
          {skus.filter(({ visibleFlag }) => visibleFlag === 1).length}件{selectionInfo.category}可查看搭配效果
        </Text>
        <ScrollView key={selectionInfo.superKey} contentContainerStyle={styles.rows}>
          {skus.map(renderRow)}
        </ScrollView>
      </View>
      <Press aria-label="收起" style={styles.handle} onPress={onClose}>
        <Image source={Images.back} style={styles.mark} />
      </Press>
    </Animated.View>
  );
}

const dark = 'rgba(20,20,20,0.82)';

const styles = StyleSheet.create({
  drawer: { position: 'absolute', bottom: 0, flexDirection: 'row', pointerEvents: 'box-none' },
  panel: { paddingHorizontal: 12, backgroundColor: dark },
  header: { fontSize: 13, lineHeight: 42, color: visualColors.lightText },
  rows: { gap: 20, paddingBottom: 60 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 76, height: 76, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  brandRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  brand: { fontSize: 14, fontWeight: 'bold', color: PreColors.white },
  text: { fontSize: 11, color: visualColors.lightText },
  price: { fontSize: 13, color: visualColors.accent },
  standard: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 17,
    color: PreColors.white,
    backgroundColor: PreColors.gray_two,
  },
  mark: { width: 16, height: 16 },
  strip: {
    marginTop: 6,
    fontSize: 11,
    lineHeight: 22,
    textAlign: 'center',
    color: visualColors.lightText,
    backgroundColor: PreColors.Black.black_1,
  },
  handle: {
    alignSelf: 'center',
    width: handleWidth,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: dark,
  },
});
