import { createModel } from '@/shell';

/** A model to copy from. */
export const testModel = createModel({
  state: { name: 'test', age: 100 },
  reducers: { test: (state) => ({ ...state }) },
  effects: () => ({ async asyncTest() {} }),
});
