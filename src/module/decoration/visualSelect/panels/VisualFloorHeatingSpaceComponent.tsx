import { Toast } from 'dovra-design';
import { PreColors } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { isWholeHouse, spaceKey } from '../../decorate/draft/spaces';
import { isHeating } from '../model/categories';
import { useVisual, visual, visualState } from '../model/visualSelectModel';
import { skuRequestItem } from '../model/visualState';
import { PillButton } from '../stage/PillButton';
import type { VisualSpace } from '../types';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import { DialogLayer } from './PromptBox';
import { switchNeed } from './panelActions';

const bathroomUsages = [13, 18, 19];

const close = () => visual.close('floorHeatingSpaceModalInfo');

function RoomsDialog() {
  const rooms = useVisual((state) => state.spaceDesignList.filter((space) => !isWholeHouse(space)));
  const [newRoomIdList, setNewRoomIdList] = useState(() =>
    rooms.filter((room) => room.floorHeatingSelected).map(spaceKey),
  );
  const isChosen = (room: VisualSpace) => newRoomIdList.includes(spaceKey(room));

  const toggle = (room: VisualSpace) => {
    const key = spaceKey(room);
    setNewRoomIdList(isChosen(room) ? newRoomIdList.filter((id) => id !== key) : [...newRoomIdList, key]);
    if (!isChosen(room) && bathroomUsages.includes(room.spaceUsageId ?? 0))
      Toast.info('卫生间可以选择带背篓的地暖或普通地暖', 1000);
  };

  const confirm = () => {
    if (!newRoomIdList.length) return;
    const item = skuRequestItem(visualState());
    if (item && isHeating(item) && rooms.some((room) => isChosen(room) !== !!room.floorHeatingSelected)) {
      visual.setHeatedRooms(newRoomIdList);
      void visual.spaceHardCategoryClick(item);
    }
    close();
  };

  // A heating without rooms would wait for a SKU that nobody can choose.
  const cancel = () => {
    const item = skuRequestItem(visualState());
    if (item && !rooms.some((room) => room.floorHeatingSelected)) switchNeed(item, 0);
    close();
  };

  return (
    <DialogLayer title="选择地暖的使用空间" style={styles.dialog} onClose={cancel}>
      <View style={styles.rooms}>
        {rooms.map((room) => (
          <DebouncedTouchable
            key={spaceKey(room)}
            role="checkbox"
            aria-checked={isChosen(room)}
            style={[styles.chip, isChosen(room) && styles.chosen]}
            onPress={() => toggle(room)}
          >
            <Text style={styles.name}>{room.spaceUsageName}</Text>
            {isChosen(room) && <Image source={Images.space_select} style={styles.corner} />}
          </DebouncedTouchable>
        ))}
      </View>
      <PillButton label="选好了" isGrey={!newRoomIdList.length} style={styles.confirm} onPress={confirm} />
    </DialogLayer>
  );
}

export const VisualFloorHeatingSpaceComponent = () =>
  useVisual((state) => state.floorHeatingSpaceModalInfo.visible) ? <RoomsDialog /> : null;

const styles = StyleSheet.create({
  dialog: { width: 500 },
  rooms: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 20 },
  chip: {
    width: 106,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: PreColors.gray_five,
  },
  chosen: { backgroundColor: visualColors.accentLight },
  name: { fontSize: 14, color: PreColors.tvBlack },
  corner: { position: 'absolute', right: 0, bottom: 0, width: 18, height: 18 },
  confirm: { alignSelf: 'center', width: 164, marginBottom: 18 },
});
