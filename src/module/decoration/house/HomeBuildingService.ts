import { BaseService, type ServiceCall } from '@/services';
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
  buildingNoList: ZoneBuilding[] | null;
  houseTypeList: HouseType[] | null;
}

export interface Style {
  filterId: number;
  filterName: string;
  filterImgUrl: string;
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

const operation = <Params extends object, Payload>(action: string): ServiceCall<Params, Payload> =>
  BaseService.operation('homeBuilding', action);

/** The requests about houses and the buildings that the service knows. */
export class HomeBuildingService extends BaseService {
  static addOrUpdateHouseInfo = operation<object, SavedHouse>('addOrUpdateHouseInfo');
  static checkCanUpdateHouse = BaseService.operation<object, UpdateCheck>('crm/house', 'checkCanUpdateHouse');
  static queryHouseInfoById = operation<{ customerHouseId: Id }, HouseDetail>('queryHouseInfoById');
  static queryUserIsHasCodeNewAndAgentHouseInfo = operation<object, HouseStatus>(
    'queryUserIsHasCodeNewAndAgentHouseInfo',
  );

  static getBuildingInfo = operation<object, { buildingProvinceList: Province[] | null }>('getBuildingInfo');
  static getBuildingInfoStartForCity = operation<object, { buildingCityInfoList?: City[] }>(
    'V6/getBuildingInfoStartForCity',
  );
  static queryBuildingUnitListByZoneId = operation<InZone, Building[]>('queryBuildingUnitListByZoneId');
  static queryRoomListByZoneIdAndBuildingIdAndUnitId = operation<
    InZone & { buildingId: Id; unitNo: Id },
    Room[]
  >('queryRoomListByZoneIdAndBuildingIdAndUnitId');
  static queryBuildingUnitListAndHouseTypeListByZoneId = operation<InZone, ZoneHouses>(
    'queryBuildingUnitListAndHouseTypeListByZoneId',
  );

  static queryHousePatternConfig = operation<object, { configList: PatternOptions[] }>(
    'queryHousePatternConfig',
  );
  static getStyleInfo = operation<object, { styleList: Style[] | null }>('getStyleInfo');
}
