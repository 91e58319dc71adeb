import { Dimens } from 'dovra-design';
import { PictureViewer } from 'dovra-design/core';
import { PreColors, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchLayout } from '@/component/basic/TouchLayout';
import { leavePage } from '@/component/leavePage';
import { LightStatusBar } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { listOf } from '@/services';
import { Page } from '@/services/tracking';
import { DnaAtlasImages } from '../../designCase/atlas/DnaAtlasImages';

interface Params {
  title?: string;
  images?: string[];
}

/** Pictures full screen, under a title that a tap hides and shows. */
function BigImageBrowsePage(props: ScreenProps<Params>) {
  const { title, images } = paramsOf<Params>(props);
  const pictures = listOf(images);
  const [isShowContentText, setIsShowContentText] = useState(true);
  return (
    <View style={styles.page}>
      <LightStatusBar />
      {pictures.length > 0 && (
        <PictureViewer pictures={pictures} onPress={() => setIsShowContentText(true)} />
      )}
      {isShowContentText && (
        <View style={StyleSheet.absoluteFill}>
          <TouchLayout
            aria-label="隐藏标题"
            underlayColor="transparent"
            // Without a picture to tap, the title and its back arrow could not be shown again.
            onPress={() => setIsShowContentText(!pictures.length)}
            style={StyleSheet.absoluteFill}
          />
          <Title
            title={title}
            noLine
            textStyle={styles.title}
            style={styles.bar}
            leftIcon={DnaAtlasImages.bigImage_back}
            leftIconStyle={styles.back}
            onLeftClick={() => leavePage(props.navigation)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.bgBlackDark },
  bar: { backgroundColor: PreColors.transparent },
  title: { color: PreColors.white },
  back: { width: Dimens.p48, height: Dimens.p48, marginLeft: Dimens.p30 },
});

export default Page({ name: '大图浏览' })(BigImageBrowsePage);
