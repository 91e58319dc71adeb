import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { FootBar } from './FootBar';
import { BottomSheet } from './overlay/BottomSheet';

const phoneBar = 34;
beforeAll(() => {
  window.kelvraHost!.homeIndicatorHeight = phoneBar;
});
afterAll(() => {
  window.kelvraHost!.homeIndicatorHeight = 0;
});

const row = <View testID="row" style={{ height: 1000 }} />;
const list = (
  <ScrollView testID="list" style={{ flex: 1 }} contentContainerStyle={{ paddingVertical: 10 }}>
    {row}
  </ScrollView>
);
const bar = (
  <FootBar testID="bar" style={{ height: 50 }}>
    <View style={{ flex: 1 }} />
  </FootBar>
);
const column = (...children: ReactNode[]) => <View style={{ flex: 1 }}>{children}</View>;

test.for<[string, ReactNode, { list?: number; bar?: number }]>([
  ['a list down to the edge', list, { list: phoneBar }],
  ['a list above a bar', column(list, bar), { list: 0, bar: phoneBar }],
  ['a list above something else', column(list, <View key="rest" style={{ height: 20 }} />), { list: 14 }],
  ['a bar at the end of a list', <ScrollView key="list">{bar}</ScrollView>, { bar: 0 }],
  [
    'a list and a bar in a sheet',
    <BottomSheet key="sheet" visible style={{ height: 500 }}>
      {column(list, bar)}
    </BottomSheet>,
    { list: 0, bar: 0 },
  ],
])('%s keeps clear of the phone’s own bar once', async ([, view, spaces]) => {
  mount(view);
  const heightOf = (name: string) => page.getByTestId(name).element().scrollHeight;
  await eventually(() => {
    if (spaces.list !== undefined) expect(heightOf('list') - 1020).toBe(spaces.list);
    if (spaces.bar !== undefined) expect(heightOf('bar') - 50).toBe(spaces.bar);
  });
});

test('a sheet of a fixed height grows by the phone’s own bar', async () => {
  mount(
    <BottomSheet visible style={{ height: 500 }}>
      <View testID="content" style={{ flex: 1 }} />
    </BottomSheet>,
  );
  const content = () => page.getByTestId('content').element().getBoundingClientRect();
  await eventually(() => expect(content().bottom).toBe(window.innerHeight - phoneBar));
  expect(content().height).toBe(500);
});
