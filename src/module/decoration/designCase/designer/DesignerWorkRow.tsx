/*
 * Shows one work of a designer as a pressable row with cover, style and name, comment and like
 * counts, and a line of praise. A press opens the detail of that work, by address on the web and
 * through the native bridge in the app.
 */
import { webPage } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PlatformUtils, PreDimens, PreImage, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ApiConfigs, FunNativeUtils } from '@/services';
import * as DnaCaseImages from '../../dnaCase/DnaCaseImages';
import type { DesignerWork } from '../../dnaCase/types';

/**
 * A work without a dnaId has no detail to go to, so its press does nothing.
 */
function openWork({ dnaId }: DesignerWork): void {
  if (!dnaId) return;
  // With dnaId 88 the web address ends in /dna/detail/88, while the app hands the bare id to the
  // native side.
  if (PlatformUtils.isWeb()) webPage.setAddress(`${ApiConfigs.hostweb}/dna/detail/${dnaId}`);
  else FunNativeUtils.skipToDnaDetail(dnaId);
}

/**
 * The press guard of 500 is the same as for the other presses that open something in these
 * screens.
 */
export const DesignerWorkRow = ({ work }: { work: DesignerWork }) => (
  <Press guard={500} onPress={() => openWork(work)} style={styles.row}>
    <PreImage
      uri={work.headImgUrl}
      defaultImage={DnaCaseImages.default_img}
      resizeMode="cover"
      style={styles.cover}
    />
    <View style={PreStyles.rowCenter}>
      <Text numberOfLines={2} style={styles.name}>
        {work.style}-{work.name}
      </Text>
      <View style={styles.counts}>
        <Image source={DnaCaseImages.msg} style={styles.icon} />
        <Text style={PreStyles.tvSmallGrayLight}>{work.commentNum}</Text>
        <Image source={DnaCaseImages.design_like} style={styles.icon} />
        <Text style={PreStyles.tvSmallGrayLight}>{work.favoriteNum}</Text>
      </View>
    </View>
    <Text style={PreStyles.tvSmallNormalGray}>{work.praise}</Text>
  </Press>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: PreDimens.p40, paddingVertical: PreDimens.p30, gap: PreDimens.p16 },
  cover: { width: PreDimens.fill_width - PreDimens.p80, height: PreDimens.p350, borderRadius: PreDimens.p8 },
  name: { ...PreStyles.tvBlack28, width: '60%', fontWeight: 'bold' },
  counts: { ...PreStyles.rowCenter, width: '40%', justifyContent: 'flex-end', gap: PreDimens.p6 },
  icon: { width: PreDimens.p32, height: PreDimens.p32, marginLeft: PreDimens.p16 },
});
