import { Colors } from 'dovra-design';
import { PreDimens, useNavigation } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ScreenImages } from '../ScreenImages';
import { looks } from './looks';
import { WideButton } from './WideButton';

interface Face {
  picture: keyof typeof ScreenImages;
  lines: string[];
  button?: string;
  route?: 'ArtGalleryPage' | 'DeviceManagePage';
}

const toGallery = (picture: Face['picture'], line: string): Face => ({
  picture,
  lines: [line, '去画馆逛逛吧~'],
  button: '逛逛画廊',
  route: 'ArtGalleryPage',
});

const toDevices = (line: string): Face => ({
  picture: 'ic_emtry4',
  lines: [line, '先去绑定吧~'],
  button: '绑定画屏',
  route: 'DeviceManagePage',
});

const faces = {
  playing: toGallery('ic_emtry1', '画屏中当前没有播放中的画作，'),
  purchased: toGallery('ic_emtry2', '您还没有购买过任何画作，'),
  uploads: {
    picture: 'ic_emtry3',
    lines: ['您可以上传自己的照片推送到画屏哦，', '快来试试吧~~'],
    button: '个人上传',
  },
  collection: toGallery('ic_emtry4', '您还没有收藏任何画作，'),
  noScreen: toDevices('您还没有绑定过任何画屏，'),
  underReview: { picture: 'ic_emtry4', lines: ['设备处于待审核状态，', '待完成后再来看看吧~'] },
  unknownScreens: { picture: 'ic_emtry4', lines: ['画屏加载失败，', '请稍后再试~'], button: '重新加载' },
  noScreenToControl: toDevices('您还没有绑定过任何画屏'),
} satisfies Record<string, Face>;

export type EmptyKind = keyof typeof faces;

/** `onPress` is for the kind whose button opens no page. */
export function ScreenEmptyView({ kind, onPress }: { kind: EmptyKind; onPress?(): void }) {
  const navigation = useNavigation();
  const { picture, lines, button, route }: Face = faces[kind];
  const press = () => (route ? navigation?.navigate(route, { fromLocal: 'MyScreenPage' }) : onPress?.());
  return (
    <View style={styles.view}>
      <Image source={ScreenImages[picture]} style={styles.picture} />
      <Text style={[looks.text, styles.lines]}>{lines.join('\n')}</Text>
      {button ? <WideButton title={button} onPress={press} style={styles.button} /> : null}
    </View>
  );
}

export const NoScreenView = () => <ScreenEmptyView kind="noScreenToControl" />;

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p36,
    paddingBottom: PreDimens.p160,
    backgroundColor: Colors.LightGrey,
  },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
  lines: { lineHeight: PreDimens.p46, textAlign: 'center', color: Colors.LightDark },
  button: { width: PreDimens.p300, height: PreDimens.p84 },
});
