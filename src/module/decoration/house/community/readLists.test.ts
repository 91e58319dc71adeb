/*
 * Checks that gaps in the service's answers don't reach the pickers. Some tests let a sandbox host
 * answer and go through HouseApi, others call the readers directly. Two of them also pass the
 * result on to the sorting or flattening that the pages build on.
 */
import { host, startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { HouseApi } from '../HouseApi';
import { formOf } from '../houseForm';
import { sortProvinces } from '../submission/sortProvinces';
import { decorateFlatCity } from './decorateFlatCity';
import { readProvinces, readZoneHouses } from './readLists';

/**
 * Has to be awaited before the API call, so that the host is up and knows its answer.
 */
async function answerWith(action: string, obj: object) {
  await startHost();
  await host.answers({ path: `/homeBuilding/${action}`, answer: { code: 1, obj } });
}

// Arrays in toMatchObject must agree in length, so the two expected rows also prove that the
// nameless city and zone 3 are gone.
test('cities and communities without a name are left out', async () => {
  const zone = { zoneId: 1, zoneName: '一期', buildingId: 2 };
  await answerWith('V6/getBuildingInfoStartForCity', {
    buildingCityInfoList: [
      { cityId: 1, cityName: null },
      { cityId: 2, cityName: '上海市', buildingList: [zone, { zoneId: 3, buildingId: 2 }] },
    ],
  });
  expect(decorateFlatCity(await HouseApi.getAllCityData())).toMatchObject([
    { letter: 's' },
    { data: { cityName: '上海市', provinceName: '', buildingList: [zone] } },
  ]);
});

// The province that has only an id is dropped, and so is the nameless city; the null zoneList
// becomes an empty list.
test('provinces keep the levels that are there', () => {
  const estate = { buildingId: 1, buildingName: '云栖澜庭', zoneList: null };
  const provinces = readProvinces([
    { provinceId: 1 },
    {
      provinceName: '浙江省',
      cityList: [{ cityName: null }, { cityName: '杭州市', buildingList: [estate] }],
    },
  ]);
  expect(sortProvinces(provinces)).toMatchObject([
    { cityList: [{ cityName: '杭州市', buildingList: [{ zoneList: [] }] }] },
  ]);
});

test('a kind of room without options is not offered', async () => {
  await answerWith('queryHousePatternConfig', {
    configList: [{ id: 1 }, { id: 2, optionList: null }, { id: 3, optionList: [1] }],
  });
  expect(await HouseApi.getHousePattern()).toEqual([{ id: 3, optionList: [1] }]);
});

test('buildings without a number are left out', async () => {
  await answerWith('queryBuildingUnitListByZoneId', [
    { buildingNoId: 1 },
    { buildingNoId: 2, buildingNo: '2' },
  ]);
  expect(await HouseApi.getBuildingNumByZoneId(1)).toMatchObject([{ buildingNo: '2' }]);
  // toEqual ignores keys that are undefined, so the handoverDate which the reader sets needs no
  // mention.
  expect(readZoneHouses({ buildingNoList: [{ buildingNo: null }, { buildingNo: '2' }] })).toEqual({
    buildingNoList: [{ buildingNo: '2', unitList: [] }],
    houseTypeList: [],
  });
});

// A null turned into text would show up in front of the brackets.
test('a null in a house does not become text', async () => {
  await answerWith('queryHouseInfoById', { buildingName: null, zoneName: '一期' });
  const { houseInfo } = await HouseApi.getHouseInfo(7001);
  expect(formOf(houseInfo).building.zoneName).toBe('(一期)');
});
