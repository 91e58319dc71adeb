/*
 * Edits one power schedule out of a list that arrives in the route params. The chosen entry is
 * turned into three texts, which the rows show and a single wheel picker changes field by field.
 * Nothing is sent until the button in the header is pressed. Then the texts become fields again
 * and replace those of the entry at `index`, and the whole list goes out as a command and as an
 * event before the page is left.
 */
import { events } from '@kelvra/platform';
import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { twoDigits } from '@/component/time/splitTime';
import { WheelPicker } from '@/component/wheel/WheelPicker';
import { ScreenPage } from '../components/ScreenPage';
import type { PowerSchedule } from '../records';
import { GalleryService } from '../service/GalleryService';
import { SettingRow } from './rows';
import { fieldsOf, modeChoices, type ScheduleTexts, textsOf, withChange } from './settings';

export interface SwitchSettingsParams {
  index: number;
  time: PowerSchedule[];
  macId: string;
}

/**
 * The labels start at zero, so 24 gives '00' to '23' and 60 gives '00' to '59'.
 */
const upTo = (length: number) => Array.from({ length }, (_, value) => twoDigits(value));
const clock = [upTo(24), upTo(60)];
/**
 * One array of columns for each field. Confirmed labels are joined with ':', so the single column
 * of `mode` comes back as the plain name and the two of a clock as '07:30'.
 */
const wheels = { mode: [modeChoices], boot: clock, off: clock };

export default function SwitchSettingsPage(props: ScreenProps<SwitchSettingsParams>) {
  const { navigation } = props;
  const { index = 0, time, macId } = paramsOf(props);
  const scope = usePageScope();
  // The initialiser runs on the first render only, so later renders don't overwrite edits. A
  // `time` that is no array, or an index outside it, leaves `undefined`.
  const [texts, setTexts] = useState(() =>
    Array.isArray(time) && time[index] ? textsOf(time[index]) : undefined,
  );
  // The field stays while the picker slides out.
  const [picker, setPicker] = useState({ field: 'mode' as keyof ScheduleTexts, isOpen: false });
  // This return has to stay below the hooks, which React needs in the same order on every render.
  if (!texts || !time || !macId) return <ScreenPage navigation={navigation} title="开关机设置" />;

  // The field is also the key of the picker: another field mounts a new picker, which starts from
  // that field's own columns and labels.
  const { field } = picker;
  const pick = (next: keyof ScheduleTexts) => () => setPicker({ field: next, isOpen: true });
  const closePicker = () => setPicker({ field, isOpen: false });
  const save = () =>
    scope.leave(() => {
      // withChange compares positions with ===, so the index must be a number, although
      // `time[index]` above would also accept '0'. fieldsOf gives no `isOpen`, so the entry keeps
      // its own.
      const changed = withChange(time, Number(index), fieldsOf(texts));
      GalleryService.send(macId, 'setPowerList', { time: changed });
      // The list page listens for this and shows the changed schedules without querying again.
      events.emit('TimingSwitchDevicePage', changed);
      leavePage(navigation);
    });

  return (
    <ScreenPage navigation={navigation} title="开关机设置" right={{ text: '完成', onPress: save }} isGrey>
      <SettingRow label="时间模式" content={texts.mode} action={pick('mode')} />
      <SettingRow label="开机时间" content={texts.boot} action={pick('boot')} />
      <SettingRow label="关机时间" content={texts.off} action={pick('off')} style={styles.last} />
      <WheelPicker
        key={field}
        visible={picker.isOpen}
        columns={wheels[field]}
        initialLabels={texts[field].split(':')}
        rowHeight={50}
        confirmText="完成"
        onCancel={closePicker}
        onConfirm={(labels) => {
          setTexts({ ...texts, [field]: labels.join(':') });
          closePicker();
        }}
      />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ last: { borderBottomWidth: 0 } });
