import { phoneOS, setting } from '@kelvra/platform';
import { Colors, RefreshLayout, Toast } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreDimens, PreTouchView, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withCamera } from '@/component/camera/withPermission';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { useEvent } from '@/services/bus/useEvent';
import { looks } from '../components/looks';
import { ScreenPage } from '../components/ScreenPage';
import type { Screen } from '../records';
import { ScreenImages } from '../ScreenImages';
import { codeOf, isApproved } from '../service/screens';
import { DeviceRow } from './DeviceRow';
import { DeviceService } from './DeviceService';

export interface DeviceManageParams {
  /** The page of this bundle that opened it. */
  fromLocal?: string;
}

const AddLabel = ({ text }: { text: string }) => (
  <View style={looks.inline}>
    <Image source={ScreenImages.plus_icon} style={styles.plus} />
    <Text style={[looks.name, looks.orange]}>{text}</Text>
  </View>
);

const NoDevices = ({ onAdd }: { onAdd(): void }) => (
  <PreTouchView onPress={onAdd} style={styles.empty}>
    <Picture
      fallback={null}
      source={{ uri: `${setting('staticHost')}/common-system/staticImage/artScreen_paint.png` }}
      style={styles.painting}
    />
    <AddLabel text="添加画屏" />
  </PreTouchView>
);

export default function DeviceManagePage(props: ScreenProps<DeviceManageParams>) {
  const { navigation } = props;
  const { fromLocal } = paramsOf(props);
  const list = useLoad(DeviceService.queryScreenList, [], {
    isEmpty: (screens) => !screens.length,
  });
  const [isReloading, setIsReloading] = useState(false);
  const goback = () => {
    setIsReloading(true);
    void list.refresh().then(() => setIsReloading(false));
  };
  useEvent('deviceListRefresh', goback);

  const add = () =>
    phoneOS() === 'ios'
      ? navigation.navigate('ScanQRCodePage')
      : withCamera(() => navigation.navigate('ScanQRCodePage', { goback }));
  const open = (screenInfo: Screen) =>
    isApproved(screenInfo)
      ? navigation.navigate('ScreenDetailPage', { screenInfo, goback })
      : Toast.info('待审核无法进入');
  const back = () => leavePage(navigation, { to: fromLocal ? 'back' : 'host' });

  return (
    <ScreenPage navigation={navigation} title="设备管理" onBack={back} isGrey>
      <LoadView {...list} empty={<NoDevices onAdd={add} />}>
        {(screens) => (
          <ScrollView
            refreshControl={
              <RefreshLayout refreshing={list.isRefreshing && !isReloading} onRefresh={list.refresh} />
            }
          >
            <PreTouchView onPress={add} style={styles.addRow}>
              <AddLabel text="添加设备" />
            </PreTouchView>
            {screens.map((screen) => (
              <DeviceRow
                key={screen.facilityId}
                screen={screen}
                pressImage={() => navigation.navigate('QRCodeDetailPage', { codeValue: codeOf(screen) })}
                pressDetail={() => open(screen)}
              />
            ))}
          </ScrollView>
        )}
      </LoadView>
      <BusyOverlay isBusy={isReloading} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  plus: { width: PreDimens.p40, height: PreDimens.p40 },
  addRow: {
    height: PreDimens.p120,
    marginTop: PreDimens.p20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  empty: { alignSelf: 'center', alignItems: 'center', gap: PreDimens.p60, marginTop: PreDimens.p160 },
  painting: { width: PreDimens.p480, height: PreDimens.p680 },
});
