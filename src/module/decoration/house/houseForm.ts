import { realName } from '@/component/common/house/HouseInfo';
import type { HouseBody } from './HomeBuildingService';
import type { Building, City, Community, HouseDetail, HouseType, Id, PickedUnit, Room } from './HouseInfo';
import { flatTitle } from './pickers/BuildingSheet';
import { type HouseNo, layoutText, type RoomCounts, readTypedAddress } from './typedAddress';

/** What the owner tells of a house. */
export interface HouseForm {
  /** 1 a flat from the service's lists; 2 a flat typed by hand; 3 its community typed as well. */
  type: 1 | 2 | 3;
  /** The city's name until it is found among those of the service. */
  cityName?: string;
  cityInfo?: City;
  /** The chosen or typed community. */
  building: Partial<Community>;

  pickedBuilding?: Building;
  pickedUnit?: PickedUnit;
  /** The room with its house type, or with another type that the owner chose for it. */
  pickedRoom?: Room;

  houseNo: HouseNo;
  roomType?: RoomCounts;
  area: string;

  /** Of the owner. */
  name: string;
}

/** All that depends on the community. */
const noAddress = {
  building: {},
  pickedBuilding: undefined,
  pickedUnit: undefined,
  pickedRoom: undefined,
  houseNo: { buildingNo: '', unitNo: '', roomNo: '' },
  roomType: undefined,
} satisfies Partial<HouseForm>;

export const emptyForm: HouseForm = { ...noAddress, type: 1, area: '', name: '' };

/** What the city page hands back. */
export interface PickedCity {
  /** 3 for a city without communities, whose name must be typed. */
  type: 1 | 3;
  city: { data: City };
}

export const chooseCity = ({ type, city }: PickedCity) => ({ ...noAddress, type, cityInfo: city.data });

/** What the community pages hand back. */
export interface PickedCommunity {
  /** 2 for a community that the service doesn't know. */
  type: 1 | 2;
  city?: City;
  building: Community;
}

export const chooseCommunity = ({ type, building }: PickedCommunity) => ({ ...noAddress, type, building });

export function formOf(house: HouseDetail): HouseForm {
  const typed = readTypedAddress(house.buildingInfo);
  const owner = { ...emptyForm, name: realName(house.customerName) };
  if (typed) {
    const { city, community, houseNo, area, roomType } = typed;
    return { ...owner, houseNo, area, roomType, type: 2, cityName: city, building: { zoneName: community } };
  }
  const { zoneId, zoneName, buildingId, buildingName = '' } = house;
  const { roomNo = '', houseTypeId = '', houseTypeName, size = '', layout = '', imgUrl = '' } = house;
  return {
    ...owner,
    cityName: house.cityName,
    building: { zoneId, buildingId, zoneName: buildingName + (zoneName ? `(${zoneName})` : '') },
    pickedRoom: houseTypeName ? { roomNo, houseTypeId, houseTypeName, size, layout, imgUrl } : undefined,
  };
}

export const houseName = ({ pickedBuilding, pickedUnit, pickedRoom }: HouseForm): string =>
  pickedBuilding && pickedUnit && pickedRoom ? flatTitle(pickedBuilding, pickedUnit, pickedRoom) : '';

/** The service may tell nothing at all of a flat without a floor plan; it is a choice nevertheless. */
const houseTypeText = ({ houseTypeName, size, layout }: HouseType) =>
  [houseTypeName, size, layout].filter(Boolean).join('·') || '其他户型';

export function roomName({ type, pickedRoom, roomType }: HouseForm): string {
  if (type === 1) return pickedRoom ? houseTypeText(pickedRoom) : '';
  return roomType ? layoutText(roomType) : '';
}

const largestArea = 2000;

/** What is wrong with a typed area. */
export function areaMistake(area: string): string | undefined {
  if (!area) return '户型面积不能为空';
  return Number.parseInt(area, 10) > largestArea ? `户型面积不能大于${largestArea}m²` : undefined;
}

/** What keeps the house from being saved, as a text for the owner. */
export function findMistake(form: HouseForm): string | undefined {
  const isListed = form.type === 1;
  const hasFlat = isListed ? houseName(form) : Object.values(form.houseNo).every(Boolean);
  if (!form.cityInfo) return '城市不能为空';
  if (!form.building.zoneName) return '小区名称不能为空';
  if (!hasFlat) return '楼栋号不能为空';
  if (!roomName(form)) return '户型格局不能为空';
  const wrongArea = isListed ? undefined : areaMistake(form.area);
  if (wrongArea) return wrongArea;
  return form.name ? undefined : '姓名不能为空';
}

/** The request that saves a form without mistakes. */
export function saveBody(form: HouseForm, customerHouseId?: Id): HouseBody {
  const { building, pickedBuilding, pickedUnit, pickedRoom } = form;
  const { cityName: city, cityId, provinceId, provinceName } = form.cityInfo ?? {};
  const place = { city, cityId, provinceId, provinceName };
  const { room, livingRoom, kitchen, bathroom, balcony } = form.roomType ?? {};
  const address =
    form.type === 1
      ? {
          buildingId: building.buildingId,
          buildingNo: pickedBuilding?.buildingNo,
          roomNo: pickedRoom?.roomNo,
          unitNo: pickedUnit?.unitNo,
          zoneId: building.zoneId,
          handoverDate: pickedBuilding?.handoverDate,
          houseTypeId: pickedRoom?.houseTypeId,
          buildingInfo: '',
        }
      : {
          buildingInfo: JSON.stringify({
            type: 3,
            room,
            livingRoom,
            kitchen,
            bathroom,
            balcony,
            ...form.houseNo,
            projectName: building.zoneName,
            ...place,
            area: form.area,
          }),
        };
  return { customerName: form.name, ...address, ...place, ...(customerHouseId && { customerHouseId }) };
}
