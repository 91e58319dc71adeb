import type { Province, UpdateCheck, ZoneBuilding } from '../HomeBuildingService';
import type { HouseDetail, HouseType, Room } from '../HouseInfo';
import type { City, Estate, SelectableStyle, Zone, ZoneUnit } from '../pickers';
import { isOtherType } from '../pickers/FloorPlan';
import type { TypedAddress } from '../typedAddress';

/** A house that is registered, or changed, by its house type. */
export interface ApartmentForm {
  /** The loading view replaces the form. */
  showLoading: boolean;
  /** The form has been sent successfully, and stays below the result page. */
  isSubmit: boolean;

  customerName: string;
  seletedProvinces?: Province;
  seletedCitys?: City;
  seletedHouses?: Estate;
  seletedPartitions?: Zone;
  /** Known only when the house type was found through building and room. */
  seletedBuildings?: ZoneBuilding;
  seletedUnits?: ZoneUnit;
  seletedRoomNums?: Room;
  seletedApartment?: HouseType;
  /** Of the building. */
  handoverDate: string;
  styleList: SelectableStyle[];

  // What can be picked: everywhere, and in the chosen zone
  buildingProvinceList: Province[];
  buildingNoList: ZoneBuilding[];
  apartmentList: HouseType[];

  showHouseSelectMode: boolean;
  showBuildingHouseSelectMode: boolean;
  showApartmentSelectMode: boolean;

  /** The house that is being changed. */
  houseInfo?: HouseDetail;
  /** Stands for all that is picked when the community is not listed. */
  typedAddress?: TypedAddress;
  /** The fields for it are open in the community sheet. */
  isTyping: boolean;
  /** Why the change was not saved at once, while the owner reads it. */
  updateCheck?: UpdateCheck;
}

export const noSheet = {
  showHouseSelectMode: false,
  showBuildingHouseSelectMode: false,
  showApartmentSelectMode: false,
  isTyping: false,
};

export const emptyForm: ApartmentForm = {
  ...noSheet,
  showLoading: true,
  isSubmit: false,
  customerName: '',
  handoverDate: '',
  styleList: [],
  buildingProvinceList: [],
  buildingNoList: [],
  apartmentList: [],
};

const noFlat = {
  seletedBuildings: undefined,
  seletedUnits: undefined,
  seletedRoomNums: undefined,
  handoverDate: '',
} satisfies Partial<ApartmentForm>;

export const noCommunity = {
  ...noFlat,
  seletedProvinces: undefined,
  seletedCitys: undefined,
  seletedHouses: undefined,
  seletedPartitions: undefined,
  seletedApartment: undefined,
  buildingNoList: [],
  apartmentList: [],
  typedAddress: undefined,
} satisfies Partial<ApartmentForm>;

export const chooseCommunity = (province: Province, city: City, estate: Estate, zone: Zone) => ({
  ...noCommunity,
  seletedProvinces: province,
  seletedCitys: city,
  seletedHouses: estate,
  seletedPartitions: zone,
});

export const typeCommunity = (province: string, city: string, community: string) => ({
  ...noCommunity,
  typedAddress: {
    province,
    city,
    community,
    houseNo: { buildingNo: '', unitNo: '', roomNo: '' },
    area: '',
  },
});

export const chooseHouseType = (houseType: HouseType) => ({ ...noFlat, seletedApartment: houseType });

export const chooseFlat = (building: ZoneBuilding, unit: ZoneUnit, room: Room) => ({
  seletedBuildings: building,
  seletedUnits: unit,
  seletedRoomNums: room,
  seletedApartment: isOtherType(room) ? { ...room, houseTypeName: '其他户型' } : room,
  handoverDate: building.handoverDate ?? '',
});

export function communityText({ seletedHouses, seletedPartitions, typedAddress }: ApartmentForm): string {
  if (typedAddress) return typedAddress.province + typedAddress.city + typedAddress.community;
  return seletedHouses && seletedPartitions
    ? `${seletedHouses.buildingName}·${seletedPartitions.zoneName}`
    : '';
}

export function houseTypeText({ seletedApartment: houseType }: ApartmentForm): string {
  if (!houseType) return '';
  const { houseTypeName, size, layout } = houseType;
  return isOtherType(houseType)
    ? houseTypeName || '其他户型'
    : [houseTypeName, size, layout].filter(Boolean).join('·');
}

/** What is still missing of the house, as a text for the owner. */
export function findMissing(form: ApartmentForm): string | undefined {
  const { customerName, seletedPartitions, seletedApartment, typedAddress } = form;
  if (!customerName) return '请输入您的姓名';
  if (typedAddress) {
    if (!Object.values(typedAddress.houseNo).every(Boolean)) return '请输入楼栋房号';
    return typedAddress.area ? undefined : '请输入户型面积';
  }
  if (!seletedPartitions) return '请选择您所在的小区';
  return seletedApartment ? undefined : '请选择您家的户型';
}

/** The request that registers the house. */
export function submissionBody(form: ApartmentForm) {
  const { seletedBuildings: building, seletedUnits: unit, seletedRoomNums: room, styleList } = form;
  const chosenStyles = styleList.filter(({ isSelect }) => isSelect).map(({ filterId }) => filterId);
  return {
    customerName: form.customerName,
    buildingId: form.seletedHouses?.buildingId,
    zoneId: form.seletedPartitions?.zoneId,
    houseTypeId: form.seletedApartment?.houseTypeId,
    handoverDate: form.handoverDate && `${form.handoverDate} 00:00:00`,
    // Styles that could not be loaded stay those of the house.
    styleIds: styleList.length ? chosenStyles : (form.houseInfo?.styleIds ?? []),
    buildingNo: building?.buildingNo ?? '',
    unitNo: unit?.unitNo ?? '',
    roomNo: room?.roomNo ?? '',
  };
}
