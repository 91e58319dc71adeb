export { ApartmentPicker } from './ApartmentPicker';
export { ApartmentSelectModal } from './ApartmentSelectModal';
export { BuildingHouseSelectModal, openServiceChat, type ZoneUnit } from './BuildingHouseSelectModal';
export { BuildingNumPicker, type PickedFlat } from './BuildingNumPicker';
export {
  type City,
  type Estate,
  HouseSelectModal,
  type HouseSelectModalProps,
  type Zone,
} from './HouseSelectModal';
export { StyleChoices } from './StyleChoices';
export { StyleSelectModal } from './StyleSelectModal';
export type { SelectableStyle } from './StyleTile';
export { TimeSelectModal } from './TimeSelectModal';
