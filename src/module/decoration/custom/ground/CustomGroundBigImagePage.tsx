import { PictureViewer } from 'dovra-design/core';
import { type Params, PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LightStatusBar } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { useLeave } from '../../sku/components/useLeave';
import { launchParam } from '../../sku/tracking';

export interface CraftPicturesParams {
  showBigImgurls?: string[];
  showBigImgdescs?: string[];
  processNames?: string[];
  topNumIndex?: number;
  openFrom?: string;
}

function CustomGroundBigImagePage(props: ScreenProps<CraftPicturesParams>) {
  const { showBigImgurls, showBigImgdescs, processNames, topNumIndex = 0 } = paramsOf(props);
  const [chooseIndex, setChooseIndex] = useState(topNumIndex);
  const { back } = useLeave(props.navigation);
  useBackPressed(props.navigation, back);
  useEffect(() => void FunNativeUtils.sendTracker('/空间图片浏览'), []);

  return (
    <View style={styles.page}>
      <LightStatusBar />
      <PictureViewer
        pictures={showBigImgurls}
        initialPage={topNumIndex}
        canZoom
        onPage={setChooseIndex}
        onPress={back}
      />
      <Text style={styles.name}>{processNames?.[chooseIndex]}</Text>
      <View style={styles.band}>
        <Text style={styles.description}>{showBigImgdescs?.[chooseIndex]}</Text>
      </View>
    </View>
  );
}

const { p28, p30, p34, p160, p360 } = PreDimens;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.bgBlackDark },
  name: {
    position: 'absolute',
    top: p160,
    alignSelf: 'center',
    fontSize: p34,
    color: PreColors.white,
    pointerEvents: 'none',
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: p360,
    padding: p30,
    backgroundColor: 'rgba(0,0,0,0.6)',
    pointerEvents: 'none',
  },
  description: { fontSize: p28, color: PreColors.white },
});

export default Page({
  name: '查看大图',
  value: (props: ScreenProps<Params>) => ({ open_from: launchParam(props, 'openFrom') ?? '' }),
})(CustomGroundBigImagePage);
