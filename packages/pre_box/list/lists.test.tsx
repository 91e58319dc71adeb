import { mount } from '@sandbox/testing/mount';
import { PreListView, PreWebListView } from 'pre_box';
import { createRef } from 'react';
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

const box = (text: string | number) =>
  page.getByText(String(text), { exact: true }).element().getBoundingClientRect();
const isShown = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;

test('two columns hold five rows in three lines, rows without a key among them', () => {
  const data = [{ id: 1 }, { id: 2 }, {}, {}, { id: 0 }];
  mount(
    <PreListView
      data={data}
      numColumns={2}
      renderRow={(_, index) => <Text style={{ width: 100, height: 40 }}>{`第${index}个`}</Text>}
    />,
  );
  expect(data.map((_, index) => box(`第${index}个`).top)).toEqual([0, 0, 40, 40, 80]);
});

test('an empty list shows its empty view between head and foot', () => {
  mount(
    <PreListView
      data={null}
      ListHeaderComponent={() => <Text>头</Text>}
      ListEmptyComponent={() => <Text>没有</Text>}
      ListFooterComponent={() => <Text>尾</Text>}
    />,
  );
  expect([isShown('头'), isShown('没有'), isShown('尾')]).toEqual([true, true, true]);
  expect(box('没有').top).toBeGreaterThan(box('头').top);
});

test('rows get the extra data, and re-render when it changes', () => {
  const data = [{ id: 1 }];
  const renderRow = (_: object, __: number, chosen: string) => <Text>{chosen}</Text>;
  const { draw } = mount(<PreListView data={data} extraData="左" renderRow={renderRow} />);
  expect(isShown('左')).toBe(true);
  draw(<PreListView data={data} extraData="右" renderRow={renderRow} />);
  expect(isShown('右')).toBe(true);
});

test('a short list re-renders a row only when its object changes', () => {
  const [a, b] = [{ name: 'a' }, { name: 'b' }];
  const renderRow = vi.fn(({ name }: { name: string }) => <Text>{name}</Text>);
  const list = (rows: { name: string }[]) => (
    <PreWebListView dataSource={rows} renderRow={(row) => renderRow(row)} />
  );
  const { draw } = mount(list([a, b]));
  draw(list([a, { ...b }]));
  expect(renderRow.mock.calls.map(([{ name }]) => name)).toEqual(['a', 'b', 'b']);
});

test('a short list wraps its rows as a grid, and scrolls to a place', () => {
  const rows = [1, 2, 3, 4, 5];
  const cell = (row: number) => <Text style={{ width: 150, height: 40 }}>{row}</Text>;
  const ref = createRef<PreWebListView>();
  const { draw } = mount(<PreWebListView girdViewStyle dataSource={rows} renderRow={cell} />);
  expect(rows.map((row) => box(row).top)).toEqual([0, 0, 40, 40, 80]);
  draw(
    <View style={{ width: 300 }}>
      <PreWebListView ref={ref} horizontal dataSource={rows} renderRow={cell} />
    </View>,
  );
  ref.current?.scrollTo({ x: 200, animated: false });
  expect(box(1).left).toBe(-200);
});
