import { ItemSelect } from './ItemSelect';
import { OwnerBlock, type OwnerBlockProps } from './OwnerBlock';

interface HousePickViewProps extends OwnerBlockProps {
  buildingName: string;
  houseName: string;
  roomName: string;
  canEdit: boolean;
  onBuildingPress: () => void;
  onHousePress: () => void;
  onRoomPress: () => void;
}

/** The rows of a flat that is picked from the service's lists. */
export const HousePickView = ({
  buildingName,
  houseName,
  roomName,
  canEdit,
  onBuildingPress,
  onHousePress,
  onRoomPress,
  ...owner
}: HousePickViewProps) => (
  <>
    <ItemSelect
      label="小区名称"
      value={buildingName}
      placeHolder="请选择所在小区"
      canEdit={canEdit}
      onPress={onBuildingPress}
    />
    <ItemSelect
      label="楼栋房号"
      value={houseName}
      placeHolder="请选择楼栋房号"
      canEdit
      onPress={onHousePress}
    />
    <ItemSelect
      label="户型格局"
      value={roomName}
      placeHolder="请选择户型格局"
      isNextHide={!owner.nameEditEnable}
      canEdit={canEdit}
      onPress={onRoomPress}
    />
    <OwnerBlock {...owner} />
  </>
);
