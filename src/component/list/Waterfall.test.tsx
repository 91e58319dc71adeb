import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { WaterfallList, type WaterfallListProps } from './Waterfall';

const renderItem = (height: number, index: number) => <Text style={{ height }}>{index}</Text>;
const cells = () => page.getByTestId('waterfall-cell').elements() as HTMLElement[];

const show = (props: Partial<WaterfallListProps<number>>) =>
  mount(
    <View style={{ width: 200, height: 400 }}>
      <WaterfallList testID="list" animated={false} renderItem={renderItem} {...props} />
    </View>,
  );

test('cells of unknown height are measured and then placed', async () => {
  show({ data: [100, 50, 80] });
  await eventually(() => expect(cells().map(({ offsetTop }) => offsetTop)).toEqual([0, 0, 50]));
});

test('only nearby cells are mounted, and the end is reported once', async () => {
  const onEndReached = vi.fn();
  show({
    data: Array(1000).fill(100),
    heightOf: (height) => height,
    onEndReached,
    onEndReachedThreshold: 3000,
  });
  await eventually(() => expect(cells()).not.toHaveLength(0));
  for (const [top, text] of [
    [47_500, '950'],
    [49_600, '999'],
  ] as const) {
    page.getByTestId('list').element().scrollTop = top;
    await expect.element(page.getByText(text)).toBeInTheDocument();
  }
  expect(cells().length).toBeLessThan(50);
  expect(onEndReached).toHaveBeenCalledOnce();
});

test('a pull past the end reports it once more', async () => {
  const [onEndReached, onMomentumScrollEnd] = [vi.fn(), vi.fn()];
  const heightOf = (height: number) => height;
  show({ data: Array(20).fill(100), heightOf, onEndReached, onEndReachedThreshold: 10, onMomentumScrollEnd });
  await eventually(() => expect(cells()).not.toHaveLength(0));
  const list = page.getByTestId('list').element();
  list.scrollTop = list.scrollHeight;
  await eventually(() => expect(onMomentumScrollEnd).toHaveBeenCalledOnce());
  expect(onEndReached).toHaveBeenCalledOnce();
  list.dispatchEvent(new WheelEvent('wheel', { bubbles: true, deltaY: 40 }));
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
