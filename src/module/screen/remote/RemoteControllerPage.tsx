/*
 * Loads the user's screens and shows the controls of one of them. `Controller` remembers the
 * chosen screen by id and looks it up in each newly loaded list, while the picker sheet changes
 * the id or asks for a reload. It reads the first screen without a check, so it relies on
 * `isEmpty` to keep empty lists away.
 */
import type { Navigation, ScreenProps } from 'pre_box';
import { useState } from 'react';
import { LoadView, useLoad } from '@/component/load';
import { type Id, sameId } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { NoScreenView, ScreenEmptyView } from '../components/ScreenEmptyView';
import { ScreenPage } from '../components/ScreenPage';
import type { Screen } from '../records';
import { GalleryService } from '../service/GalleryService';
import { isApproved, isOnline } from '../service/screens';
import { RemoteScreenPickerSheet } from './RemoteScreenPickerSheet';
import { SettingRow } from './rows';
import { ScreenControls } from './ScreenControls';

interface ControllerProps {
  navigation: Navigation<object>;
  screens: Screen[];
  refresh(): void;
}

function Controller({ navigation, screens, refresh }: ControllerProps) {
  // Decided once, on mount: a later reload does not open the sheet by itself. The online screen
  // and the approved one need not be the same.
  const [isPicking, setIsPicking] = useState(
    screens.length > 1 && screens.some(isOnline) && screens.some(isApproved),
  );
  // Screens that go on or off change the order of the list.
  const [chosenId, setChosenId] = useState<Id>(screens[0].facilityId);
  // Falls back to the first screen if the chosen one has left the list.
  const screen = screens.find(({ facilityId }) => sameId(facilityId, chosenId)) ?? screens[0];
  // The sheet passes undefined when nothing was tapped, and the default then keeps the current
  // screen.
  const choose = (facilityId = chosenId) => {
    setIsPicking(false);
    setChosenId(facilityId);
  };
  // The key remounts the controls when the screen changes, so one screen's offline state does not
  // carry over to the next.
  return (
    <>
      <SettingRow label="当前画屏" content={screen.facilityName} action={() => setIsPicking(true)} />
      {isApproved(screen) ? (
        <ScreenControls key={screen.facilityId} navigation={navigation} screen={screen} />
      ) : (
        <ScreenEmptyView kind="underReview" />
      )}
      <RemoteScreenPickerSheet
        screenList={screens}
        visible={isPicking}
        refresh={refresh}
        onClose={() => setIsPicking(false)}
        actionButton={choose}
      />
    </>
  );
}

export default function RemoteControllerPage({ navigation }: ScreenProps) {
  const list = useLoad(GalleryService.RemoteControllerQueryScreenList, [], {
    isEmpty: (screens) => !screens.length,
  });
  useEvent('deviceListRefresh', () => list.refresh());
  return (
    <ScreenPage navigation={navigation} title="遥控器" isGrey>
      <LoadView {...list} empty={<NoScreenView />}>
        {(screens) => <Controller navigation={navigation} screens={screens} refresh={list.refresh} />}
      </LoadView>
    </ScreenPage>
  );
}
