import { expect, test } from 'vitest';
import { createModel, type DispatchOf, type StateOf } from './createModel';
import { createStore } from './createStore';

const house = createModel({
  state: { name: '', rooms: [] as string[] },
  reducers: {
    setName: (state, name: string) => ({ ...state, name }),
    add: (state, room: string) => ({ ...state, rooms: [...state.rooms, room] }),
  },
  effects: (dispatch: DispatchOf<Models>, getState: () => StateOf<Models>, requests) => ({
    async load(name: string, root: StateOf<Models>) {
      const isNewest = requests.begin();
      dispatch.house.setName(name);
      dispatch.log.write(`was "${root.house.name}"`);
      await null;
      if (isNewest()) dispatch.house.add('Kitchen');
      return [root, getState()].map(({ house }) => house.rooms.length);
    },
  }),
  selectors: { count: (state) => state.rooms.length },
});
const log = createModel({
  state: { lines: [] as string[] },
  reducers: { write: ({ lines }, line: string) => ({ lines: [...lines, line] }) },
});
interface Models {
  house: typeof house;
  log: typeof log;
}

test('an effect runs to its first wait at once, reaches other models and can read the present state', async () => {
  const { store, select, addModel } = createStore<Models>();
  addModel({ house });
  addModel({ log });
  const loading = store.dispatch.house.load('Lakeside');
  expect(store.getState()).toEqual({
    house: { name: 'Lakeside', rooms: [] },
    log: { lines: ['was ""'] },
  });
  expect(await loading).toEqual([0, 1]);
  expect(select.house.count(store.getState())).toBe(1);
});

test('a model that joins later leaves the state of the others as it is, and a name joins once', () => {
  const { store, addModel } = createStore<Models>();
  addModel({ log });
  store.dispatch.log.write('first');
  addModel({ house });
  expect(store.getState()).toEqual({ log: { lines: ['first'] }, house: house.state });
  expect(() => addModel({ log })).toThrow('log');
});

test('each visit has its own models, and what it began to do reaches no other; shared ones are one', async () => {
  const { store, addModel, addSharedModel } = createStore<Models>();
  addSharedModel({ log });
  addModel({ house });
  const lower = store.open();
  const loading = store.dispatch.house.load('Lakeside');
  const upper = store.open();
  await Promise.all([loading, store.dispatch.house.load('Hillside'), store.dispatch.house.load('Hilltop')]);
  expect(store.getState().house).toEqual({ name: 'Hilltop', rooms: ['Kitchen'] });
  upper.close();
  expect(store.getState().house).toEqual({ name: 'Lakeside', rooms: ['Kitchen'] });
  lower.close();
  expect(store.getState().house).toEqual(house.state);
  expect(store.getState().log.lines).toHaveLength(3);
});
