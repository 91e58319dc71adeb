import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { type ComponentProps, createRef } from 'react';
import { flushSync } from 'react-dom';
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { GridView } from './GridView';
import { KVListView } from './KVListView';
import type { RefreshFlatList } from './RefreshFlatList';

const text = (content: string) => page.getByText(content, { exact: true });
const isShown = (content: string) => text(content).elements().length > 0;
const boxOf = (content: string) => text(content).element().getBoundingClientRect();

const row = (name: string) => <Text style={{ height: 40 }}>{name}</Text>;
const rooms = ['客厅', '主卧', '书房'];

/** Left edges of the lines under the rows. */
const lines = () =>
  [...document.querySelectorAll('*')]
    .filter((element) => getComputedStyle(element).borderBottomColor === 'rgb(230, 230, 230)')
    .map((element) => element.getBoundingClientRect().left);

test.each([
  ['the usual lines', {}, [15, 15, 0]],
  ['no lines', { itemSeprator: false }, []],
  [
    'lines of their own',
    { renderItemSeprator: (_: string, index: number) => <Text>{`线${index}`}</Text> },
    [],
  ],
])('rows with %s', (_, props, lefts) => {
  const list = (dataSource: string[]) => <KVListView {...props} dataSource={dataSource} renderRow={row} />;
  const { draw } = mount(list(rooms.slice(0, 2)));
  draw(list(rooms));
  expect(lines()).toEqual(lefts);
  expect([0, 1, 2].map((index) => isShown(`线${index}`))).toEqual(
    Array(3).fill('renderItemSeprator' in props),
  );
});

test('a row re-renders only when its object changes', () => {
  const [a, b] = [{ name: '甲' }, { name: '乙' }];
  const renderRow = vi.fn(({ name }: { name: string }, ..._: unknown[]) => row(name));
  const list = (dataSource: { name: string }[]) => (
    <KVListView dataSource={dataSource} renderRow={(...values) => renderRow(...values)} />
  );
  const { draw } = mount(list([a, b]));
  draw(list([a, { name: '丙' }, b]));
  expect(renderRow.mock.calls.map(([{ name }, , rowId]) => name + rowId)).toEqual([
    '甲0',
    '乙1',
    '丙1',
    '乙2',
  ]);
});

test('only a list that may be refreshed can be pulled, and it scrolls to a place', async () => {
  const refresh = vi.fn();
  const ref = createRef<KVListView>();
  const data = Array.from({ length: 60 }, (_, index) => `第${index}行`);
  const list = (isHideRefresh: boolean) => (
    <KVListView ref={ref} dataSource={data} renderRow={row} refresh={refresh} isHideRefresh={isHideRefresh} />
  );
  const { draw } = mount(list(true));
  await drag(text('第1行').element(), 0, 160);
  expect(refresh).not.toHaveBeenCalled();
  draw(list(false));
  await drag(text('第1行').element(), 0, 160);
  expect(refresh).toHaveBeenCalledOnce();

  draw(<KVListView key="new" ref={ref} dataSource={data} renderRow={row} />);
  const before = boxOf('第5行').top;
  await eventually(() => {
    ref.current?.scrollTo({ y: 100, animated: false });
    expect(boxOf('第5行').top).toBe(before - 100);
  });
});

test('a paged list shows how its loading stands', () => {
  const refresh = vi.fn();
  const loadMore = vi.fn();
  const ref = createRef<KVListView>();
  mount(
    <KVListView
      type="flat_list"
      ref={ref}
      refresh={refresh}
      loadMore={loadMore}
      renderRow={({ item, index }: { item: string; index: number }) => row(`${index}${item}`)}
    />,
  );
  const tell = (report: (list: RefreshFlatList<string>) => void) =>
    flushSync(() => report(ref.current!._listRef!));
  const [empty, failed, end] = ['数据为空, 点击重新加载', '网络错误, 点击重新加载', '没有更多了'];
  const shown = () => [empty, failed, end, '0客厅', '2书房', '3客厅'].filter(isShown);

  expect(shown()).toEqual([]);
  tell((list) => list.setError());
  expect(shown()).toEqual([failed]);
  tell((list) => list.setData([]));
  expect(shown()).toEqual([empty]);
  press(empty);
  expect(refresh).toHaveBeenCalledOnce();
  expect(shown()).toEqual([]);

  tell((list) => list.setData(rooms));
  expect(shown()).toEqual(['0客厅', '2书房']);
  tell((list) => list.setError());
  expect(shown()).toEqual([failed, '0客厅', '2书房']);
  loadMore.mockClear();
  press(failed);
  expect(loadMore).toHaveBeenCalledOnce();
  expect(shown()).toContain(failed);
  tell((list) => list.addData(rooms));
  expect(shown()).toEqual(['0客厅', '2书房', '3客厅']);
  tell((list) => list.addData([]));
  expect(shown()).toEqual([end, '0客厅', '2书房', '3客厅']);
  tell((list) => list.reloadData());
  expect(shown()).toEqual([]);
});

const cell = (item: string | null) => <Text style={{ width: 100, height: 40 }}>{item ?? '空'}</Text>;
const letters = (count: number) => 'ABCDEFG'.slice(0, count).split('');

test.each<[string, Partial<ComponentProps<typeof GridView<string>>>, string]>([
  ['7 items', { items: letters(7) }, ' ABC DEF G'],
  ['7 items, filled up', { items: letters(7), fillIncompleteRow: true }, ' ABC DEF G空空'],
  ['6 items, filled up', { items: letters(6), fillIncompleteRow: true }, ' ABC DEF'],
  ['sections', { items: { 今天: letters(4), 昨天: ['X', 'Y'] } }, ' 今天2 ABC D 昨天1 XY'],
  ['nothing', { items: null }, ''],
])('a grid of %s', (_, props, expected) => {
  mount(
    <View style={{ flex: 1 }}>
      <GridView
        {...(props as { items: string[] })}
        itemsPerRow={3}
        renderItem={cell}
        renderSectionHeader={(rows, id) => <Text style={{ height: 30 }}>{`${id}${rows.length}`}</Text>}
      />
    </View>,
  );
  const items = [...document.querySelectorAll('[dir=auto]')];
  const begin = (item: Element) => (item.getBoundingClientRect().left === 0 ? ' ' : '');
  expect(items.map((item) => begin(item) + item.textContent).join('')).toBe(expected);
});
