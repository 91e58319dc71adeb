/*
 * Checks the lists and scroll views in a browser by dragging them and reading where their rows end
 * up. Rows are mostly 60 points high, so the expected positions can be worked out from an index
 * and a drag distance. The cases go from row building and pull to refresh, through nested and
 * dialog lists, to asking for the next page at the end. Checks poll with `eventually` where
 * mounting or settling takes time, and some later steps rely on that wait.
 */
import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { FlatList, RefreshListView, RefreshScrollView, ScrollView } from 'dovra-design';
import { DialogWindow } from 'dovra-design/core';
import { createRef } from 'react';
import { Pressable, Text, View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';

const rows = (count: number) => Array.from({ length: count }, (_, index) => `第${index}行`);
const row = (text: string) => <Text style={{ height: 60 }}>{text}</Text>;
const text = (content: string) => page.getByText(content, { exact: true });
/**
 * Measured from the top of the window, so it falls as the list scrolls down.
 */
const topOf = (content: string) => text(content).element().getBoundingClientRect().top;

test('a row builder gets the element itself and its position', () => {
  const renderRow = vi.fn(row);
  mount(<FlatList data={['一', '二']} renderRow={renderRow} />);
  // Compares whole argument lists, so an extra argument or a second call for a row would fail.
  expect(renderRow.mock.calls).toEqual([
    ['一', 0],
    ['二', 1],
  ]);
});

// The header is given as a component and the footer as an element, since both forms are accepted.
test('a list without data still shows what stands around its rows', () => {
  mount(
    <FlatList
      data={null}
      ListHeaderComponent={() => <Text>头</Text>}
      ListFooterComponent={<Text>尾</Text>}
    />,
  );
  expect(text('头').elements()).toHaveLength(1);
  expect(text('尾').elements()).toHaveLength(1);
});

test('a pull at the top refreshes, and the header stays until the new rows are there', async () => {
  const onRefresh = vi.fn();
  const onPress = vi.fn();
  const renderRow = (content: string) => (
    <Pressable onPress={onPress} style={{ height: 60 }}>
      <Text>{content}</Text>
    </Pressable>
  );
  // `noRefresh` is true at rest and does not forbid a pull; false holds the header open, and true
  // closes it again.
  const list = (data: string[], noRefresh: boolean) => (
    <FlatList data={data} noRefresh={noRefresh} onRefresh={onRefresh} renderRow={renderRow} />
  );
  const { draw } = mount(list(rows(40), true));

  // Too short a pull: 30 points must not refresh, while the 160 below do.
  await drag(text('第1行').element(), 0, 30);
  expect(onRefresh).not.toHaveBeenCalled();

  await drag(text('第1行').element(), 0, 160);
  expect(onRefresh).toHaveBeenCalledOnce();
  // The drag began on a pressable row, which must not take it for a press.
  expect(onPress).not.toHaveBeenCalled();
  draw(list(rows(40), false));
  // The open header holds the first row 56 points down.
  await eventually(() => expect(topOf('第0行')).toBe(56));
  draw(list(rows(40), true));
  await eventually(() => expect(topOf('第0行')).toBe(0));
});

test('further down, the same movement scrolls', async () => {
  const onRefresh = vi.fn();
  const events: string[] = [];
  mount(
    <RefreshListView
      data={rows(80)}
      onRefresh={onRefresh}
      onScrollBeginDrag={() => events.push('begin')}
      onScrollEndDrag={() => events.push('end')}
      renderItem={({ item, index }) => row(`${index} ${item}`)}
    />,
  );
  // Until the rows down to here are mounted, the list may be too short to scroll by the full
  // distance.
  await eventually(() => expect(text('30 第30行').elements()).toHaveLength(1));
  await drag(text('5 第5行').element(), 0, -240);
  // Row 5 starts at 5 × 60 = 300, and 300 - 240 leaves 60.
  expect(topOf('5 第5行')).toBe(60);
  // The list is still scrolled by 240, so a downward drag scrolls back, to 60 + 120 = 180, and
  // does not pull the header.
  await drag(text('5 第5行').element(), 0, 120);
  expect(topOf('5 第5行')).toBe(180);
  expect(events).toEqual(['begin', 'end', 'begin', 'end']);
  expect(onRefresh).not.toHaveBeenCalled();
});

test.each([
  ['hasMore and loadMore', { hasMore: true, loadMore: true }, '正在加载…'],
  ['hasMore', { hasMore: true }, '上拉加载更多'],
  ['no more', { hasMore: false, loadMore: false }, '没有更多了'],
])('the foot of a paged list with %s', (_, props, foot) => {
  const list = (data: string[]) => (
    <RefreshListView
      {...props}
      data={data}
      renderItem={({ item }) => row(item)}
      ListFooterComponent={<Text>重选</Text>}
    />
  );
  const { draw } = mount(list(['一']));
  expect(text(foot).elements()).toHaveLength(1);
  expect(text('重选').elements()).toHaveLength(1);
  // Without rows the paging line goes, whatever `hasMore` says.
  draw(list([]));
  expect(text(foot).elements()).toHaveLength(0);
});

test('a refresh scroll view closes its header when `refreshing` falls, and not before', async () => {
  const onRefresh = vi.fn();
  const view = createRef<RefreshScrollView>();
  const scroll = (refreshing?: boolean) => (
    <RefreshScrollView ref={view} refreshing={refreshing} onRefresh={onRefresh}>
      <View style={{ height: 400 }}>
        <Text>内容</Text>
      </View>
    </RefreshScrollView>
  );
  const { draw } = mount(scroll());
  // The pull alone opens the header, as `refreshing` is still undefined.
  await drag(text('内容').element(), 0, 200);
  expect(onRefresh).toHaveBeenCalledOnce();
  draw(scroll(true));
  // A rise to true must leave the header open; only the fall that follows closes it.
  await eventually(() => expect(topOf('内容')).toBe(56));
  draw(scroll(false));
  await eventually(() => expect(topOf('内容')).toBe(0));
  expect(view.current?.scrollViewRef?.scrollTo).toBeTypeOf('function');
});

test('a strip inside a page takes sideways movement, the page the rest', async () => {
  mount(
    <ScrollView>
      <ScrollView horizontal>
        <Text style={{ width: 1000, height: 100 }}>横条</Text>
      </ScrollView>
      <View style={{ height: 2000 }} />
    </ScrollView>,
  );
  const strip = text('横条').element();
  // Mostly sideways, so the strip moves by the whole 100 and the page ignores the 5 downwards.
  await drag(strip, -100, 5);
  expect(strip.getBoundingClientRect()).toMatchObject({ left: -100, top: 0 });
  // Mostly upwards: now the page moves by 40 and the strip keeps its place.
  await drag(strip, 5, -40);
  expect(strip.getBoundingClientRect()).toMatchObject({ left: -100, top: -40 });
});

test('a list in a dialog that a row has opened scrolls by itself', async () => {
  const choices = (
    <DialogWindow visible>
      <FlatList data={rows(60)} renderRow={row} style={{ height: 300 }} />
    </DialogWindow>
  );
  // The dialog is rendered by a row, so its list lies inside the outer list in the component tree
  // and could mistake itself for a nested one.
  mount(<FlatList data={['打开']} renderRow={() => choices} />);
  await eventually(() => expect(text('第20行').elements()).toHaveLength(1));
  // The dialog decides where its list stands, so the test compares with a measured start and not a
  // fixed number.
  const before = topOf('第2行');
  await drag(text('第2行').element(), 0, -90);
  expect(topOf('第2行')).toBe(before - 90);
});

/**
 * Climbs from a row to the nearest ancestor that scrolls vertically and returns it for further
 * gestures. The browser limits `scrollTop` to the largest possible offset, so the full height is
 * enough to reach the end.
 */
const scrollToEnd = (content: string) => {
  let view = text(content).element().parentElement!;
  while (getComputedStyle(view).overflowY !== 'auto') view = view.parentElement!;
  view.scrollTop = view.scrollHeight;
  return view;
};

/**
 * Each key completes a test title. Each gesture goes further down by 60 or more, on a list that
 * has no distance left to scroll.
 */
const pulls: Record<string, (view: Element) => unknown> = {
  'a finger': (view) => {
    for (const [type, clientY] of [
      ['touchstart', 400],
      ['touchmove', 340],
      ['touchend', 340],
    ] as const) {
      // Dispatched events do not make the browser scroll, so the list can notice this pull only
      // through its own listeners.
      const touches = [new Touch({ identifier: 0, target: view, clientX: 100, clientY })];
      view.dispatchEvent(new TouchEvent(type, { bubbles: true, changedTouches: touches, touches }));
    }
  },
  'the mouse': (view) => drag(view, 0, -60),
  'the wheel': (view) => {
    for (const deltaY of [40, 30, 20]) view.dispatchEvent(new WheelEvent('wheel', { bubbles: true, deltaY }));
  },
};

test.each(Object.entries(pulls))(
  '%s that pulls a list past its end asks for the page once more',
  async (_, pull) => {
    const [onEndReached, onRest] = [vi.fn(), vi.fn()];
    mount(
      <FlatList data={rows(20)} renderRow={row} onEndReached={onEndReached} onMomentumScrollEnd={onRest} />,
    );
    // The last row must be mounted first, or the end reached would not be the real one.
    await eventually(() => expect(text('第19行').elements()).toHaveLength(1));
    const view = scrollToEnd('第1行');
    // Waits for the first rest, so that the second request can be credited to the pull and not to
    // the scrolling.
    await eventually(() => expect(onRest).toHaveBeenCalledOnce());
    expect(onEndReached).toHaveBeenCalledOnce();
    await pull(view);
    await eventually(() => expect(onRest).toHaveBeenCalledTimes(2));
    expect(onEndReached).toHaveBeenCalledTimes(2);
  },
);

test('a list that is scrolled to its end at once asks for its next page, however busy the browser is', async () => {
  // Returns a handle but does not run the callback, like a browser that is never idle. A list that
  // put its request off until idle time would not ask here.
  const idle = vi.spyOn(window, 'requestIdleCallback').mockReturnValue(1);
  // Restores the real function even when an expectation fails.
  onTestFinished(() => idle.mockRestore());
  const onEndReached = vi.fn();
  const tall = (content: string) => <Text style={{ height: 900 }}>{content}</Text>;
  const list = (data: string[]) => <FlatList data={data} renderRow={tall} onEndReached={onEndReached} />;
  // Starts empty and gets its rows in a second render, as when a first page arrives. Ten rows of
  // 900 make 9000 points, far more than the view shows.
  mount(list([])).draw(list(rows(10)));
  // Follows without a wait, so the list is at its end before it has had time to settle.
  scrollToEnd('第1行');
  await eventually(() => expect(onEndReached).toHaveBeenCalled());
});
