import { type Navigation, NavigatorStack, PreColors, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { paramsOf } from '@/component/page/paramsOf';
import { listOf } from '@/services';
import { Page } from '@/services/tracking';
import { PageNavigator } from '../PageNavigator';
import { Title } from '../title';
import { useBackPressed } from '../useBackPressed';
import { type ChosenPicture, PhotoGrid } from './PhotoGrid';

export interface CameraPickerParams {
  /** The pictures chosen before. */
  imageSave: ChosenPicture[];
  /** Called with the selection, in the order in which it was made. */
  callBack: (selection: ChosenPicture[], navigation: Navigation<CameraPickerParams>) => void;
  /** The most pictures that can be chosen; 9 without it. */
  maximum?: number;
  /** `callBack` leaves the page itself, by the navigation that it gets. */
  isScreen?: boolean;
}

/** Hands pictures of the phone's album to the page that opened it. */
function CameraPicker(props: ScreenProps<CameraPickerParams>) {
  const { navigation, screenProps } = props;
  const [{ imageSave, callBack, maximum, isScreen }] = useState(() => paramsOf(props));
  // A link can only pass a string here.
  const [selectImages, getSelectedImages] = useState(listOf(imageSave));

  const confirm = () => {
    callParam(callBack, selectImages, navigation);
    if (isScreen === true) return;
    if (NavigatorStack.currentRoutes()?.length === 1) NavigatorStack.goBackHomePage();
    else PageNavigator.goBack(navigation);
  };
  useBackPressed(navigation, confirm);

  return (
    <View style={styles.page}>
      <Title
        title="选择图片"
        navigation={navigation}
        screenProps={screenProps}
        isRightShow
        rightShowType="text"
        rightText="确定"
        rightTextStyle={styles.confirm}
        onRightClick={confirm}
      />
      <PhotoGrid
        navigation={navigation}
        maximum={maximum || 9}
        selected={selectImages}
        callback={getSelectedImages}
      />
    </View>
  );
}

export default Page({ name: '相机选择' })(CameraPicker);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  confirm: { fontSize: 15, marginRight: 5 },
});
