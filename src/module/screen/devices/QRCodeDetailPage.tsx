import { captureView, phoneOS } from '@kelvra/platform';
import { Colors, Toast } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { FunNativeUtils } from '@/services';
import { looks } from '../components/looks';
import { ScreenPage } from '../components/ScreenPage';
import { WideButton } from '../components/WideButton';
import { QRCodeImage } from './QRCodeImage';

const shareFile = (file: string) =>
  phoneOS() === 'ios' ? FunNativeUtils.shareImageToFriend(file) : FunNativeUtils.shareImage(file, 'wechat');

export default function QRCodeDetailPage(props: ScreenProps<{ codeValue: string }>) {
  const { codeValue } = paramsOf(props);
  const scope = usePageScope();
  const area = useRef<View>(null);
  const share = () =>
    scope.run(() => captureView(area.current!, 0.8), {
      onSuccess: shareFile,
      onError: () => Toast.info('分享失败，请稍后再试'),
    });
  return (
    <ScreenPage navigation={props.navigation} title="画屏二维码">
      {codeValue ? (
        <>
          <View ref={area} collapsable={false} style={styles.area}>
            <QRCodeImage url={codeValue} size={PreDimens.p360} />
            <Text style={[looks.text, styles.hint]}>
              {'打开Kelvra生活APP\n"我的-云画屏-设备管理"中扫描绑定'}
            </Text>
          </View>
          <WideButton title="分享到微信好友" onPress={share} />
        </>
      ) : null}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    gap: PreDimens.p40,
    paddingVertical: PreDimens.p140,
    backgroundColor: Colors.White,
  },
  hint: { lineHeight: PreDimens.p48, textAlign: 'center' },
});
