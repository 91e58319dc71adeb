/*
 * Checks the rules behind the construction pages: the stage and date wording, the months of a
 * plan, the rows of the broadcast and the order of the timeline. Most tests call plain functions
 * with small literals; the last one starts the sandbox host and replaces one of its answers.
 */
import { host, startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { buildRows, thumbnailsOf } from './broadcast/BroadcastRow';
import { decorateHistoryData, getDecorationProcess } from './decorationProcess';
import { planMonths } from './plan/planMonths';
import { dateRows, describeNode, getNodeIndex } from './progress/ConstructionNode';

// A missing stage acts like one before the start: index 0 with two planned dates. Stages 8 and -1
// still select a node but have no date rows.
test.each([
  [undefined, 0, ['预计开工日期：', '预计完工日期：']],
  [3, 2, ['预计完工日期：']],
  [6, 3, ['开工日期：', '完工日期：', '历时：']],
  [7, 3, ['预计完工日期：']],
  [8, 3, []],
  [-1, 0, []],
])('stage %s selects node %i and has its date rows', (hardStatus, index, labels) => {
  expect(getNodeIndex(hardStatus)).toBe(index);
  expect(dateRows({ hardStatus }).map(([label]) => label)).toEqual(labels);
});

// Missing dates leave the words 年月日 without digits. For status 2 the actual start, the 3rd, wins
// over the planned one, the 1st.
test.each([
  [0, {}, '此阶段预计年月日开始'],
  [1, { planBeginDate: '2022-09-01' }, '此阶段于2022年09月01日开始'],
  [
    2,
    { planBeginDate: '2022-09-01', actualBeginDate: '2022-09-03', planEndDate: '2022-10-01' },
    '此阶段于2022年09月03日开始,2022年10月01日结束',
  ],
  [3, {}, undefined],
])('a node of status %i words its dates', (status, nodeDetailData, dates) => {
  expect(describeNode({ status, nodeDetailData })?.dates).toBe(dates);
});

// Months are listed whole, so a plan that starts on 15 November still has 30 days for it. The year
// 2100 checks the century rule: divisible by 100 but not by 400, so February has 28 days. No end,
// or an end before the start, gives no months.
test.each([
  ['2022-11-15', '2023-02-10', [30, 31, 31, 28]],
  ['2024-02-01', '2024-02-10', [29]],
  ['2100-02-01', '2100-02-10', [28]],
  ['2022-11-15', undefined, []],
  ['2023-05-01', '2022-11-15', []],
])('a plan from %s to %s has months of %j days', (startDate, end, lengths) => {
  expect(planMonths({ startDate, finalEnd: { startDate: end } }).map(({ days }) => days.length)).toEqual(
    lengths,
  );
});

// The plan covers three days, 31 December to 2 January. Both nodes fall on the last one and keep
// their order, and the null node is skipped. The holiday of 1 December is before the start but
// inside a listed month.
test('a plan day has its nodes in order, and holidays count outside the period too', () => {
  const first = { startDate: '2023-01-02', holidays: ['2022-12-01'] };
  const finalEnd = { startDate: '2023-01-02' };
  const schedule = { startDate: '2022-12-31', first, other: null, finalEnd };
  const days = planMonths(schedule).flatMap((month) => month.days);
  expect(days.filter((day) => day.available).map((day) => day.nodes)).toEqual([[], [], [first, finalEnd]]);
  expect(days.filter((day) => day.isHoliday).map((day) => day.date)).toEqual(['2022-12-01']);
});

// Stage B is split over two pages. Passing the last row of the first page lets the second one
// continue it, so B is titled once and followed by its four days.
test('a stage that goes on from the previous page gets no second title', () => {
  const stage = (statusName: string) => ({ statusName, broadcastDayDataVos: [{}, {}] });
  const firstPage = buildRows([stage('A'), stage('B')]);
  const rows = [...firstPage, ...buildRows([stage('B'), stage('C')], firstPage.at(-1))];
  expect(rows.map((row) => (row.type ? '-' : row.statusName)).join('')).toBe('A--B----C--');
});

// Both lists are cut to six pictures. `capturingImageList` wins over the records if given, and
// then no mark is set although two pictures are left out.
test('only the pictures of records carry the mark for more', () => {
  const eight = [...'abcdefgh'];
  const recordVoList = [{ picUrlList: eight }, {}];
  expect(thumbnailsOf({ recordVoList })).toEqual({ pictures: [...'abcdef'], hasMoreMark: true });
  expect(thumbnailsOf({ recordVoList, capturingImageList: [...'12345678'] })).toEqual({
    pictures: [...'123456'],
    hasMoreMark: false,
  });
});

// Month 2 is March, since `Date` counts months from 0. The event with id 17 shows a space instead
// of its time, and the one without `createTime` shows spaces for both parts.
test('the timeline reverses the stages but not their events', () => {
  const createTime = new Date(2021, 2, 4, 15, 6, 7).getTime();
  const eventNodeList = [{ createTime }, { createTime, eventNodeId: 17 }, {}];
  const entries = decorateHistoryData({
    masterNodeList: [{ masterNode: 'A' }, { masterNode: 'B', eventNodeList }],
  });
  expect(
    entries.map((entry) => (entry.type === 1 ? entry.eventNode : `${entry.date}|${entry.time}`)),
  ).toEqual(['B', '2021-03-04|15:06:07', '2021-03-04| ', ' | ', 'A']);
});

test('the process of an order begins with its present stage, and fails without a payload', async () => {
  await startHost();
  expect((await getDecorationProcess(10012987, 7002))[0]).toMatchObject({ type: 1, eventNode: '交付' });
  // Comes after the first query, which needs the host's normal answer.
  await host.answers({ path: '/decorationQuotation/queryDecorationProcess', answer: { code: 1 } });
  await expect(getDecorationProcess(10012987, 7002)).rejects.toThrow('数据解析异常');
});
