/*
 * Lists the power schedules of one screen, each as a row that flips the schedule on and off or, in
 * edit mode, opens the settings page for it. The list is loaded by useDeviceSetting and afterwards
 * replaced as a whole, either by a flip here or by the event the settings page emits on saving.
 * The edit mode is kept in the outer component, because the button in the header switches it.
 */
import type { Navigation, ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { LoadView } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { useEvent } from '@/services/bus/useEvent';
import { ScreenPage } from '../components/ScreenPage';
import type { PowerSchedule } from '../records';
import { GalleryService } from '../service/GalleryService';
import { TimerRow } from './rows';
import { schedulesOf, textsOf, withChange } from './settings';
import { type DeviceParams, useDeviceSetting } from './useDeviceSetting';

interface SchedulesProps extends DeviceParams {
  navigation: Navigation<object>;
  isEditing: boolean;
}

function Schedules({ navigation, macId, facilityId, isEditing }: SchedulesProps) {
  const list = useDeviceSetting(facilityId, schedulesOf);
  // The payload is the complete list, and the page that emits it has already sent the command, so
  // it is only stored here.
  useEvent('TimingSwitchDevicePage', (time) => list.setData(() => time as PowerSchedule[]));
  // setPowerList takes the full list, so a flip of one schedule sends the others along unchanged.
  const save = (time: PowerSchedule[]) => {
    list.setData(() => time);
    GalleryService.send(macId, 'setPowerList', { time });
  };
  // The parameters are those of Array.map, so `time` is the list on show. A schedule is identified
  // by its position alone, which is why `index` and this same list travel together to the settings
  // page and into withChange.
  const renderRow = (schedule: PowerSchedule, index: number, time: PowerSchedule[]) => {
    const { mode, boot, off } = textsOf(schedule);
    return (
      <TimerRow
        key={index}
        title={`${boot}-${off}`}
        subTitle={mode}
        isOpen={Boolean(schedule.isOpen)}
        isEditing={isEditing}
        action={() => navigation.navigate('SwitchSettingsPage', { index, time, macId })}
        onSyncPress={(isOpen) => save(withChange(time, index, { isOpen }))}
      />
    );
  };
  return <LoadView {...list}>{(time) => <ScrollView>{time.map(renderRow)}</ScrollView>}</LoadView>;
}

export default function TimingSwitchDevicePage(props: ScreenProps<DeviceParams>) {
  const { navigation } = props;
  const { macId, facilityId } = paramsOf(props);
  const [isEditing, setIsEditing] = useState(false);
  // The same button enters and leaves the edit mode. Leaving it saves nothing, as each change has
  // been sent when it was made.
  const right = { text: isEditing ? '完成' : '编辑', onPress: () => setIsEditing(!isEditing) };
  return (
    <ScreenPage navigation={navigation} title="定时开关机" right={right} isGrey>
      {macId && facilityId ? (
        <Schedules navigation={navigation} macId={macId} facilityId={facilityId} isEditing={isEditing} />
      ) : null}
    </ScreenPage>
  );
}
