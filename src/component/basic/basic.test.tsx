/*
 * Checks the basic widgets in a browser, where views are DOM elements, so sizes are read from
 * computed styles and bounding boxes. `mount` returns `draw`, which renders again in the same
 * place, so a component keeps its state between the two. The expected sizes rely on a test window
 * in which `p` halves design units: 32 becomes 16px.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { CommonStyles } from './CommonStyles';
import { DashLine } from './DashLine';
import { ImageView } from './ImageView';
import { TextView, type TextViewProps } from './TextView';
import { TouchLayout } from './TouchLayout';

/**
 * The colour makes each address distinct, and no network is needed. Encoding leaves nothing for
 * the browser to rewrite, so `src` equals this string.
 */
const picture = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4"><rect width="4" height="4" fill="${colour}"/></svg>`)}`;
/**
 * In document order, so a label listed after the placeholder is also drawn over it.
 */
const shown = () => [...document.querySelectorAll('img')].map((image) => image.src);

// `large` wins over `small` although it is written first, because it stands later in the table: 48
// becomes 24px. In the last row the flag alone would give 9px.
test.each<[string, TextViewProps, string]>([
  ['no flag', {}, '16px'],
  ['two flags', { large: true, small: true }, '24px'],
  ['a flag and a style', { font9: true, style: { fontSize: 11 } }, '11px'],
])('a text with %s is sized by the last one that counts', (text, props, size) => {
  mount(<TextView {...props}>{text}</TextView>);
  expect(getComputedStyle(page.getByText(text).element()).fontSize).toBe(size);
});

test('a press area takes every press, or none without changing its layout', () => {
  const onPress = vi.fn();
  const area = (disable: boolean) => (
    <TouchLayout onPress={onPress} disable={disable} style={{ padding: 7 }}>
      <Text>提交</Text>
    </TouchLayout>
  );
  const { draw } = mount(area(false));
  const label = () => page.getByText('提交').element() as HTMLElement;
  const place = label().getBoundingClientRect();
  label().click();
  // One call with an empty argument list: the press event is not handed on.
  expect(onPress.mock.calls).toEqual([[]]);
  draw(area(true));
  label().click();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(label().getBoundingClientRect()).toEqual(place);
});

test('the dashes share the width of the line', () => {
  mount(
    <View testID="line" style={{ width: 300 }}>
      <DashLine len={10} />
    </View>,
  );
  const dashes = [...page.getByTestId('line').element().children[0].children];
  // Each dash has 300 / 10 = 30 to itself and fills 28 of it.
  expect(dashes.map((dash) => dash.getBoundingClientRect().width)).toEqual(Array(10).fill(28));
});

test('a lost picture leaves its placeholder for good, with the label over it', async () => {
  const [placeholder, label, next] = ['grey', 'gold', 'green'].map(picture);
  const view = (uri: string) => (
    <ImageView
      uri={uri}
      defaultImage={{ uri: placeholder }}
      labelImage={{ uri: label }}
      style={{ width: 40, height: 40 }}
    />
  );
  // The address claims to be a PNG but holds no picture, so loading fails and `onError` marks the
  // view as lost.
  const { draw } = mount(view('data:image/png,broken'));
  await eventually(() => expect(shown()).toEqual([placeholder, label]));
  draw(view(next));
  // Needs no waiting: a view that took the new address would show it in this very drawing.
  expect(shown()).toEqual([placeholder, label]);
});

test('shared styles are sized for the window', () => {
  expect(CommonStyles.margin_horizontal_15).toEqual({ marginHorizontal: 15 });
  expect(CommonStyles.text_14).toEqual({ fontSize: 14 });
  // Two entries of the same name would merge into one and lower this count.
  expect(Object.keys(CommonStyles)).toHaveLength(129);
});
