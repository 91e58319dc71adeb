import { number, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { orderOf } from '../order/orders';
import { stages } from '../order/stages';
import { styles } from '../solution/styles';
import { buildingsOf, findPlace, houseTypesOf, type Place, roomsOf } from './communities';
import { askedHouse, housesOf, sharedHouse } from './houses';
import { detailed, listed, typeOnly } from './houseViews';
import { links } from './links';
import { plans } from './plans';
import { cities } from './regions';
import { checkUpdate, NO_EDITS_LEFT, saveHouse } from './saveHouse';

function askedPlace(zoneId: unknown): Place {
  const place = findPlace(number(zoneId));
  if (!place) throw new Refusal('小区不存在');
  return place;
}

const provinces = () => {
  const names = new Map(cities.map(({ provinceId, provinceName }) => [provinceId, provinceName]));
  return [...names].map(([provinceId, provinceName]) => ({
    provinceId,
    provinceName,
    cityList: cities
      .filter((city) => city.provinceId === provinceId && city.communities.length > 0)
      .map(({ cityId, cityName, communities }) => ({
        cityId,
        cityName,
        buildingList: communities.map(({ buildingId, buildingName, zones }) => ({
          buildingId,
          buildingName,
          zoneList: zones.map(({ zoneId, zoneName }) => ({ zoneId, zoneName })),
        })),
      })),
  }));
};

const handlers: Handlers = {
  '/productprogram/queryUserHouseList': (_, call) => ({
    houseList: housesOf(call).map((own) => listed(call.world, own)),
  }),

  '/homeBuilding/getBuildingInfo': () => ({
    buildingProvinceList: provinces().filter(({ cityList }) => cityList.length > 0),
  }),
  '/homeBuilding/V6/getBuildingInfoStartForCity': () => ({
    buildingCityInfoList: cities.map(({ communities, ...city }) => ({
      ...city,
      buildingList: communities.flatMap(({ buildingId, buildingName, zones }) =>
        zones.map(({ zoneId, zoneName }) => ({
          buildingId,
          zoneId,
          zoneName: zones.length > 1 ? `${buildingName}${zoneName}` : buildingName,
        })),
      ),
    })),
  }),
  '/homeBuilding/queryBuildingUnitListByZoneId': ({ zoneId }) => buildingsOf(askedPlace(zoneId).zone),
  '/homeBuilding/queryRoomListByZoneIdAndBuildingIdAndUnitId': ({ zoneId, buildingId, unitNo }) => {
    const { zone } = askedPlace(zoneId);
    const building = buildingsOf(zone).find(({ buildingNoId }) => buildingNoId === number(buildingId));
    if (!building) throw new Refusal('楼栋不存在');
    return roomsOf(zone, building, text(unitNo));
  },
  '/homeBuilding/queryBuildingUnitListAndHouseTypeListByZoneId': ({ zoneId }) => {
    const { zone } = askedPlace(zoneId);
    return {
      buildingNoList: buildingsOf(zone).map((building) => ({
        buildingNo: building.buildingNo,
        handoverDate: building.handoverDate,
        unitList: building.unitNoList.map((unitNo) => ({
          unitNo,
          roomNoList: roomsOf(zone, building, unitNo).map((room) => ({
            ...room,
            houseTypeId: number(room.houseTypeId),
          })),
        })),
      })),
      houseTypeList: houseTypesOf(zone),
    };
  },
  '/homeBuilding/queryHousePatternConfig': () => ({
    configList: [
      { id: 1, optionList: [0, 1, 2, 3, 4, 5, 6] },
      { id: 2, optionList: [0, 1, 2, 3] },
      { id: 3, optionList: [0, 1, 2] },
      { id: 4, optionList: [0, 1, 2, 3, 4] },
      { id: 5, optionList: [0, 1, 2, 3] },
    ],
  }),
  '/homeBuilding/getStyleInfo': () => ({
    styleList: styles.map(({ id, key, name }) => ({
      filterId: id,
      filterName: name,
      filterImgUrl: `picture://room/${key}-living`,
    })),
  }),
  '/homeBuilding/queryBuildingByLayoutId': ({ layoutId }) => {
    const plan = Object.values(plans).find((candidate) => candidate.layoutId === number(layoutId));
    if (!plan) throw new Refusal('户型不存在');
    return { chamber: plan.counts[0] };
  },

  '/homeBuilding/queryUserIsHasCodeNewAndAgentHouseInfo': (_, call) => ({
    newUserHasCode: housesOf(call).length === 0,
    agentHouseInfo: {},
  }),
  '/homeBuilding/queryHouseInfoById': ({ customerHouseId, accessToken }, call) =>
    accessToken
      ? detailed(call.world, askedHouse(call, customerHouseId))
      : typeOnly(call.world, sharedHouse(call.world, customerHouseId)),
  '/homeBuilding/queryHouseAddEditCount': ({ customerHouseId }, call) => {
    const { remainEditCount } = askedHouse(call, customerHouseId);
    if (remainEditCount <= 0) throw new Refusal(NO_EDITS_LEFT);
    return { remainEditCount };
  },
  '/homeBuilding/addOrUpdateHouseInfo': (body, call) => {
    const saved = saveHouse(body, call);
    return {
      houseId: saved.customerHouseId,
      customerHouseId: saved.customerHouseId,
      orderId: saved.orderId,
      orderStatus: stages[orderOf(call.world, saved).stage].orderStatus,
      buildingId: findPlace(saved.zoneId)?.community.buildingId ?? -1,
    };
  },
  '/crm/house/checkCanUpdateHouse': checkUpdate,
};

export default feature({ handlers, links });
