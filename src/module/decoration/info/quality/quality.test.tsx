import { startHost, type TestHost } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import QualityEngineeringPage from './QualityEngineeringPage';

let host: TestHost;
beforeEach(async () => {
  host = await startHost();
});

const current = () => page.getByRole('tab', { selected: true }).element().textContent;
const shown = (text: string) =>
  eventually(() => page.getByText(text, { exact: true }).first().element() as HTMLElement);

test.for([
  [undefined, '施工流程'],
  [1, '工艺标准'],
  // As a link brings it.
  ['6', '您的参与'],
  [7, '施工流程'],
  ['', '施工流程'],
  ['x', '施工流程'],
] as const)('asked for tab %s, it opens on %s', async ([seletcedIndex, label]) => {
  await openScreen(QualityEngineeringPage, { params: { seletcedIndex } });
  expect(current()).toBe(label);
});

test('tabs turn by a tap and by a swipe', async () => {
  await openScreen(QualityEngineeringPage, { params: { seletcedIndex: 3 } });
  (await shown('装修保障')).click();
  await eventually(() => expect(current()).toBe('装修保障'));
  await drag(page.getByRole('tablist').element().parentElement!.nextElementSibling!, 250, 0);
  await eventually(() => expect(current()).toBe('施工计划'));
});

test.for([
  ['HomePage', ['hideTabBar', 'finish', 'popTracker']],
  ['OrderList', ['finish', 'popTracker']],
] as const)('back to %s', async ([localFrom, operations]) => {
  await openScreen(QualityEngineeringPage, { params: { localFrom } });
  host.log.length = 0;
  press('返回');
  expect(host.log.map(({ operation }) => operation)).toEqual(operations);
});

test('a craft standard opens once with all that belongs to it', async () => {
  const routes = await openScreen(QualityEngineeringPage, {
    params: { seletcedIndex: 1 },
    others: ['TechnologicalStandardDetailPage'],
  });
  await shown('瓷砖工艺');
  const more = page.getByRole('button', { name: '查看更多瓷砖工艺' }).element() as HTMLElement;
  more.click();
  more.click();
  await eventually(() => expect(routes()).toHaveLength(2));
  expect(routes()[1]!.params).toMatchObject({
    standardDetail: { title: '瓷砖工艺', imageList: { length: 5 } },
  });
});
