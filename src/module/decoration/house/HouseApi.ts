import { type AskOptions, ask, FunNativeUtils, type UserInfo } from '@/services';
import {
  readBuildings,
  readCities,
  readHouse,
  readPatterns,
  readRooms,
  readZoneHouses,
} from './community/readLists';
import {
  HomeBuildingService,
  type HouseBody,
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

const saving: AskOptions<false> = {
  otherwise: noNetwork,
  explain: ({ code }) => (code === duplicateHouse ? '该房产已存在，请勿重复添加。' : undefined),
};

/** A success without a payload is unreadable; `failure` replaces the service's text for any other code. */
const reading = (failure?: string): AskOptions<false> => ({
  otherwise: noNetwork,
  explain: ({ code }) => (code === 1 ? unreadable : failure),
});

/** The list in a response; throws when there is none. */
function asList<Item>(list?: Item[] | null): Item[] {
  if (!Array.isArray(list)) throw new Error(unreadable);
  return list;
}

const getAllCityWithoutDecorate = async (): Promise<City[] | undefined> => {
  const answer = await ask(HomeBuildingService.getBuildingInfoStartForCity, null, reading());
  return answer.buildingCityInfoList ? readCities(answer.buildingCityInfoList) : undefined;
};

/** The requests of the house editor and its pickers as promises. */
export const HouseApi = {
  async getUserInfo(): Promise<Partial<UserInfo>> {
    const json = await new Promise<string>((resolve) => FunNativeUtils.queryUserInfo('true', resolve));
    if (!json || json === '{}') throw new Error('no user');
    return JSON.parse(json);
  },

  getUserHouseStatus: (): Promise<HouseStatus> =>
    ask(HomeBuildingService.queryUserIsHasCodeNewAndAgentHouseInfo, null, reading(unreadable)),

  async getHouseInfo(customerHouseId: Id): Promise<{ houseInfo: HouseDetail }> {
    const houseInfo = await ask(
      HomeBuildingService.queryHouseInfoById,
      { customerHouseId },
      { explain: () => noNetwork },
    );
    return { houseInfo: readHouse(houseInfo) };
  },

  getBuildingNumByZoneId: (zoneId: Id): Promise<Building[]> =>
    ask(HomeBuildingService.queryBuildingUnitListByZoneId, { zoneId }, reading())
      .then(asList)
      .then(readBuildings),

  getHouseTypeListByZoneId: (zoneId: Id): Promise<ZoneHouses> =>
    ask(HomeBuildingService.queryBuildingUnitListAndHouseTypeListByZoneId, { zoneId }, reading()).then(
      readZoneHouses,
    ),

  queryRoomListByZoneIdAndBuildingIdAndUnitId: (zoneId: Id, buildingId: Id, unitNo: Id): Promise<Room[]> =>
    ask(
      HomeBuildingService.queryRoomListByZoneIdAndBuildingIdAndUnitId,
      { zoneId, buildingId, unitNo },
      reading(noNetwork),
    )
      .then(asList)
      .then(readRooms),

  getAllCityWithoutDecorate,
  getAllCityData: getAllCityWithoutDecorate,

  submitHouseInfo: (body: HouseBody): Promise<SavedHouse> =>
    ask(HomeBuildingService.addOrUpdateHouseInfo, body, saving),

  checkCanUpdateHouse: (body: HouseBody): Promise<UpdateCheck> =>
    ask(HomeBuildingService.checkCanUpdateHouse, body, saving),

  async getHousePattern(): Promise<PatternOptions[]> {
    const { configList } = await ask(HomeBuildingService.queryHousePatternConfig, null, reading());
    // A house without any room can't be chosen.
    return readPatterns(asList(configList)).map((entry) =>
      entry.id === 1 ? { ...entry, optionList: entry.optionList.filter((count) => count !== 0) } : entry,
    );
  },
};
