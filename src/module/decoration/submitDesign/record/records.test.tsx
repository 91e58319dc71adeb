/*
 * Checks the record pages in a browser against a simulated host, and the pure rules behind them
 * with plain values. The page tests start the host, prepare answers or a user, open a screen, and
 * then compare both what it shows and which requests were made. Tables of cases cover the rules
 * for buttons, names, houses and rooms. The screens of the first group share one store, so its
 * tests depend on the reset that runs before each.
 */
import { uncheckedRoute } from '@kelvra/platform';
import '../models';
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { NavigatorStack } from 'pre_box';
import { beforeEach, describe, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/services';
import { store } from '../../store';
import type { DemandQuestions } from '../api/Demand';
import { DemandRecordApi } from '../api/DemandApi';
import NewStyleSubmitDetailPage from './detail/NewStyleSubmitDetailPage';
import { mainButtonOf } from './detail/recordActions';
import StyleSubmitRecordPage from './list/StyleSubmitRecordPage';
import { constructAnswerDesc, constructOldStyleData, mayModify } from './older/olderDemand';
import StyleSubmitDetailPage from './older/StyleSubmitDetailPage';
import { submitterLine } from './recordRules';
import type { RoomEntry } from './staff/DesignDemandV2Data';
import { offerOf } from './staff/staffHouses';
import { assembleRooms, pairMarks } from './staff/v2Rooms';

const CONFIRM = '/personalneed/updateAndCommitConfirmedDesignDemand';
const waiting = { orderId: 10013633, styleCommitRecordId: 6006 };
const openRecord = () => openScreen(NewStyleSubmitDetailPage, { params: waiting, store });
const button = (name: string) => page.getByRole('button', { name, exact: true });

describe('the record', () => {
  // The store outlives a single test, so demand data left by one would otherwise reach the next.
  beforeEach(() => store.dispatch.submitDesignDemandModel.clearAllData());

  test('is confirmed with its own rooms and answers, and leaves those in the wizard as they are', async () => {
    await startHost();
    const key = { orderId: 10013633, taskId: 6006 };
    // Read before the page opens, this serves as the expected value for the body sent later.
    const record = await ask(DemandRecordApi.queryDesignDemandInfoV3, key);
    // Wizard rooms are placed in the store before the record opens. The last assertion finds them
    // unchanged, while the body has to carry the record's own rooms.
    const dnaRoomList = [{ roomId: 1, roomUsageId: 9, userSelected: 1 as const }];
    store.dispatch.theFirstStepModel.setState({ dnaRoomList });
    await openRecord();
    await button('确认需求').click();
    await shows('已提交');
    const [body] = await asked(CONFIRM);
    expect(record).toMatchObject({ dnaRoomList: body.dnaRoomList, dnaId: body.dnaId });
    const { roomAnswerList } = body.questions as DemandQuestions;
    // Only the first four answers are compared, so the body may hold further ones after them.
    expect(roomAnswerList?.slice(0, 4)).toEqual(record.questions?.roomAnswerList);
    expect(store.getState()).toMatchObject({
      theFirstStepModel: { dnaRoomList },
      submitDesignDemandModel: { isSubmitDesignAgain: false },
    });
  });

  test('stays on screen after a refused confirmation', async () => {
    await startHost();
    await openRecord();
    // Set after the record has opened, so that just the confirmation is refused: code 0 instead of
    // 1.
    await host.answers({ path: CONFIRM, answer: { code: 0 } });
    await button('确认需求').click();
    // Waiting for the request matters: the button is visible before the press too, so checking it
    // earlier would prove nothing.
    await eventually(async () => expect(await asked(CONFIRM)).toHaveLength(1));
    await expect.element(button('确认需求')).toBeVisible();
  });

  test('shows without tiles when its house fails to load', async () => {
    await startHost();
    await host.answers({ path: '/homeCard/getHouseInfoByLayoutId', status: 500 });
    await openRecord();
    // This text comes first because the absence of a tile proves something only once the record is
    // drawn.
    await shows('北欧风情');
    expect(button('主卧').elements()).toEqual([]);
  });

  test('the wizard does not open over what somebody reads while its check fails', async () => {
    await startHost();
    const path = '/designDemand/queryOrderSubmitDesignDemandNowStatus';
    const others = ['Other', 'SubmitDesignDemandProcess'];
    const routes = await openScreen(StyleSubmitRecordPage, { params: { orderId: 10013633 }, others, store });
    await shows('重新选择');
    // The delay keeps the check pending long enough for another screen to be pushed before it
    // fails.
    await host.answers({ path, status: 500, delay: 300 });
    // The count is taken just before the press, so earlier requests to the same path don't disturb
    // the comparison with `before + 1`.
    const before = (await asked(path)).length;
    press('不满意效果？重新选择');
    NavigatorStack.currentNavigator()?.dispatch({ type: 'PUSH', routeName: uncheckedRoute('Other') });
    await eventually(async () => expect(await asked(path)).toHaveLength(before + 1));
    // Once the loading sign is gone the check has ended, and only then does the top route show
    // whether the wizard was opened over the other screen.
    await eventually(() => expect(page.getByLabelText('加载中').elements()).toEqual([]));
    expect(routes().at(-1)?.routeName).toBe('Other');
  });

  // Columns are the app, the task status, the answer code, the source and the expected label;
  // undefined means that no main button is offered. With status 112 and code 0, 'orlin' offers a
  // confirmation for source '2' but a change for source '1'.
  test.for([
    ['kelvra', 112, 0, '2', '确认需求'],
    ['kelvra', 1, 0, '2', '修改需求'],
    ['kelvra', 2, 0, '2', undefined],
    ['kelvra', 112, 1, '2', undefined],
    ['orlin', 112, 0, '2', '确认'],
    ['orlin', 112, 0, '1', '修改需求'],
    ['tessik', 112, 0, '2', '修改需求'],
  ] as const)(
    'in %s with the status %i, the code %i and the source %s offers %s',
    ([appAlias, taskStatus, code, source, offered]) =>
      expect(mainButtonOf({ taskStatus }, { code }, { appAlias }, { source, needConfirm: 'true' })).toBe(
        offered,
      ),
  );
});

test("choosing again warns of a family member's demand, and is refused once the designer has started; a status that fails to load changes nothing", async () => {
  await startHost({ user: 'family' });
  // The confirmation is sent as the family user, and the switch to the owner follows, so that the
  // page finds a demand submitted by somebody else.
  await ask(DemandRecordApi.updateAndCommitConfirmedDesignDemand, { taskId: 6006 });
  await host.set({ user: 'owner' });
  await openScreen(StyleSubmitRecordPage, { params: { orderId: 10013633 } });
  await shows('不满意效果？重新选择');
  // The status request stays without an answer here, and the warning about the family member still
  // has to appear.
  await host.answers({ path: '/designDemand/queryOrderSubmitDesignDemandNowStatus', noAnswer: true });
  await page.getByText('不满意效果？重新选择').click();
  await shows('你的妻子已经提交了设计需求');
  await page.getByText('再想想').click();

  await host.staff('Designer starts', 10013633);
  // Each attempt presses again until the refusal is on screen. The optional call skips the press
  // while the text is not in the page.
  await eventually(async () => {
    (page.getByText('不满意效果？重新选择').query() as HTMLElement | null)?.click();
    expect(document.body.textContent).toContain('完成前暂不能提交新的需求');
  });
  await page.getByText('知道了').click();
  await shows('设计中');
  // Two reads of the list in the whole test: an extra reload after the unanswered status check
  // would make this fail.
  expect(await asked('/personalneed/queryStyleRecord')).toHaveLength(2);
});

test.for([
  ['', '提交时间  今天'],
  ['欧阳晚晴', '由 欧阳晚晴 提交 今天'],
  ['欧阳小晚晴', '由 欧阳小晚... 提交 今天'],
])('the submitter "%s" reads %s', ([name, line]) => expect(submitterLine(name, '今天')).toBe(line));

test('an older demand shows only what it holds, and can be changed only while it is open and unpaid', () => {
  expect(constructOldStyleData({ budget: '20万' }).map(({ questionDetail }) => questionDetail)).toEqual([
    '请选择一套您喜欢的样板间？',
    '您的装修预算？',
  ]);
  expect(constructAnswerDesc(['', '米白', '原木'].map((anwserContent) => ({ anwserContent })))).toBe(
    '米白、原木',
  );
  // The cases are open and unpaid, closed by a status given as text, and paid. Both a blocking
  // status and an amount above 0 are thus tried on their own.
  const params = [{ taskStatus: 2, allMoney: 0 }, { taskStatus: '112' }, { taskStatus: 1, allMoney: 1 }];
  expect(params.map(mayModify)).toEqual([true, false, false]);
});

// Error 2 replaces the offer with its reason only while the status is 0; with status 1 the records
// stay reachable. Error 1 gives the reason even then.
test.for([
  [0, 0, '提交设计需求'],
  [0, 2, 'why'],
  [1, 2, '查看设计需求'],
  [1, 1, 'why'],
  [4, 0, undefined],
] as const)('a house with the status %i and the error %i shows %s', ([taskStatus, errorStatus, text]) => {
  const { actionBtn, notice } = offerOf({ orderNum: 1, taskStatus, errorStatus, errorStatusStr: 'why' });
  expect(actionBtn?.name ?? notice).toBe(text);
});

test("2.0 marks start with the rooms in order, and take the customer's earlier answers", () => {
  const options = [1, 2, 3].map((filterId) => ({ filterId, filterName: `room ${filterId}` }));
  const layout = {
    roomMarkInfo: { roomMarkList: options },
    roomInfo: { roomList: options },
    roomTypeFilterIdList: [1, 2, 3],
    roomUsageFilterIdList: [1, 3],
  };
  // The usage ids leave rooms 1 and 3. The first mark takes room 3 by its answer, the second takes
  // room 3 by position, and the third has neither an answer nor a starting room.
  const { roomMarkList } = pairMarks(layout, [{}, { anwserList: [{ anwserContent: 'room 3' }] }]);
  expect(roomMarkList.map(({ selectRoomModel }) => selectRoomModel?.filterId)).toEqual([3, 3, undefined]);
});

test('in a 2.0 room list a custom room also serves the default rooms of its class', () => {
  const custom: RoomEntry = {
    roomClassifyType: 1,
    sortNum: 1,
    dnaMarkId: 5,
    roomInfoList: [{ dnaId: 7, dnaRoomId: 70, select: true }],
  };
  const defaults = [3, 2].map((sortNum) => ({ roomClassifyType: 1, sortNum }));
  // The custom room has class 1 and `sortNum` 1, so it serves the default room with `sortNum` 3
  // but not the one with 2, which keeps product 9. Defaults come before customs in the result.
  const rooms = assembleRooms(
    [
      { isDefault: 0, list: [custom] },
      { isDefault: 1, list: defaults },
    ],
    9,
    [{ filterId: 5, roomId: 55 }],
  );
  expect(rooms).toMatchObject([
    { dnaId: 7, dnaRoomId: 70 },
    { dnaId: 9 },
    { dnaId: 7, userSelected: 1, roomType: 5, roomId: 55 },
  ]);
});

// Both a successful answer without an object and a server error must leave the older demand
// usable.
test.for([{ answer: { code: 1, obj: null } }, { status: 500 }])(
  'an older demand shows its answers though the service has nothing else to tell of it: %j',
  async (answer) => {
    await startHost();
    await host.answers({ path: '/style/queryQuestionAnwserSimpleInfo', ...answer });
    await openScreen(StyleSubmitDetailPage, { params: { orderId: 10012987, commitRecordId: 6003 } });
    await page.getByText('修改需求').click();
    await shows('重新提交后，将按新的需求为您设计');
  },
);
