import { expect, test } from 'vitest';
import { findBreaches, findUnused, readFiles } from './importRules.mjs';

const read = (files: Record<string, string>) => readFiles(new Map(Object.entries(files)));

const model = 'addModel({ cartModel });';
const visits = { 'src/module/mall/store.ts': 'export const { store, addModel } = createStore();' };
const names = "interface RouteNames { mall: 'Home' | 'OrderList'; user: 'UserHomePage'; }";

test.for<[string, Record<string, string>]>([
  [
    'import cycle',
    { 'src/services/a.ts': "import { b } from './b';", 'src/services/b.ts': "export * from './a';" },
  ],
  ['lies below', { 'src/services/a.ts': "import type { B } from '@/shell';", 'src/shell/index.ts': '' }],
  ['another bundle', { 'src/module/im/a.ts': "const b = import('../user/b');", 'src/module/user/b.tsx': '' }],
  ['test code', { 'src/shell/a.ts': "import { b } from './b.testing';", 'src/shell/b.testing.ts': '' }],
  ['import type', { 'sandbox/service/a.ts': "import { b } from '@/services/b';", 'src/services/b.ts': '' }],
  [
    "add import './m'",
    { 'src/module/mall/a.ts': 'store.dispatch.cartModel.add();', 'src/module/mall/m.ts': model },
  ],
  [
    'a.ts: needs orderModel',
    {
      'src/module/mall/a.ts': "import './m';",
      'src/module/mall/m.ts': `dispatch.orderModel.load();\n${model}`,
      'src/module/mall/o.ts': "import './m';\naddModel({ orderModel });",
    },
  ],
  [
    "add import './models'",
    {
      'src/module/mall/a.ts': "import './models/m';",
      'src/module/mall/b.ts': "import './models';\nstore.dispatch.orderModel.load();",
      'src/module/mall/models/index.ts': "import './m';\nimport './o';\n",
      'src/module/mall/models/m.ts': `dispatch.orderModel.load();\n${model}`,
      'src/module/mall/models/o.ts': 'addModel({ orderModel });',
    },
  ],
  [
    'routeLink',
    { 'src/module/user/a.ts': "navigation.navigate('OrderList');", 'src/shell/routeNames.ts': names },
  ],
  [
    'when store.dispatch.cart.add runs',
    {
      ...visits,
      'src/module/mall/a.ts':
        "import { store } from './store';\nasync () => {\n  await buy();\n  store.dispatch.cart.add();\n};",
    },
  ],
  [
    'when cart.find runs',
    {
      ...visits,
      'src/module/mall/a.ts':
        "import { cart } from './cart';\nscope.write(() => cart.add(), { find: () => cart.find() });",
      'src/module/mall/cart.ts': "import { store } from './store';\nexport const { cart } = store.dispatch;",
    },
  ],
  [
    'when sum runs',
    {
      ...visits,
      'src/module/mall/a.ts':
        "import { store } from './store';\nconst sum = () => store.getState().cart.sum;\nbuy().then(() => show(sum()));",
    },
  ],
])('refuses with "%s"', ([reason, files]) => {
  expect(findBreaches(read(files))).toEqual([expect.stringContaining(reason)]);
});

test('imports of types and lazy imports close no cycle', () => {
  const files = {
    'src/shell/a.ts': "import { b } from './b';",
    'src/shell/b.ts': "import type { A } from './a';\nconst a = () => import('./a');",
  };
  expect(findBreaches(read(files))).toEqual([]);
});

test('a press and a shared model may use the store, and a visit taken beforehand lasts', () => {
  const files = {
    ...visits,
    'src/module/mall/a.ts': `
      import { store } from './store';
      const { cart, user } = store.dispatch;
      const onPress = () => cart.open();
      async function buy() {
        const { dispatch } = store.current();
        const { cart } = dispatch;
        await cart.pay();
        cart.clear();
        dispatch.cart.close();
        user.load();
        onClose(() => store.dispatch.user.load());
      }`,
    'src/module/mall/user.ts': 'addSharedModel({ user });',
  };
  expect(findBreaches(read(files))).toEqual([]);
});

test('a file that only tests import is reported, unless it is public', () => {
  const files = {
    'src/module/im/index.ts': "import type { A } from './a';",
    'src/module/im/a.ts': "const b = () => import('@/shell/b');",
    'src/shell/b.ts': '',
    'src/shell/dead.ts': "import './deadToo';",
    'src/shell/deadToo.ts': '',
    'src/shell/dead.test.ts': "import './dead';",
    'src/shell/front.ts': "/** All of it. @public */\nexport { c } from './c';",
    'src/shell/c.ts': '',
  };
  expect(findUnused(read(files)).map((line) => line.split(':')[0])).toEqual([
    'src/shell/dead.ts',
    'src/shell/deadToo.ts',
  ]);
});
