/*
 * Shows the result picture on the service's background colour and, outside the browser, offers to
 * save it. A long press sets the one piece of state, which opens a dialog; both of its buttons
 * close it, and confirming also saves.
 */
import { bottomInset } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PlatformUtils, PreImage } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { savePicture } from '@/component/browse/savePicture';
import { AlertModal } from '@/component/dialog/AlertModal';
import type { QuizResult } from '../QuizApi';
import { brown } from './QuizBackdrop';

export function QuizResultView({ questionResult }: { questionResult: QuizResult }) {
  const { familyBgColor, familyPlaceImg } = questionResult;
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);

  // Closes the dialog first, so it goes away even when the result has no picture and nothing is
  // saved.
  function save() {
    close();
    if (familyPlaceImg) savePicture(familyPlaceImg, '图片已保存至相册');
  }

  const area = [styles.area, { backgroundColor: familyBgColor }];
  const content = (
    <>
      <PreImage uri={familyPlaceImg} aria-label="测试结果" resizeMode="contain" style={styles.picture} />
      <Text style={styles.caption}>长按保存图片，分享至朋友圈</Text>
    </>
  );
  // A browser has its own menu for a long press on a picture.
  if (PlatformUtils.isWeb()) return <View style={area}>{content}</View>;
  // The press area wraps the caption and the padding too, so a long press beside the picture also
  // opens the dialog.
  return (
    <>
      <Press onLongPress={() => setIsAsking(true)} style={area}>
        {content}
      </Press>
      <AlertModal
        visible={isAsking}
        close={close}
        contain="是否保存图片到本地相册"
        bottom={[
          { title: '取消', onPress: close },
          { title: '确认', onPress: save },
        ]}
      />
    </>
  );
}

/**
 * The bottom padding is computed once, when the module loads. The larger p60 or p20 plus the inset
 * wins, so a small inset changes nothing.
 */
const styles = StyleSheet.create({
  area: { flex: 1, padding: Dimens.p20, paddingBottom: Math.max(Dimens.p60, Dimens.p20 + bottomInset()) },
  picture: { flex: 1 },
  caption: { fontSize: Dimens.p26, textAlign: 'center', color: brown },
});
