import { statusBarHeight } from '@kelvra/platform';
import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { looks } from '../components/demandLooks';
import { SubmitDesignImages } from '../SubmitDesignImages';

interface PathChoiceLayerProps {
  visible: boolean;
  onChoose(selectEasyDesign: boolean): void;
  onClose(): void;
}

export const PathChoiceLayer = ({ visible, onChoose, onClose }: PathChoiceLayerProps) => (
  <DialogWindow visible={visible} shade="rgba(0,0,0,0.8)" onBack={onClose} style={styles.layer}>
    <Press aria-label="关闭" onPress={onClose} style={styles.close}>
      <Image source={SubmitDesignImages.close} tintColor={PreColors.white} style={styles.icon} />
    </Press>
    <Text style={[looks.heading, looks.white, styles.title]}>简选or精配.你做主</Text>
    <DebouncedTouchable aria-label="简选" onPress={() => onChoose(true)}>
      <Image source={SubmitDesignImages.easyPath} style={styles.card} />
    </DebouncedTouchable>
    <DebouncedTouchable aria-label="精配" onPress={() => onChoose(false)}>
      <Image source={SubmitDesignImages.detailedPath} style={styles.card} />
    </DebouncedTouchable>
  </DialogWindow>
);

const styles = StyleSheet.create({
  layer: { gap: PreDimens.p48 },
  close: {
    position: 'absolute',
    top: statusBarHeight() + PreDimens.p12,
    right: PreDimens.p20,
    padding: PreDimens.p20,
  },
  icon: { width: PreDimens.p44, height: PreDimens.p44 },
  title: { fontSize: PreDimens.p48 },
  card: { width: PreDimens.p570, height: PreDimens.p388 },
});
