import type { Params } from 'pre_box';
import { expect, test } from 'vitest';
import { reduceStack, routeKey, type StackAction } from './reduceStack';

/** "A{y:2} B" as routes whose keys are their names with their places. */
const open = (...routes: [name: string, params?: Params][]) =>
  routes.map(([name, params], place) => ({ name, key: `${name}${place}`, params }));

const actions: [StackAction, string][] = [
  [{ type: 'NAVIGATE', routeName: 'A', params: { x: 1 } }, 'A0 B1{"y":2} A2{"x":1}'],
  [{ type: 'NAVIGATE', routeName: 'B', params: { x: 1 } }, 'A0 B1{"y":2,"x":1}'],
  [{ type: 'JUMP_BACK_TO', routeName: 'A', params: { x: 1 } }, 'A0{"x":1}'],
  [{ type: 'JUMP_BACK_TO', routeName: 'C', params: { x: 1 } }, 'A0 B1{"y":2} A2 C3{"x":1}'],
  [{ type: 'JUMP_BACK_TO', routeName: 'Z', params: { x: 1 } }, 'A0 B1{"y":2} A2'],
  [{ type: 'REPLACE', routeName: 'Z', key: 'Z1000', params: { x: 1 } }, 'A0 B1{"y":2} A2 Z1000{"x":1}'],
  [{ type: 'RESET', routeName: 'Z', key: 'Z' }, 'Z'],
  [{ type: 'GO_BACK', key: 'B1' }, 'A0'],
  [{ type: 'GO_BACK', key: 'A0' }, 'A0'],
  [{ type: 'GO_BACK', key: 'gone' }, 'A0 B1{"y":2} A2 C3'],
  [{ type: 'GO_BACK', count: 2 }, 'A0 B1{"y":2}'],
  [{ type: 'GO_BACK', count: 9 }, 'A0'],
  [{ type: 'POP_TO_TOP' }, 'A0'],
];

test.for(actions)('on A B A C, %j gives %s', ([action, expected]) => {
  const routes = reduceStack(open(['A'], ['B', { y: 2 }], ['A'], ['C']), action);
  const text = routes.map((route) => routeKey(route) + (JSON.stringify(route.params) ?? '')).join(' ');
  expect(text).toBe(expected);
});

test('a page that is alone stays when it names one that is not open', () => {
  const routes = open(['A']);
  expect(reduceStack(routes, { type: 'JUMP_BACK_TO', routeName: 'Z' })).toHaveLength(1);
  expect(reduceStack(routes, { type: 'GO_BACK' })).toHaveLength(1);
});
