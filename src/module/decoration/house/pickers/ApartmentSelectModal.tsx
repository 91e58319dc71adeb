import type { HouseType, Id } from '../HouseInfo';
import { HouseTypeSheet } from './HouseTypeSheet';

interface ApartmentSelectModalProps {
  showApartmentSelectMode: boolean;
  /** The house types of the zone. */
  data?: readonly HouseType[] | null;
  seletedApartment?: { houseTypeId?: Id } | null;
  isShowTip?: boolean;
  onSelectedCallBack: (houseType: HouseType) => void;
  cancelModal: () => void;
  useBuildingUnit: () => void;
  connecService: () => void;
  remainEditCount?: number;
}

/** The same sheet as `ApartmentPicker`, for the form that registers a house by its type. */
export const ApartmentSelectModal = (props: ApartmentSelectModalProps) => (
  <HouseTypeSheet
    visible={props.showApartmentSelectMode}
    isShowTip={props.isShowTip}
    data={props.data}
    picked={props.seletedApartment}
    onPick={props.onSelectedCallBack}
    onClose={props.cancelModal}
    useBuildingUnit={props.useBuildingUnit}
    connectService={props.connecService}
  />
);
