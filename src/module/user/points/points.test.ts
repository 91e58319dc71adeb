import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { PointsApi } from './PointsApi';
import { getKvbPrice, pointsPrice, taskButtonText } from './pointsTexts';

test('large amounts are given in ten thousands, and no price has a floating-point tail', () => {
  expect([0, 99_998, 99_999, 100_000, 123_456].map(getKvbPrice)).toEqual([
    '0',
    '99998',
    '10.00万',
    '10万',
    '12.35万',
  ]);
  expect([16.9, 1280].map(pointsPrice)).toEqual(['1690积分', '12.80万积分']);
});

test.for([
  [1, 2, 'rn://x', '已完成'],
  [3, 3, '', '已完成3/3'],
  [3, 1, 'rn://x', '去完成1/3'],
  [1, 0, '', '待完成'],
] as const)(
  'a task of %i with %i done and the link "%s" reads %s',
  ([finishNumber, finishedNumber, openUrl, text]) => {
    expect(taskButtonText({ finishNumber, finishedNumber, openUrl })).toBe(text);
  },
);

test('signing in continues the streak, and pays once a day', async () => {
  await startHost({ bundle: 'user' });
  const balance = async () =>
    (await PointsApi.myKvb({ pageNo: 1, pageSize: 10 })).obj?.kvbAccountVo?.amount ?? 0;
  const before = await balance();
  const [first, second] = [
    await PointsApi.queryUserSignInInfo(null),
    await PointsApi.queryUserSignInInfo(null),
  ];
  expect([first.ext?.awardIntegral, second.ext?.awardIntegral]).toEqual([5, undefined]);
  expect(second.obj?.activityTaskRecordDto?.continuousNum).toBe(3);
  expect(await balance()).toBe(before + 5);
});
