import { BarPicture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DashLine } from '@/component/basic/DashLine';
import { DebouncedTouchable } from '@/component/press';
import type { PlanList } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import ruler from '../images/ruler.png';

export const TopTips = ({ onClose }: { onClose(): void }) => (
  <View style={[PreStyles.rowCenter, styles.tips]}>
    <Text numberOfLines={2} style={styles.tipText}>
      如果您想重新搭配方案草稿，打开专属方案后进行个性化选配即可
    </Text>
    <BarPicture label="关闭提示" source={DecorateImages.close} style={styles.close} onPress={onClose} />
  </View>
);

export const PlanFooter = ({ link, onPress }: { link: PlanList['solutionBottomVo']; onPress(): void }) => (
  <View style={styles.footer}>
    <DashLine len={50} />
    <Image source={ruler} style={styles.ruler} />
    <View style={PreStyles.centerRow}>
      <Text style={styles.lead}>{link?.textInfo}</Text>
      <DebouncedTouchable time={1500} hitSlop={PreDimens.p20} onPress={onPress}>
        <Text style={[styles.lead, styles.link]}>{link?.jumpTextInfo}</Text>
      </DebouncedTouchable>
    </View>
  </View>
);

const styles = StyleSheet.create({
  tips: { paddingLeft: PreDimens.p30, backgroundColor: PreColors.Orange.orange_12 },
  tipText: {
    flex: 1,
    marginVertical: PreDimens.p14,
    fontSize: PreDimens.p24,
    color: PreColors.Orange.orange_4,
  },
  close: { width: PreDimens.p36, height: PreDimens.p36, margin: PreDimens.p24 },
  footer: { paddingHorizontal: PreDimens.p30, paddingBottom: PreDimens.p80 },
  ruler: {
    width: PreDimens.p100,
    height: PreDimens.p72,
    alignSelf: 'center',
    marginTop: PreDimens.p36,
    marginBottom: PreDimens.p16,
  },
  lead: { fontSize: PreDimens.p26, color: PreColors.warmGrey },
  link: { color: PreColors.Orange.orange_4 },
});
