/*
 * Shows the settings of one screen and keeps them current. `useLiveSettings` loads them from the
 * service, then merges in what arrives over the link and what the loop setting event announces.
 * `ScreenControls` draws its rows from that merged state, and the notice above them follows the
 * offline flag. The rows stay in place while the screen is offline.
 */
import { events } from '@kelvra/platform';
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { readJson } from '@/component/common/utils/readJson';
import { LoadView, useLoad } from '@/component/load';
import { useEvent } from '@/services/bus/useEvent';
import { looks } from '../components/looks';
import { MqttLinkStatus } from '../link/ScreenMqtt';
import { useScreenLink } from '../link/useScreenLink';
import type { DeviceProperties, Screen } from '../records';
import { GalleryService } from '../service/GalleryService';
import { isOnline } from '../service/screens';
import { BrightnessRow, OrientationRow } from './controls';
import { SettingRow } from './rows';
import { lightOf, loopSettingOf } from './settings';

/** The settings of one screen: first as the service knows them, then as the screen reports them. */
function useLiveSettings(screen: Screen) {
  const { macId, facilityId } = screen;
  const properties = useLoad<DeviceProperties>(
    () => GalleryService.queryUserDevice(facilityId),
    [facilityId],
  );
  // The list supplies only the starting value; after that the link's alive and silent reports
  // decide.
  const [offLine, setOffLine] = useState(!isOnline(screen));

  const client = useScreenLink(({ code, message }) => {
    if (code === MqttLinkStatus.screenAlive) setOffLine(false);
    if (code === MqttLinkStatus.screenSilent) setOffLine(true);
    if (code !== MqttLinkStatus.remoteControl) return;
    // A message that yields no settings becomes an empty object and changes nothing below.
    const reported = readJson<DeviceProperties>(message) ?? {};
    // A report may hold only some settings: one with just `light` replaces the brightness and
    // leaves the loop setting as it was.
    properties.setData((old) => ({ ...old, ...reported }));
    // Passes on only reports that carry both the loop setting and the times.
    if (reported.loopSetting && reported.time) events.emit('RemoteControllerRefresh', reported);
  }, true);
  // What `connectScreen` returns becomes the effect's cleanup, which runs before another screen is
  // connected and on unmount.
  useEffect(() => client.current?.connectScreen(macId), [client, macId]);

  // Changes only `open` and writes the setting back as JSON text, the form the service uses: true
  // becomes 1 and false 0.
  useEvent('RemoteControllerLoopSetting', (isOn) =>
    properties.setData((old) => ({
      ...old,
      loopSetting: JSON.stringify({ ...loopSettingOf(old), open: Number(isOn) }),
    })),
  );
  return { properties, offLine };
}

export function ScreenControls({ navigation, screen }: { navigation: Navigation<object>; screen: Screen }) {
  const { properties, offLine } = useLiveSettings(screen);
  const { macId, facilityId } = screen;
  // `horizontal` arrives as text, so "1" becomes 1, while a missing or unreadable value becomes 0.
  return (
    <LoadView {...properties}>
      {(data) => (
        <ScrollView contentContainerStyle={styles.blocks}>
          {offLine ? (
            <Text style={[looks.note, looks.orange, styles.notice]}>
              该设备不在线，请检查是否开机并已连接网络
            </Text>
          ) : null}
          <BrightnessRow macId={macId} {...lightOf(data)} />
          <OrientationRow macId={macId} horizontal={Number(data.horizontal) || 0} />
          <View>
            <SettingRow
              label="轮播设置"
              content={loopSettingOf(data).open ? '已开启' : '已关闭'}
              action={() => navigation.navigate('ShufflingSettingPage', { macId, facilityId })}
            />
            <SettingRow
              label="定时开关机"
              action={() => navigation.navigate('TimingSwitchDevicePage', { macId, facilityId })}
            />
          </View>
        </ScrollView>
      )}
    </LoadView>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: PreDimens.p20, paddingVertical: PreDimens.p20 },
  notice: {
    paddingHorizontal: PreDimens.p28,
    paddingVertical: PreDimens.p20,
    backgroundColor: PreColors.Orange.orange_12,
  },
});
