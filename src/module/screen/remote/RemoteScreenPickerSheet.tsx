/*
 * Lets the user pick one usable screen and passes its id on when done. Tapping an unusable one
 * explains why and reloads the list instead of choosing it.
 */
import { Toast } from 'dovra-design';
import { useState } from 'react';
import { type Id, sameId } from '@/services';
import { ScreenSheet } from '../components/ScreenSheet';
import type { Closable } from '../components/Sheet';
import type { Screen } from '../records';
import { isApproved, isUsable } from '../service/screens';

interface RemoteScreenPickerSheetProps extends Closable {
  screenList: Screen[];
  /** Loads the screens again: one that was off may have been switched on since. */
  refresh(): void;
  /** Gets nothing while no entry has been tapped. */
  actionButton(facilityId?: Id): void;
}

export function RemoteScreenPickerSheet({
  screenList,
  refresh,
  actionButton,
  ...sheet
}: RemoteScreenPickerSheetProps) {
  // Fixed on mount, so that the mark stays on the same screen when a reload changes the order. The
  // list must not be empty.
  const [first] = useState(screenList[0]);
  const [chosenId, setChosenId] = useState<Id>();
  const choose = (screen: Screen) => {
    if (isUsable(screen)) return setChosenId(screen.facilityId);
    // An approved screen that gets here is unusable for being offline.
    Toast.info(isApproved(screen) ? '该设备不在线，请检查是否开机并已连接网络' : '设备绑定尚未完成审核');
    refresh();
  };
  return (
    <ScreenSheet
      {...sheet}
      role="radio"
      screens={screenList}
      isChosen={({ facilityId }) => sameId(facilityId, chosenId ?? first.facilityId)}
      onTap={choose}
      onDone={() => actionButton(chosenId)}
    />
  );
}
