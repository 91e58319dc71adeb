/*
 * Draws the container around one text and checks which stands for each indicator: the content, a
 * state's text or the waiting picture. The lookups go by exact text or by role, as a user would
 * find them.
 */
import { mount } from '@sandbox/testing/mount';
import { PageContainer, type PageContainerProps, PageIndicatorStatus } from 'dovra-design';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

const isShown = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;
const draw = (indicator: PageContainerProps['indicator'], onIndicatorPress?: () => void) =>
  mount(
    <PageContainer indicator={indicator} onIndicatorPress={onIndicatorPress}>
      <Text>正文</Text>
    </PageContainer>,
  );

test.each<[string, PageContainerProps['indicator']]>([
  ['no state', undefined],
  ['a state without status', { message: '暂无' }],
  ['the text "success"', { status: 'success' }],
])('%s shows the content', (_, indicator) => {
  draw(indicator);
  expect(isShown('正文')).toBe(true);
});

// A row without a message expects the general title of its state; a message takes that title's
// place.
test.each<[PageContainerProps['indicator'], string]>([
  [{ status: PageIndicatorStatus.NETWORK_ERROR }, '网络不好，小Kel迷路啦！'],
  [{ status: PageIndicatorStatus.BUSINESS_ERROR, message: '方案不存在' }, '方案不存在'],
  [{ status: PageIndicatorStatus.NO_DATA }, '暂无数据'],
  [{ status: PageIndicatorStatus.NO_DATA, message: '你名下还没有专属方案哦' }, '你名下还没有专属方案哦'],
])('%o shows "%s" and loads again on a tap', (indicator, text) => {
  const onPress = vi.fn();
  draw(indicator, onPress);
  expect(isShown('正文')).toBe(false);
  (page.getByText(text, { exact: true }).element() as HTMLElement).click();
  // One call without arguments: the indicator calls the handler itself and doesn't hand on the
  // press event.
  expect(onPress.mock.calls).toEqual([[]]);
});

// Each row is an array of arguments, so the second one passes the bare string as the indicator.
test.each<[PageContainerProps['indicator']]>([[{ status: 'loading' }], ['loading']])(
  'while %o the waiting picture stands alone',
  (indicator) => {
    draw(indicator);
    expect(isShown('正文')).toBe(false);
    expect(page.getByRole('progressbar').elements()).toHaveLength(1);
  },
);
