/*
 * Lets the customer tap a room on the floor plan and choose its use from a sheet. A tap sends the
 * room's id out of the web page; it is turned into list positions, stored in the model, and the
 * sheet opens. The picked usage then goes to the model, whose new `roomList` comes back through
 * `house` and is posted to the plan, so the room's name changes there.
 */
import { type PreActionSheet, PreDimens } from 'pre_box';
import { type ReactNode, useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { listOf } from '@/services';
import type { BuildingHouseInfo, HouseLayout, RoomUsage } from '../api/DemandHouse';
import { ContactLink } from '../components/ContactLink';
import { looks } from '../components/demandLooks';
import { trackDemand } from '../demandTracking';
import { type Room, tappedPositions } from '../models/rooms';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { HouseLayoutView } from './HouseLayoutView';
import { HouseLines } from './HouseLines';
import { RoomUsageSheet } from './RoomUsageSheet';

interface RoomUsePlannerProps {
  /** The state and the operations of the model that holds the house. */
  house: {
    buildingHouseInfo: BuildingHouseInfo;
    HouseLayoutInfo: HouseLayout;
    roomList: Room[];
    /**
     * Position of the tapped room's use among the usages offered, not a position among the rooms.
     */
    currentIndex: number;
  };
  model: {
    setState(positions: { selectIndex: number; currentIndex: number }): void;
    /**
     * Isn't told the room, so the positions stored at the tap have to identify it. It is handed to
     * the sheet as a bare function and can't rely on `this`.
     */
    updateRoomMarkData(usage: RoomUsage): void;
  };
  /** For the click event of a room. */
  pageTitle: string;
  hasContact: boolean;
  header?: ReactNode;
}

/** The floor plan on which a room is tapped and given its use. */
export function RoomUsePlanner({ house, model, pageTitle, hasContact, header }: RoomUsePlannerProps) {
  const { HouseLayoutInfo, roomList } = house;
  const usages = listOf(HouseLayoutInfo.roomUsageNameList);
  const sheet = useRef<PreActionSheet>(null);

  const spaceClickCallback = (roomId: string) => {
    // If the second room is tapped and its use is the third one offered, this gives `selectIndex`
    // 1 and `currentIndex` 2. An id that isn't in `roomList` selects the first room.
    const positions = tappedPositions(roomId, roomList, usages);
    // Stored before the sheet opens, so that the sheet highlights this room's use and a pick
    // applies to this room, not to the one tapped before.
    model.setState(positions);
    sheet.current?.open();
    // Reports the use the room had at the tap, before any pick, or an empty text if there is no
    // such room.
    trackDemand.spaceUsage({
      page_title: pageTitle,
      room_type: roomList[positions.selectIndex]?.selectUsageName ?? '',
    });
  };

  return (
    <>
      <ScrollView style={looks.fill}>
        {header}
        <View style={[looks.row, looks.centered, styles.tip]}>
          <Image source={SubmitDesignImages.hand} style={styles.hand} />
          <Text style={looks.note}>点击</Text>
          <Image source={SubmitDesignImages.point} style={styles.spot} />
          <Text style={looks.note}>房间进行规划</Text>
        </View>
        <HouseLayoutView layout={HouseLayoutInfo} rooms={roomList} theme={2} click={spaceClickCallback} />
        <HouseLines house={house.buildingHouseInfo} />
      </ScrollView>
      {hasContact && <ContactLink text="户型图不对？请联系小Kel" />}
      <RoomUsageSheet
        modalRef={sheet}
        usages={usages}
        currentIndex={house.currentIndex}
        onPick={model.updateRoomMarkData}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tip: { gap: PreDimens.p8, height: PreDimens.p80 },
  hand: { width: PreDimens.p36, height: PreDimens.p36 },
  spot: { width: PreDimens.p28, height: PreDimens.p28 },
});
