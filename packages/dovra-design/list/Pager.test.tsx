import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { mount, wait } from '@sandbox/testing/mount';
import { ScrollView, ViewPager, type ViewPagerProps } from 'dovra-design';
import { Pager } from 'dovra-design/core';
import { createRef } from 'react';
import { Text, View } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

const rooms = ['客厅', '卧室', '书房'];
const room = (name: string) => page.getByText(name, { exact: true }).first().element();
const selected = vi.fn();
const pager = (props: Partial<ViewPagerProps<string>> = {}) => (
  <ViewPager
    dataSource={rooms}
    onPageSelected={selected}
    style={{ width: 300, height: 200 }}
    renderItem={({ item }) => <Text style={{ height: 200 }}>{item}</Text>}
    {...props}
  />
);
afterEach(() => {
  vi.useRealTimers();
  selected.mockClear();
});

test('a swipe turns one page, a short one none, and the ends hold', async () => {
  mount(pager());
  await drag(room('客厅'), 200, 0);
  await drag(room('客厅'), -60, 0);
  expect(selected).not.toHaveBeenCalled();
  await drag(room('客厅'), -200, 10);
  await eventually(() => expect(room('卧室').getBoundingClientRect().left).toBe(0));
  expect(selected.mock.calls).toEqual([[1]]);
});

test('a loop goes on from the last page to the first and back', async () => {
  mount(pager({ loop: true }));
  await drag(room('客厅'), 200, 0);
  expect(selected).toHaveBeenLastCalledWith(2);
  await eventually(() => expect(room('书房').getBoundingClientRect().left).toBe(0));
  await drag(room('书房'), -200, 0);
  expect(selected).toHaveBeenLastCalledWith(0);
});

test('a swipe is no press, and an upright movement scrolls the page around', async () => {
  const onPageClick = vi.fn();
  mount(
    <ScrollView style={{ height: 400 }}>
      {pager({ onPageClick })}
      <View style={{ height: 2000 }} />
    </ScrollView>,
  );
  await drag(room('客厅'), 5, -80);
  expect(room('客厅').getBoundingClientRect().top).toBe(-80);
  await drag(room('客厅'), -200, 0);
  expect(onPageClick).not.toHaveBeenCalled();
  expect(selected.mock.calls).toEqual([[1]]);
  (room('卧室') as HTMLElement).click();
  expect(onPageClick.mock.calls).toEqual([[1]]);
});

test('it turns by itself and, without a loop, stays on the last page', () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { draw } = mount(pager({ autoScroll: 2500 }));
  for (let turn = 0; turn < 4; turn++) wait(2500);
  expect(selected.mock.calls).toEqual([[1], [2]]);
  draw(pager({ autoScroll: 2500, loop: true }));
  wait(2500);
  expect(selected).toHaveBeenLastCalledWith(0);
});

test('setPage goes straight to a page, also after the pages have changed', async () => {
  const ref = createRef<ViewPager>();
  const { draw } = mount(pager({ ref, dataSource: null }));
  ref.current?.setPage(2);
  draw(pager({ ref }));
  ref.current?.setPage(2);
  await eventually(() => expect(room('书房').getBoundingClientRect().left).toBe(0));
  draw(pager({ ref, dataSource: ['客厅'] }));
  await eventually(() => expect(room('客厅').getBoundingClientRect().left).toBe(0));
});

test('narrow pages show beside the current one, and a swipe as wide as one of them turns it', async () => {
  mount(
    <Pager
      count={3}
      initialPage={1}
      pageWidth={160}
      onPage={selected}
      style={{ width: 300, height: 200 }}
      renderPage={(index) => <Text style={{ height: 200 }}>{rooms[index]}</Text>}
    />,
  );
  const places = () => rooms.map((name) => Math.round(room(name).getBoundingClientRect().left));
  expect(places()).toEqual([-90, 70, 230]);
  await drag(room('卧室'), -100, 0);
  expect(selected.mock.calls).toEqual([[2]]);
  await eventually(() => expect(places()).toEqual([-250, -90, 70]));
});
