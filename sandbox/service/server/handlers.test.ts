import { expect, test } from 'vitest';
import { reply } from '../endpoint';
import { feature } from '../feature';
import type { Handlers, UndeclaredHandlers } from '../handlers';
import { succeeded } from './envelope';
import { handlersByPath } from './features';

const HOUSES = '/productprogram/queryUserHouseList';

test('two handlers for one path are an error that names both features', () => {
  const houses = feature({ handlers: { [HOUSES]: () => ({ houseList: [] }) } });
  expect(() => handlersByPath({ house: houses, repair: houses })).toThrow(/in house and in repair/);
});

test.each([
  ['a payload', [1], { obj: [1] }],
  ['nothing', undefined, { obj: {} }],
  ['a reply without a payload', reply({}), {}],
  ['fields beside the payload', reply({ obj: [], totalPage: 3 }), { obj: [], totalPage: 3 }],
  ['fields of ext', reply({ ext: { message: '已受理' } }), { ext: { msg: '好', message: '已受理' } }],
])('the envelope of a handler that returns %s', (_, result, fields) => {
  expect(succeeded(result, { msg: '好' })).toEqual({ code: 1, success: true, ext: { msg: '好' }, ...fields });
});

// The type check fails when one of these mistakes compiles.
[
  // @ts-expect-error a wrong path
  { '/productprogram/queryUserHouses': () => ({ houseList: [] }) },
  // @ts-expect-error a renamed field of the payload
  { [HOUSES]: () => ({ houses: [] }) },
  // @ts-expect-error one of several optional fields renamed
  { '/store/queryStoreListByToken': () => ({ tenantId: 1, storeInfoList: [] }) },
  // @ts-expect-error a wrong field of the body
  { '/owner/v5/confirmTimeChange': ({ orderNum }) => orderNum },
  // @ts-expect-error a field of the body used unchecked
  { '/homeBuilding/queryBuildingByLayoutId': ({ layoutId }) => ({ chamber: layoutId }) },
] satisfies Handlers[];

// @ts-expect-error a declared path that evades its declaration
({ [HOUSES]: () => ({}) }) satisfies UndeclaredHandlers;
