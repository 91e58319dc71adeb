/*
 * Lays out the rows for a flat whose address is entered by hand: community, number, room layout,
 * area and owner. It keeps no state: values come in as props and each change goes out through a
 * callback, so the parent must feed the new value back.
 */
import type { HouseNo } from '../typedAddress';
import { HouseNoInput } from './HouseNoInput';
import { ItemInput } from './ItemInput';
import { ItemSelect } from './ItemSelect';
import { OwnerBlock, type OwnerBlockProps } from './OwnerBlock';

/**
 * Extends the owner's props, so whatever the component doesn't name itself is passed on to
 * OwnerBlock.
 */
interface AddressEditViewProps extends OwnerBlockProps {
  /** With 2 the community is picked, else it is typed as well. */
  type: number;
  projectName: string;
  houseNo: HouseNo;
  roomName: string;
  area: string;
  canEdit: boolean;
  onHousingEstatePress: () => void;
  onProjectChange: (text: string) => void;
  /**
   * Gets the whole number, with the unchanged parts as well.
   */
  onHouseChange: (houseNo: HouseNo) => void;
  onRoomPress: () => void;
  onAreaChange: (digits: string) => void;
}

/** The rows of a flat that is typed by hand. */
export const AddressEditView = ({
  type,
  projectName,
  houseNo,
  roomName,
  area,
  canEdit,
  onHousingEstatePress,
  onProjectChange,
  onHouseChange,
  onRoomPress,
  onAreaChange,
  ...owner
}: AddressEditViewProps) => {
  // Shared by both variants of the first row, so they differ only in placeholder and handler.
  const community = { label: '小区名称', value: projectName, canEdit };
  return (
    <>
      {type === 2 ? (
        <ItemSelect {...community} placeHolder="请选择所在小区" onPress={onHousingEstatePress} />
      ) : (
        <ItemInput {...community} placeHolder="请输入所在小区" onChange={onProjectChange} />
      )}
      <HouseNoInput houseNo={houseNo} onChange={onHouseChange} />
      <ItemSelect
        label="户型格局"
        value={roomName}
        placeHolder="请选择户型格局"
        canEdit={canEdit}
        onPress={onRoomPress}
      />
      <ItemInput
        label="户型面积(㎡)"
        value={area}
        placeHolder="请输入户型面积"
        isNextHide={!owner.nameEditEnable}
        canEdit={canEdit}
        isNumber
        onChange={onAreaChange}
      />
      <OwnerBlock {...owner} />
    </>
  );
};
