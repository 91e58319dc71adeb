import type { HouseType, Id } from '../HouseInfo';
import { HouseTypeSheet } from './HouseTypeSheet';

interface ApartmentPickerProps {
  isShow: boolean;
  /** The house types of the community. */
  data?: readonly HouseType[] | null;
  selectedApartment?: { houseTypeId?: Id } | null;
  isShowTip?: boolean;
  onPick: (houseType: HouseType) => void;
  cancelModal: () => void;
  useBuildingUnit: () => void;
  connectService: () => void;
  remainEditCount?: number;
}

/** Picks the house type of a house in a listed community. */
export const ApartmentPicker = ({
  isShow,
  selectedApartment,
  cancelModal,
  remainEditCount: _,
  ...sheet
}: ApartmentPickerProps) => (
  <HouseTypeSheet {...sheet} keepsPlan visible={isShow} picked={selectedApartment} onClose={cancelModal} />
);
