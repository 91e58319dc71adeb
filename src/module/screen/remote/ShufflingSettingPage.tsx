/*
 * Shows the slideshow switch of one screen and, while it is on, a radio list of intervals. The
 * stored setting comes from useDeviceSetting, and LoadView hands its value to the rows. A flip and
 * a choice of interval both end in `change`, which sends the pair of `open` and `time` and puts
 * the same pair into the loaded data. The rows therefore follow at once, without a new query.
 */
import { events } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadView } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { looks } from '../components/looks';
import { ScreenPage } from '../components/ScreenPage';
import { ScreenImages } from '../ScreenImages';
import { GalleryService } from '../service/GalleryService';
import { rowStyle, Toggle } from './rows';
import { intervals, loopSettingOf } from './settings';
import { type DeviceParams, useDeviceSetting } from './useDeviceSetting';

const tip = '打开轮播开关后，当画屏上的图片多余1张时，将会循环播放，您可以设置轮播的间隔时间';

function Carousel({ macId, facilityId }: DeviceParams) {
  const loop = useDeviceSetting(facilityId, loopSettingOf);
  // The command carries both fields, so a caller also passes the one it leaves alone: a flip keeps
  // the chosen time, and a press on an interval passes 1, since the intervals are listed only
  // while the switch is on.
  const change = (open: number, time: number) => {
    GalleryService.send(macId, 'setLoopSetting', { loopSetting: { open, time } });
    // `send` returns nothing to wait for, so the new pair stays on the page even if the command
    // fails.
    loop.setData(() => ({ open, time }));
  };
  // Listeners of the event get the boolean, while the command needs a number: true becomes 1,
  // false 0.
  const flip = (isOn: boolean, time: number) => {
    events.emit('RemoteControllerLoopSetting', isOn);
    change(Number(isOn), time);
  };
  return (
    <LoadView {...loop}>
      {({ open, time: chosen }) => (
        <ScrollView>
          <View style={rowStyle}>
            <Text style={looks.text}>轮播开关</Text>
            <Toggle label="轮播开关" value={open === 1} onValueChange={(isOn) => flip(isOn, chosen)} />
          </View>
          <Text style={[looks.note, styles.caption]}>{open ? '轮播间隔' : tip}</Text>
          {(open ? intervals : []).map(({ label, time }) => (
            <Press
              key={time}
              role="radio"
              aria-checked={time === chosen}
              onPress={() => change(1, time)}
              style={rowStyle}
            >
              <Text style={looks.text}>{label}</Text>
              {time === chosen ? <Image source={ScreenImages.yes} style={styles.tick} /> : null}
            </Press>
          ))}
        </ScrollView>
      )}
    </LoadView>
  );
}

export default function ShufflingSettingPage(props: ScreenProps<DeviceParams>) {
  const { macId, facilityId } = paramsOf(props);
  // Carousel queries by `facilityId` and sends by `macId`, so without either one the page keeps
  // only its frame and title.
  return (
    <ScreenPage navigation={props.navigation} title="轮播设置" isGrey>
      {macId && facilityId ? <Carousel macId={macId} facilityId={facilityId} /> : null}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  caption: { padding: PreDimens.p28, lineHeight: PreDimens.p38 },
  tick: { width: PreDimens.p40, height: PreDimens.p40 },
});
