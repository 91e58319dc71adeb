export { ApartmentPicker, type ApartmentPickerProps } from './ApartmentPicker';
export { ApartmentSelectModal, type ApartmentSelectModalProps } from './ApartmentSelectModal';
export {
  BuildingHouseSelectModal,
  type BuildingHouseSelectModalProps,
  openServiceChat,
  type ZoneUnit,
} from './BuildingHouseSelectModal';
export { BuildingNumPicker, type BuildingNumPickerProps, type PickedFlat } from './BuildingNumPicker';
export {
  type City,
  type Estate,
  HouseSelectModal,
  type HouseSelectModalProps,
  type Zone,
} from './HouseSelectModal';
export { StyleChoices } from './StyleChoices';
export { StyleSelectModal, type StyleSelectModalProps } from './StyleSelectModal';
export type { SelectableStyle } from './StyleTile';
export { TimeSelectModal, type TimeSelectModalProps } from './TimeSelectModal';
export type { CommunityNames } from './TypedCommunityRow';
