/*
 * Mounts both components in a browser and works them by pressing what a user would. The selector
 * is checked by the selections it reports and by the tags left checked, the drop-down by the
 * panels on the page.
 */
import { mount, press } from '@sandbox/testing/mount';
import { DropDown, Selector, type SelectorProps } from 'dovra-design';
import { flushSync } from 'react-dom';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

const checked = () =>
  page
    .getByRole('checkbox', { checked: true })
    .elements()
    .map((tag) => tag.textContent);

// Each row holds a name, extra props, the tags to press in order, the selection reported after
// each press, and the tags checked at the end. With `value` given, the checked tags stay those of
// `value`, as this page never updates it: pressing B, then A on ['A'] reports ['A', 'B'], then [].
test.each<[string, Partial<SelectorProps<string>>, string, string[][], string[]]>([
  ['several', {}, 'ABA', [['A'], ['A', 'B'], ['B']], ['B']],
  ['several, kept by the page', { value: ['A'] }, 'BA', [['A', 'B'], []], ['A']],
  ['none, kept by the page', { value: [] }, 'A', [['A']], []],
  ['one', { type: 'single' }, 'AAB', [['A'], [], ['B']], ['B']],
  ['one, kept by the page', { type: 'single', value: ['B'] }, 'BB', [['B'], []], ['B']],
])('choosing %s', (_, props, presses, selections, shown) => {
  const onChange = vi.fn();
  mount(<Selector data={['A', 'B']} onChange={onChange} {...props} />);
  for (const name of presses) press(name, 'checkbox');
  expect(onChange.mock.calls.map(([selection]) => selection)).toEqual(selections);
  expect(checked()).toEqual(shown);
});

// The selected object is another one with an empty name, so only `isEqual` can match it to the
// tag.
test('two objects count as one item when the page says so', () => {
  const data = [{ id: 1, name: '沙发' }];
  mount(
    <Selector data={data} keyName="name" value={[{ id: 1, name: '' }]} isEqual={(a, b) => a.id === b.id} />,
  );
  expect(checked()).toEqual(['沙发']);
});

test('one panel is open at a time; its cell, the dimmed page and the panel close it', () => {
  const entry = (title: string) => ({
    title,
    itemView: (closeMenu: () => void) => <Text onPress={closeMenu}>{`${title}面板`}</Text>,
  });
  mount(<DropDown config={[entry('品牌'), entry('品类')]} />);
  const panels = () =>
    page
      .getByText(/面板/)
      .elements()
      .map((panel) => panel.textContent);

  press('品牌');
  expect(panels()).toEqual(['品牌面板']);
  press('品类');
  expect(panels()).toEqual(['品类面板']);
  press('品类');
  expect(panels()).toEqual([]);
  press('品牌');
  // The label of the shade over the page.
  press('收起');
  expect(panels()).toEqual([]);
  press('品牌');
  // Flushed, so that the closed state is rendered before the next line looks.
  flushSync(() => (page.getByText('品牌面板').element() as HTMLElement).click());
  expect(panels()).toEqual([]);
});
