import { asked, host } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { NavigatorStack } from 'pre_box';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/services';
import '../decorate/models';
import { DraftService } from '../decorate/api/DraftService';
import { solutionCalls } from '../decorate/api/solutionCalls';
import { editing, editor, itemsIn, owned, shown } from '../decorate/decorate.testing';
import { removeItem } from '../decorate/draft/edits';
import { foldSelection } from '../decorate/draft/fold';
import { versionRooms } from '../decorate/draft/selectionDetail';
import { selectionMapsOf } from '../decorate/draft/selectionMaps';
import { listVersions } from '../decorate/models/listVersions';
import { FamilyOrderService } from '../order/FamilyOrderService';
import { select, store } from '../store';
import { visualState } from '../visualSelect/model/visualSelectModel';
import { openCategory, pickAnother } from '../visualSelect/visualSelect.testing';
import { openDesign } from './openDesign.testing';

const SAVE = '/solutionVersion/addSolutionVersion';
const { querySolutionList } = DraftService;
afterEach(() => vi.restoreAllMocks());

const top = () => NavigatorStack.currentRoutes()?.at(-1)?.routeName;
/** As once the page is free again, because its save takes so long. */
const leave = () => NavigatorStack.currentNavigator()?.goBack();

function doorOf(room: string) {
  const space = shown().spaceDesignList!.filter(({ spaceUsageName }) => spaceUsageName === room);
  return itemsIn(space).find(({ item }) => 'hardItemName' in item && item.hardItemName === '室内门')!;
}

const editors = {
  list: {
    routeName: 'DecorateSelectionPage',
    enter: () => (page.getByRole('button', { name: '列表选配' }).first().element() as HTMLElement).click(),
    isOpen: () => !!editing().data?.spaceDesignList?.length,
    change: async (at: number) => void editor.removeItem(doorOf(['主卧', '次卧'][at])),
    total: () => select.decorateModel.runningTotal(store.getState()),
    async save() {
      await page.getByRole('button', { name: '保存选配', exact: true }).click();
      await page.getByRole('button', { name: '确定', exact: true }).click();
    },
  },
  room: {
    routeName: 'VisualSelectPage',
    enter: () => press('自助搭配'),
    isOpen: () => visualState().spaceDesignList.length > 0,
    async change(at: number) {
      await openCategory('客厅', ['吊灯', '茶几'][at]);
      pickAnother();
    },
    total: () => visualState().totalPrice,
    save: async () => press('保存全屋'),
  },
};
type Editor = (typeof editors)[keyof typeof editors];

async function enter({ routeName, enter, isOpen }: Editor) {
  // A page that has just come back takes no press yet.
  await eventually(() => {
    if (top() !== routeName) enter();
    expect([top(), isOpen()]).toEqual([routeName, true]);
  });
}

/** What the newest version changes, as the service has it. */
async function savedChanges({ programId: solutionId, orderId } = owned) {
  const versions = await listVersions(orderId, { solutionId });
  const { solutionVersionId } = versions.toSorted(
    (one, other) => (other.secondVersionNum ?? 0) - (one.secondVersionNum ?? 0),
  )[0];
  const ids = { solutionId, orderNum: orderId, solutionVersionId };
  const { solutionRoomDetailVoList } = await ask(solutionCalls.querySolutionDetail, ids);
  return solutionRoomDetailVoList!.flatMap((room) => room.solutionVersionRecordList ?? []);
}

/** Lets the service do its part, and its answer wait until it is released. */
function holdAnswer(call: { send(body: never): Promise<unknown> }, after = 0) {
  const { send } = call;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const spy = vi.spyOn(call, 'send');
  for (let count = 0; count < after; count += 1) spy.mockImplementationOnce(send);
  spy.mockImplementationOnce(async (body) => {
    const answer = await send(body);
    await released;
    return answer;
  });
  return release;
}

/** Saves the shown design with one door less, as the partner does on another phone. */
async function saveElsewhere({ programId, orderId } = owned) {
  const { draftData, spaceDesignList, solutionVersionId } = shown();
  const { spaceDesignId, item } = doorOf('次卧');
  const maps = removeItem(selectionMapsOf(draftData!.draftContent), spaceDesignId, item);
  const draft = foldSelection(draftData!.draftContent, maps, spaceDesignList!);
  await ask(solutionCalls.addSolutionVersion, {
    orderNum: orderId,
    solutionId: programId,
    solutionVersionId,
    solutionVersionPrice: draft.totalPrice,
    roomList: versionRooms(draft),
  });
}

const newer = '该方案已保存过新的版本，请到“我的方案”中打开后重新选配';

test.for([
  ['list', 'whose response is lost', 'loads again'],
  ['room', 'that is slow', 'loads again'],
  ['list', 'that is slow', 'saves nothing over it'],
  ['room', 'whose response is lost', 'saves nothing over it'],
  ['room', 'that is slow', 'saves nothing over it, though its versions could not be read'],
] as const)('a %s that was opened anew during a save %s %s', async ([name, way, result]) => {
  const current = editors[name];
  if (result.endsWith('read')) vi.spyOn(querySolutionList, 'send').mockResolvedValueOnce({ code: -1 });
  await openDesign();
  await enter(current);
  await current.change(0);
  const isLost = way === 'whose response is lost';
  if (isLost) await host.answers({ path: SAVE, status: 500, text: '', afterWork: true });
  // The list is read before the save, and then to look for its result.
  const release = isLost
    ? holdAnswer(DraftService.querySolutionList, 1)
    : holdAnswer(solutionCalls.addSolutionVersion);
  await current.save();
  await eventually(async () => expect(await asked(SAVE)).toHaveLength(1));
  leave();
  await eventually(() => expect(top()).toBe('SolutionDetailPage'));
  await enter(current);
  if (result !== 'loads again') await current.change(1);
  release();
  await shows('保存成功');
  const first = await savedChanges();
  if (result === 'loads again') {
    await eventually(() => expect(current.total()).toBe(shown().solutionData?.totalPrice));
  } else {
    await current.save();
    await shows(newer);
    leave();
    await eventually(() => expect(top()).toBe('SolutionDetailPage'));
    await enter(current);
  }
  await current.change(1);
  await current.save();
  await eventually(() => expect(top()).toBe('SolutionDetailPage'));
  expect(await asked(SAVE)).toHaveLength(2);
  const last = await savedChanges();
  expect(last).toEqual(expect.arrayContaining(first));
  expect(last).toHaveLength(first.length + 1);
});

/** Its owner has saved no version of the design yet. */
const offered = { programId: 3031, orderId: 10013902 };
/** As the list of plans opens it. */
const offer = { ...offered, solutionVersionId: '7300000000000003031' };

test.for([
  ['list', offer],
  // As a message opens it.
  ['room', offered],
] as const)('a %s saves nothing over what the partner has saved on another phone', async ([name, ids]) => {
  const current = editors[name];
  await openDesign(ids, 'partner');
  await enter(current);
  await current.change(0);
  await saveElsewhere(offered);
  const theirs = await savedChanges(offered);
  await current.save();
  await shows(newer);
  expect(await asked(SAVE)).toHaveLength(1);

  leave();
  await page.getByRole('button', { name: '点击查看 >' }).click();
  await eventually(() => expect(shown().solutionVersionId).not.toBe(offer.solutionVersionId));
  await enter(current);
  await current.change(0);
  await current.save();
  await eventually(() => expect(top()).toBe('SolutionDetailPage'));
  const all = await savedChanges(offered);
  expect(theirs).toHaveLength(1);
  expect(all).toEqual([expect.anything(), expect.anything()]);
  expect(all).toEqual(expect.arrayContaining(theirs));

  leave();
  await eventually(() => expect(NavigatorStack.currentRoutes()).toHaveLength(1));
  await hides('该方案已有更新的版本');
});

test.for([
  {
    since: 'its design was ordered',
    async happen() {
      const { solutionData, solutionVersionId } = shown();
      await ask(DraftService.createFamilyOrder, {
        orderNum: offered.orderId,
        solutionId: offered.programId,
        solutionVersionId,
        solutionVersionPrice: solutionData?.totalPrice,
      });
    },
  },
  {
    since: 'a designer has offered the same design',
    async happen() {
      await ask(FamilyOrderService.demandConfirmation, { orderId: offered.orderId, feedBack: '' });
      await host.staff(undefined, offered.orderId);
    },
  },
  {
    since: 'the list of versions has come without content',
    ids: owned,
    user: 'owner',
    list: Promise.resolve({ code: 1 }),
  },
  { since: 'the list of versions has never come', list: new Promise<never>(() => {}) },
])('a room is saved though $since', async ({ ids = offered, user = 'partner', list, happen }) => {
  const { send } = querySolutionList;
  if (list) vi.spyOn(querySolutionList, 'send').mockImplementation(send).mockReturnValueOnce(list);
  await openDesign(ids, user);
  await enter(editors.room);
  await editors.room.change(0);
  await happen?.();
  await editors.room.save();
  await eventually(() => expect(top()).toBe('SolutionDetailPage'));
});

test('a second change can be saved though the list of plans lacks the first, or is null', async () => {
  const { send } = querySolutionList;
  const plans = (solutionEffectInfoList: [] | null) =>
    ({ code: 1, obj: { solutionEffectInfoList } }) as never;
  const list = vi.spyOn(querySolutionList, 'send').mockImplementation(send);
  // Read when the design opens, before it is saved, and when it loads again.
  list.mockImplementationOnce(send).mockResolvedValueOnce(plans(null)).mockResolvedValueOnce(plans([]));
  await openDesign(offered, 'partner');
  for (const change of [0, 1]) {
    await enter(editors.room);
    await editors.room.change(change);
    await editors.room.save();
    await eventually(async () => expect(await asked(SAVE)).toHaveLength(change + 1));
    await eventually(() => expect(top()).toBe('SolutionDetailPage'));
    await eventually(() => expect(list.mock.calls.length).toBeGreaterThan(2));
  }
});
