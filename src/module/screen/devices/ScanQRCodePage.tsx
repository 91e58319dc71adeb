import { Camera } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { loadingToast, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { FunNativeUtils, failText } from '@/services';
import { useNewest } from '@/services/bus/useNewest';
import { looks } from '../components/looks';
import { ScreenPage } from '../components/ScreenPage';
import { ScreenImages } from '../ScreenImages';
import { readCode } from '../service/screens';
import { DeviceService } from './DeviceService';

const RESCAN_DELAY = 3000;
const texts = {
  ready: '将画屏上的二维码放入框内，即可自动扫描',
  refused: '没有相机权限',
  closed: '相机无法打开，请稍后再试',
};

export default function ScanQRCodePage(props: ScreenProps<{ goback?(): void }>) {
  const { navigation } = props;
  const { goback } = paramsOf(props);
  const scope = usePageScope();
  const [hasCamera, setHasCamera] = useState<boolean>();
  const [hint, setHint] = useState(texts.ready);
  useEffect(() => void FunNativeUtils.checkAuthorized(1, setHasCamera), []);

  /** While it is set, further codes are ignored. */
  const scanCode = useRef('');
  const allowRescan = () =>
    scope.after(RESCAN_DELAY, () => {
      scanCode.current = '';
    });

  const lookUp = useNewest((text: string): void => {
    if (scanCode.current) return;
    scanCode.current = text;
    const code = readCode(text);
    if (!code) {
      Toast.info('二维码无效');
      return void allowRescan();
    }
    void scope.run(() => DeviceService.queryScreenInfo(code), {
      onBusy: loadingToast,
      // Replaced, since coming back to the scanner would read the same code again.
      onSuccess: ({ facilityName: deviceName, bindType }) =>
        scope.leave(() =>
          navigation.replace('BindScreenPage', {
            ...code,
            deviceName,
            bindType,
            isAdmin: bindType === 1,
            goback,
          }),
        ),
      onError(error) {
        Toast.info(failText(error));
        allowRescan();
      },
    });
  });

  return (
    <ScreenPage navigation={navigation} title="扫描设备二维码">
      <View style={styles.view}>
        {hasCamera ? (
          <Camera onReadCode={lookUp} onError={() => setHint(texts.closed)} style={StyleSheet.absoluteFill} />
        ) : null}
        <View style={styles.finder}>
          <Image source={ScreenImages.ic_bk} style={styles.corners} />
          <Image source={ScreenImages.ic_l} style={styles.line} />
        </View>
        <Text style={[looks.white, styles.hint]}>{hasCamera === false ? texts.refused : hint}</Text>
      </View>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p50,
    backgroundColor: 'black',
  },
  finder: { width: PreDimens.p500, height: PreDimens.p500, alignItems: 'center', justifyContent: 'center' },
  corners: { position: 'absolute', width: '100%', height: '100%' },
  line: { width: PreDimens.p460, height: PreDimens.p8 },
  hint: {
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p14,
    borderRadius: PreDimens.p32,
    overflow: 'hidden',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
