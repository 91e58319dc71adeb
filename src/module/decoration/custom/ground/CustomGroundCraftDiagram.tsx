import { useBackKey } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { BarMetrics } from '@/component/title/BarMetrics';
import { DecorateImages } from '../../res/DecorateImages';
import { SkuPicture } from '../../sku/components/ChoiceRow';
import { closedDiagram } from './customGroundState';
import { ground, useGround } from './useGround';

export function CustomGroundCraftDiagram() {
  const { visible, processImage, processDesc } = useGround().areaModalVisibleInfo;
  const close = () => ground.setAreaModalVisibleInfo(closedDiagram);
  useBackKey(visible, close);
  if (!visible) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>工艺图示</Text>
        <DebouncedTouchable aria-label="关闭" onPress={close} style={styles.close}>
          <Image source={DecorateImages.close_white} style={styles.closeIcon} />
        </DebouncedTouchable>
      </View>
      <SkuPicture uri={processImage} style={styles.picture} />
      <Text style={styles.description}>{processDesc}</Text>
    </View>
  );
}

const { fill_width, p20, p28, p30, p34, p40, p180 } = PreDimens;

const styles = StyleSheet.create({
  layer: { zIndex: 1000, paddingTop: BarMetrics.statusBarHeight, backgroundColor: PreColors.bgBlackDark },
  titleRow: { height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: p34, fontWeight: 'bold', color: PreColors.white },
  close: { position: 'absolute', left: 0, paddingHorizontal: p30, paddingVertical: p20 },
  closeIcon: { width: p40, height: p40 },
  picture: { width: fill_width, height: fill_width, marginTop: p180 },
  description: {
    position: 'absolute',
    left: p30,
    right: p30,
    bottom: p40,
    fontSize: p28,
    color: PreColors.white,
  },
});
