import { createModel } from '@/shell';
import { addModel } from './store';

/** A placeholder that no screen uses. @public */
export const testModel = createModel({
  state: { name: 'test', age: 100 },
  reducers: { test: (state) => ({ ...state }) },
  effects: () => ({ async asyncTest() {} }),
});

declare module './store' {
  interface Models {
    testModel: typeof testModel;
  }
}
addModel({ testModel });
