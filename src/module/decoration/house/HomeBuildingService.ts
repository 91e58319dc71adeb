import { BaseService } from '@/services';
import type { Sparse } from '@/services/request/Sparse';
import type { Building, City, HouseDetail, HouseType, Id, Room } from './HouseInfo';

interface InZone {
  zoneId: Id;
}

export interface Province {
  provinceId: Id;
  provinceName: string;
  cityList: {
    cityId: Id;
    cityName: string;
    buildingList: {
      buildingId: Id;
      buildingName: string;
      zoneList: { zoneId: Id; zoneName: string }[];
    }[];
  }[];
}

export interface ZoneBuilding {
  buildingNo: string;
  handoverDate?: string;
  unitList: { unitNo: string; roomNoList: Room[] }[];
}

/** Everything about a zone at once: its buildings down to the rooms, and its house types. */
export interface ZoneHouses {
  buildingNoList: ZoneBuilding[];
  houseTypeList: HouseType[];
}

export interface Style {
  filterId: number;
  filterName: string;
  filterImgUrl: string;
}

/** A listed flat by its ids, or a typed address in `buildingInfo`. Without `customerHouseId` it is a new house. */
export interface HouseBody {
  customerHouseId?: Id;
  customerName?: string;
  provinceId?: Id;
  provinceName?: string;
  cityId?: Id;
  city?: string;
  buildingId?: Id;
  zoneId?: Id;
  buildingNo?: string;
  unitNo?: Id;
  roomNo?: string;
  houseTypeId?: Id;
  handoverDate?: string;
  styleIds?: number[];
  /** JSON text. */
  buildingInfo?: string;
}

export interface SavedHouse {
  houseId: Id;
  customerHouseId: Id;
  orderId: Id;
  orderStatus: number;
  buildingId: Id;
}

/** Whether a house may still be changed: 0 no, 1 yes, 2 once the owner has confirmed. */
export interface UpdateCheck {
  checkResultType: number;
  resultMessage?: string;
}

export interface HouseStatus {
  newUserHasCode?: boolean;
  agentHouseInfo?: object;
}

/** How many rooms of one kind a house can have: 1 rooms, 2 living rooms, 3 kitchens, 4 bathrooms, 5 balconies. */
export interface PatternOptions {
  id: number;
  optionList: number[];
}

export class HomeBuildingService extends BaseService {
  static addOrUpdateHouseInfo = BaseService.operation('/homeBuilding/addOrUpdateHouseInfo')<
    HouseBody,
    SavedHouse
  >();
  static checkCanUpdateHouse = BaseService.operation('/crm/house/checkCanUpdateHouse')<
    HouseBody,
    UpdateCheck
  >();
  static queryHouseInfoById = BaseService.operation('/homeBuilding/queryHouseInfoById')<
    { customerHouseId: Id },
    Sparse<HouseDetail>
  >();
  static queryUserIsHasCodeNewAndAgentHouseInfo = BaseService.operation(
    '/homeBuilding/queryUserIsHasCodeNewAndAgentHouseInfo',
  )<null, HouseStatus>();

  static getBuildingInfo = BaseService.operation('/homeBuilding/getBuildingInfo')<
    null,
    { buildingProvinceList?: Sparse<Province>[] | null }
  >();
  static getBuildingInfoStartForCity = BaseService.operation('/homeBuilding/V6/getBuildingInfoStartForCity')<
    null,
    { buildingCityInfoList?: Sparse<City>[] | null }
  >();
  static queryBuildingUnitListByZoneId = BaseService.operation('/homeBuilding/queryBuildingUnitListByZoneId')<
    InZone,
    Sparse<Building>[]
  >();
  static queryRoomListByZoneIdAndBuildingIdAndUnitId = BaseService.operation(
    '/homeBuilding/queryRoomListByZoneIdAndBuildingIdAndUnitId',
  )<InZone & { buildingId: Id; unitNo: Id }, Sparse<Room>[]>();
  static queryBuildingUnitListAndHouseTypeListByZoneId = BaseService.operation(
    '/homeBuilding/queryBuildingUnitListAndHouseTypeListByZoneId',
  )<InZone, Sparse<ZoneHouses>>();

  static queryHousePatternConfig = BaseService.operation('/homeBuilding/queryHousePatternConfig')<
    null,
    { configList?: Sparse<PatternOptions>[] | null }
  >();
  static getStyleInfo = BaseService.operation('/homeBuilding/getStyleInfo')<
    null,
    { styleList: Style[] | null }
  >();
}

declare global {
  interface ServiceCalls {
    HomeBuildingService: typeof HomeBuildingService;
  }
}
