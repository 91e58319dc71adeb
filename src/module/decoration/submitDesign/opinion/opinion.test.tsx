/*
 * Runs the opinion pages and ProgramOpinionAction against a sandbox host that each test starts
 * anew. The page tests open a screen, press and type as a user would, and check the texts, routes
 * and callbacks that follow. The last two skip the screens and follow a draft through the actions,
 * from saving to confirmation. Failures are staged by setting the host's answer for a path.
 */
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { UserSession } from '@/services';
import CommitSolutionRequestPage from './CommitSolutionRequestPage';
import EditRequestPage from './EditRequestPage';
import { ProgramOpinionAction } from './ProgramOpinionAction';
import RequestListPage from './RequestListPage';

const SAVE = '/programOpinion/addOrUpdateProgramOpinionDraft';
/**
 * The one number in these tests whose code confirms the opinion.
 */
const OWNERS_PHONE = '13800138001';
/**
 * The source is '2' here, which lets the route test below see that the list page replaces it with
 * '1'.
 */
const subject = { userId: 1001, createUserId: 9001, source: '2', solutionId: 3042, orderNum: 10013633 };
/**
 * An exact name keeps a button whose longer name merely contains this one from matching.
 */
const tap = (name: string) => page.getByRole('button', { name, exact: true }).click();

// The two answers fail in different ways: code 0 is a plain refusal, while after a status 500 the
// save may have gone through, and the message says so.
test.for([
  [{ answer: { code: 0 } }, '系统异常，请稍后再试...'],
  [{ status: 500 }, '可能已提交成功'],
] as const)(
  'a save that gets %j keeps the page and its input; the next one leaves',
  async ([response, text]) => {
    await startHost();
    const returnCallback = vi.fn();
    mount(<OverlayHost />);
    await openScreen(EditRequestPage, { params: { ...subject, returnCallback } });
    await shows('墙面颜色');
    // With nothing entered yet, confirming brings up a notice instead of a save.
    await tap('确定');
    await shows('您没有需要提交的意见');
    // Input goes into two spaces, remarks in the first and a tag in 主卧, to show that switching
    // tabs loses neither.
    await page.getByRole('textbox').fill('沙发再大一点');
    await tap('主卧');
    await page.getByRole('checkbox', { name: '收纳不足' }).click();

    // Set after the page has loaded and been filled in, just before the save it is meant for.
    await host.answers({ path: SAVE, ...response });
    await tap('返回');
    await tap('保存');
    await shows(text);
    // The callback stands for leaving the page, so it must not have run after a failed save.
    expect(returnCallback).not.toHaveBeenCalled();

    // A save whose outcome is unknown keeps the next one back until the page has loaded again.
    await eventually(async () => {
      await tap('返回');
      await tap('保存');
      // Gives each try up to five seconds for its save to finish before the buttons are pressed
      // again.
      await vi.waitFor(() => expect(returnCallback).toHaveBeenCalledOnce(), 5000);
    });
    // Index 1 is the second save; it still carries the source and creator from the page's params.
    expect((await asked(SAVE))[1]).toMatchObject({ source: '2', createUserId: 9001 });
    // Reads the opinion back from the host, so the check covers what was stored and not just what
    // the page shows. Index 0 has the remarks and index 2 the tag.
    const { reviseOpinionList: spaces = [] } =
      await ProgramOpinionAction.queryProgramOpinionDetailFirst(subject);
    expect([spaces[0].remarks, spaces[2].selectedTagList]).toMatchObject([
      '沙发再大一点',
      [{ tagName: '收纳不足' }],
    ]);
  },
);

test.for([
  ['待确认', 'WebEditRequestPage'],
  ['设计中', 'WebRequestDetailPage'],
])('an opinion that is %s opens %s', async ([status, routeName]) => {
  await startHost();
  const routes = await openScreen(RequestListPage, { params: subject, others: [routeName] });
  await page.getByText(status).click();
  // The newest route is the last one, and its source is '1' although the page was opened with '2'.
  await eventually(() =>
    expect(routes().at(-1)).toMatchObject({ routeName, params: { source: '1', solutionId: 3042 } }),
  );
});

// Each row names a screen, the query it loads from and a text that appears only after loading.
test.for([
  [RequestListPage, '/programOpinion/queryProgramOpinionList', '待确认'],
  [CommitSolutionRequestPage, '/programOpinion/queryUserOrderProgramList', '选择方案'],
  [EditRequestPage, '/programOpinion/queryProgramOpinionDetail', '墙面颜色'],
] as const)('%o says why it could not load, and loads at a press', async ([Screen, path, content]) => {
  await startHost();
  // The message in ext.msg is what the screen must show, and pressing that same text loads again.
  await host.answers({ path, answer: { code: 0, ext: { msg: '登录已过期' } } });
  await openScreen(Screen, { params: subject });
  await page.getByText('登录已过期').click();
  await shows(content);
});

test("a submitted opinion goes into design only with the code that the customer's phone got", async () => {
  await startHost();
  const { submitProgramOpinion, affirmProgramOpinion, sendMSM } = ProgramOpinionAction;
  // Asks the host again at each call, so the status checks below see the current state.
  const newest = async () => (await ProgramOpinionAction.queryProgramOpinionList(subject)).records?.[0];
  await ProgramOpinionAction.addOrUpdateProgramOpinionDraft(subject);
  const id = (await newest())?.programOpinionId ?? 0;
  await submitProgramOpinion(id, 9001, 2);
  // An opinion can be submitted once; a second try is rejected.
  await expect(submitProgramOpinion(id, 9001, 2)).rejects.toThrow('该意见已经提交');

  // Requests a code for the given number and confirms with the code that was sent. A wrong number
  // therefore fails even though its code is genuine.
  const affirmFrom = async (mobile: string) => {
    await sendMSM(mobile);
    await affirmProgramOpinion(id, (await host.smsCode()) ?? '', mobile, 2);
  };
  await expect(affirmFrom('13900009999')).rejects.toThrow('验证码');
  // The refused confirmation leaves the status at 2; only the owner's number moves it to 3.
  expect((await newest())?.status).toBe(2);
  await affirmFrom(OWNERS_PHONE);
  expect((await newest())?.status).toBe(3);
});

test("two saves make one draft, and a stranger can't read it", async () => {
  await startHost();
  const blank = await ProgramOpinionAction.queryProgramOpinionDetailFirst(subject);
  // Both saves send the same object, read before either of them.
  for (const draft of [blank, blank]) await ProgramOpinionAction.addOrUpdateProgramOpinionDraft(draft);
  const { records = [] } = await ProgramOpinionAction.queryProgramOpinionList(subject);
  // Status 1 is the draft, and it occurs once despite the two saves.
  expect(records.map(({ status }) => status)).toEqual([1, 2, 3, 4]);
  await host.set({ user: 'partner' });
  // The session is requested after the change of user and before the query that must fail.
  await UserSession.getBaseRequest();
  await expect(ProgramOpinionAction.queryProgramOpinionDetailThird(3042, 6101)).rejects.toThrow('订单不存在');
});
