import { BackPress } from 'dovra-design/core';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { BarMetrics } from '@/component/title';
import { Page } from '@/services/tracking';
import { staticPicture } from '../info/staticPicture';
import { AutoHeightImage } from './AutoHeightImage';
import { WebCardImages } from './ModuleImages';

const pictureAddress = (number: number) =>
  `${staticPicture(`rights_huodong_${number}.jpg`)}?x-oss-process=image/quality,Q_60`;

const RightsActivityPage = (_: ScreenProps) => (
  <View style={PreStyles.container}>
    <ScrollView>
      {[1, 2, 3, 4].map((number) => (
        <AutoHeightImage key={number} uri={pictureAddress(number)} width={PreDimens.fill_width} />
      ))}
    </ScrollView>
    <BackPress onPress={BackController.backNative} style={styles.back}>
      <Image source={WebCardImages.back} style={styles.arrow} />
    </BackPress>
  </View>
);

const styles = StyleSheet.create({
  back: {
    ...PreStyles.center,
    position: 'absolute',
    top: Math.max(PreDimens.p50, BarMetrics.statusBarHeight),
    width: PreDimens.p80,
    height: PreDimens.p80,
  },
  arrow: { width: PreDimens.p28, height: PreDimens.p42 },
});

export default Page({ name: '权益活动' })(RightsActivityPage);
