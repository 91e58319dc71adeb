/*
 * Checks the order of the city rows and the letter heads between them.
 */
import { expect, test } from 'vitest';
import { decorateFlatCity } from './decorateFlatCity';

const rowsOf = (...names: string[]) =>
  decorateFlatCity(
    names.map((cityName, cityId) => ({ cityName, cityId, provinceId: 1, provinceName: '' })),
  ).map((row) => (row.type === 1 ? row.letter : row.data.cityName));

// 重庆 is read "chong" here and 乐清 "yue"; a city with an empty name goes under "#".
test.each([
  [[], []],
  [
    ['南京市', '北京市', '宁波市', '杭州市'],
    ['b', '北京市', 'h', '杭州市', 'n', '南京市', '宁波市'],
  ],
  [
    ['重庆市', '长沙市', '乐清市', ''],
    ['#', '', 'c', '长沙市', '重庆市', 'y', '乐清市'],
  ],
])('%o', (names, rows) => {
  expect(rowsOf(...names)).toEqual(rows);
});
