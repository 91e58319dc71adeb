import { expect, test } from 'vitest';
import {
  chooseCommunity,
  emptyForm,
  findMistake,
  formOf,
  type HouseForm,
  roomName,
  saveBody,
} from './houseForm';

const cityInfo = { cityId: 320100, cityName: '南京市', provinceId: 320000, provinceName: '江苏省' };
const room = {
  roomNo: '1102',
  houseTypeId: '5',
  houseTypeName: 'B2户型',
  size: '118㎡',
  layout: '3室2厅',
  imgUrl: '',
};

const listed: HouseForm = {
  ...emptyForm,
  cityInfo,
  building: { zoneId: 3201011, buildingId: 320101, zoneName: '紫麓山居' },
  pickedBuilding: { buildingNo: '4', buildingNoId: 1, handoverDate: '2026-04-30' },
  pickedUnit: { unitNo: '2' },
  pickedRoom: room,
  name: '沈知远',
};
const typed: HouseForm = {
  ...emptyForm,
  type: 3,
  cityInfo,
  building: { zoneName: '梧桐里' },
  houseNo: { buildingNo: '12', unitNo: '1', roomNo: '502' },
  roomType: { balcony: 1, room: 2, livingRoom: 1, kitchen: 1, bathroom: 1 },
  area: '2000',
  name: '沈知远',
};

test.for<[change: Partial<HouseForm>, form: HouseForm, mistake: string | undefined]>([
  [{}, listed, undefined],
  [{ cityInfo: undefined, building: {} }, listed, '城市不能为空'],
  [{ building: {} }, listed, '小区名称不能为空'],
  [{ pickedUnit: undefined }, listed, '楼栋号不能为空'],
  [chooseCommunity({ type: 1, building: { zoneId: 1, zoneName: '云栖里' } }), listed, '楼栋号不能为空'],
  [{ name: '' }, listed, '姓名不能为空'],
  [{ pickedRoom: { ...room, houseTypeId: '0', houseTypeName: '', size: '', layout: '' } }, listed, undefined],
  [{}, typed, undefined],
  [{ houseNo: { ...typed.houseNo, unitNo: '' } }, typed, '楼栋号不能为空'],
  [{ roomType: undefined }, typed, '户型格局不能为空'],
  // The service had no layouts to choose from.
  [{ roomType: {} }, typed, '户型格局不能为空'],
  [{ area: '' }, typed, '户型面积不能为空'],
  [{ area: '2001' }, typed, '户型面积不能大于2000m²'],
])('a form with %o', ([change, form, mistake]) => {
  expect(findMistake({ ...form, ...change })).toBe(mistake);
});

test('a listed flat is saved by its ids, a typed one as text', () => {
  const place = { city: '南京市', cityId: 320100, provinceId: 320000, provinceName: '江苏省' };
  expect(saveBody(listed, 7001)).toEqual({
    customerName: '沈知远',
    buildingId: 320101,
    buildingNo: '4',
    roomNo: '1102',
    unitNo: '2',
    zoneId: 3201011,
    handoverDate: '2026-04-30',
    houseTypeId: '5',
    buildingInfo: '',
    ...place,
    customerHouseId: 7001,
  });
  expect(saveBody(typed)).toEqual({
    customerName: '沈知远',
    buildingInfo:
      '{"type":3,"room":2,"livingRoom":1,"kitchen":1,"bathroom":1,"balcony":1,' +
      '"buildingNo":"12","unitNo":"1","roomNo":"502","projectName":"梧桐里",' +
      '"city":"南京市","cityId":320100,"provinceId":320000,"provinceName":"江苏省","area":"2000"}',
    ...place,
  });
});

const detail = { customerHouseId: 7002, customerName: '沈知远' };

test.for<[buildingInfo: object | string, form: Partial<HouseForm>, layout: string]>([
  [
    { type: 2, city: '南京市', community: '梧桐里', buildNo: '12', roomNo: '502', area: 128 },
    {
      type: 2,
      building: { zoneName: '梧桐里' },
      houseNo: { buildingNo: '12', unitNo: '', roomNo: '502' },
      area: '128',
    },
    '',
  ],
  [
    { type: 3, projectName: '梧桐里', buildingNo: '3', unitNo: '1', roomNo: '9', room: 2, kitchen: 1 },
    { type: 2, building: { zoneName: '梧桐里' }, houseNo: { buildingNo: '3', unitNo: '1', roomNo: '9' } },
    '2室 0厅 1厨 0卫 0阳台',
  ],
  ['{"type":3', { type: 1 }, ''],
])('an address typed earlier: %o', ([stored, form, layout]) => {
  const buildingInfo = typeof stored === 'string' ? stored : JSON.stringify(stored);
  const loaded = formOf({ ...detail, buildingInfo });
  expect(loaded).toMatchObject(form);
  expect(roomName(loaded)).toBe(layout);
});
