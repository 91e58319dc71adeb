import { ChatEntry } from '@/services/chat';
import { HouseApi } from '../HouseApi';
import type { Building, Id, PickedUnit, Room } from '../HouseInfo';
import { BuildingSheet } from './BuildingSheet';

export interface PickedFlat {
  building: Building;
  unit: PickedUnit;
  room: Room;
}

interface BuildingNumPickerProps {
  isShow: boolean;
  /** The buildings of the community. */
  data?: readonly Building[] | null;
  displayInfo: { zoneId?: Id };
  pickedBuilding?: Building;
  pickedUnit?: PickedUnit;
  pickedRoom?: Room;
  isShowTip?: boolean;
  /** Shows the room's floor plan for a confirmation first. */
  isSubmitPage?: boolean;
  cancelModal: () => void;
  onPick: (flat: PickedFlat, step: 3) => void;
  showToast: (text: string) => void;
  remainEditCount?: number;
}

/** Picks the exact flat in a listed community; the rooms of a unit are fetched when it is chosen. */
export const BuildingNumPicker = (props: BuildingNumPickerProps) => (
  <BuildingSheet<Building, PickedUnit>
    visible={props.isShow}
    isShowTip={props.isShowTip}
    isSubmitPage={props.isSubmitPage}
    keepsPlan
    data={props.data}
    unitsOf={({ unitNoList }) => unitNoList?.map((unitNo) => ({ unitNo }))}
    loadUnit={async ({ unitNo }, { buildingNoId }) => ({
      unitNo,
      roomNoList: await HouseApi.queryRoomListByZoneIdAndBuildingIdAndUnitId(
        props.displayInfo.zoneId ?? '',
        buildingNoId,
        unitNo,
      ),
    })}
    picked={[props.pickedBuilding, props.pickedUnit, props.pickedRoom]}
    onDone={([building, unit, room]) =>
      props.onPick({ building, unit: { ...unit, roomNo: room.roomNo }, room }, 3)
    }
    onFail={(text) => props.showToast(text || '网络异常，请重试')}
    onClose={props.cancelModal}
    connectService={() => ChatEntry.push()}
  />
);
