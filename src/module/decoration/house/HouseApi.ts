import { FunNativeUtils, type ServiceCall, type UserInfo } from '@/services';
import {
  HomeBuildingService,
  type HouseStatus,
  type PatternOptions,
  type SavedHouse,
  type UpdateCheck,
  type ZoneHouses,
} from './HomeBuildingService';
import type { Building, City, HouseDetail, Id, Room } from './HouseInfo';

const noNetwork = '网络异常';
const unreadable = '数据解析异常';
const duplicateHouse = 102610;

interface Texts {
  /** For a success that carries nothing; without it the service's own text. */
  empty?: string;
  /** For every failure, whatever the service says. */
  failure?: string;
}

/** The answer of a service call; a failure becomes an error whose message can be shown to the owner. */
const ask = <Params extends object, Payload>(
  call: ServiceCall<Params, Payload>,
  params: Params | null,
  { empty, failure }: Texts = {},
): Promise<Payload> =>
  new Promise((resolve, reject) => {
    call(
      null,
      params,
      ({ obj, ext }) => (obj ? resolve(obj) : reject(new Error(empty ?? (ext?.msg || noNetwork)))),
      ({ code, ext }) => {
        const text = code === duplicateHouse ? '该房产已存在，请勿重复添加。' : ext?.msg;
        reject(new Error(failure ?? (text || noNetwork)));
      },
    );
  });

/** The list that an answer stands for, or an error that says that there is none. */
function asList<Item>(list?: Item[] | null): Item[] {
  if (!Array.isArray(list)) throw new Error(unreadable);
  return list;
}

const getAllCityWithoutDecorate = async (): Promise<City[] | undefined> => {
  const answer = await ask(HomeBuildingService.getBuildingInfoStartForCity, null, { empty: unreadable });
  return answer.buildingCityInfoList;
};

/** The requests of the house editor and its pickers as promises. */
export const HouseApi = {
  async getUserInfo(): Promise<Partial<UserInfo>> {
    const json = await new Promise<string>((resolve) => FunNativeUtils.queryUserInfo('true', resolve));
    if (!json || json === '{}') throw new Error('no user');
    return JSON.parse(json);
  },

  getUserHouseStatus: (): Promise<HouseStatus> =>
    ask(HomeBuildingService.queryUserIsHasCodeNewAndAgentHouseInfo, null, {
      empty: unreadable,
      failure: unreadable,
    }),

  async getHouseInfo(customerHouseId: Id): Promise<{ agentHouse: HouseStatus; houseInfo: HouseDetail }> {
    const agentHouse = await HouseApi.getUserHouseStatus();
    const texts = { empty: noNetwork, failure: noNetwork };
    const houseInfo = await ask(HomeBuildingService.queryHouseInfoById, { customerHouseId }, texts);
    return { agentHouse, houseInfo };
  },

  getBuildingNumByZoneId: (zoneId: Id): Promise<Building[]> =>
    ask(HomeBuildingService.queryBuildingUnitListByZoneId, { zoneId }, { empty: unreadable }).then(asList),

  getHouseTypeListByZoneId: (zoneId: Id): Promise<ZoneHouses> =>
    ask(HomeBuildingService.queryBuildingUnitListAndHouseTypeListByZoneId, { zoneId }, { empty: unreadable }),

  queryRoomListByZoneIdAndBuildingIdAndUnitId: (zoneId: Id, buildingId: Id, unitNo: Id): Promise<Room[]> =>
    ask(
      HomeBuildingService.queryRoomListByZoneIdAndBuildingIdAndUnitId,
      { zoneId, buildingId, unitNo },
      { empty: unreadable, failure: noNetwork },
    ).then(asList),

  getAllCityWithoutDecorate,
  getAllCityData: getAllCityWithoutDecorate,

  submitHouseInfo: (body: object): Promise<SavedHouse> => ask(HomeBuildingService.addOrUpdateHouseInfo, body),

  checkCanUpdateHouse: (body: object): Promise<UpdateCheck> =>
    ask(HomeBuildingService.checkCanUpdateHouse, body),

  async getHousePattern(): Promise<PatternOptions[]> {
    const { configList } = await ask(HomeBuildingService.queryHousePatternConfig, null, {
      empty: unreadable,
    });
    // A house without any room can't be chosen.
    return asList(configList).map((entry) =>
      entry.id === 1 ? { ...entry, optionList: entry.optionList.filter((count) => count !== 0) } : entry,
    );
  },
};
