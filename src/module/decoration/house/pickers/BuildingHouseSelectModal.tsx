import { FunNativeUtils } from '@/services';
import type { ZoneBuilding } from '../HomeBuildingService';
import type { Room } from '../HouseInfo';
import { BuildingSheet, isOtherBuilding } from './BuildingSheet';

export type ZoneUnit = ZoneBuilding['unitList'][number];

interface BuildingHouseSelectModalProps {
  showBuildingHouseSelectMode: boolean;
  /** The buildings of the zone, with their units and rooms. */
  data?: readonly ZoneBuilding[] | null;
  seletedBuilding?: ZoneBuilding;
  seletedUnit?: ZoneUnit;
  seletedRoomNum?: Room;
  /** Shows the room's floor plan for a confirmation first. */
  isSubmitPage?: boolean;
  isShowTip?: boolean;
  onSelectedCallBack: (
    building: ZoneBuilding,
    unit: ZoneUnit,
    room: Room,
    level: 3,
    isSubmitPage?: boolean,
  ) => void;
  cancelModal: () => void;
  remainEditCount?: number;
}

/** Picks the exact flat of a house that is registered by its type. */
export const BuildingHouseSelectModal = (props: BuildingHouseSelectModalProps) => (
  <BuildingSheet<ZoneBuilding, ZoneUnit>
    visible={props.showBuildingHouseSelectMode}
    isShowTip={props.isShowTip}
    isSubmitPage={props.isSubmitPage}
    data={props.data?.filter((building) => !isOtherBuilding(building))}
    unitsOf={({ unitList }) => unitList}
    picked={[props.seletedBuilding, props.seletedUnit, props.seletedRoomNum]}
    onDone={(flat) =>
      props.isSubmitPage ? props.onSelectedCallBack(...flat, 3, true) : props.onSelectedCallBack(...flat, 3)
    }
    onClose={props.cancelModal}
    connectService={openServiceChat}
  />
);

export const openServiceChat = () => FunNativeUtils.redirectService(JSON.stringify({ chatSkillGroup: 0 }));
