import { asked, host, startHost } from '@sandbox/testing';
import { expect, test, vi } from 'vitest';
import { type ChangingPage, PageScope } from '@/component/page';
import { ask, type Id } from '@/services';
import { loadMaintenanceInfo } from '../loadMaintenanceInfo';
import { MaintainService } from '../MaintainService';
import { isSubmitted } from '../records/repairStates';
import {
  buildTask,
  fillForm,
  findFormProblem,
  RepairFormAction,
  type RepairFormState,
  type RepairParams,
} from './RepairFormAction';

const maintainList = [
  { orderId: 1, maintainAddress: 'A' },
  { orderId: 2, maintainAddress: 'B' },
];

test.each<[string, RepairParams, number | undefined, [Id, string]]>([
  ['the order of a link', { orderId: '2' }, undefined, [2, 'B']],
  ['another house from the wheel', { orderId: '2' }, 0, [1, 'A']],
  ['an order that is not listed', { orderId: 9 }, undefined, [1, 'A']],
  ['a modification', { type: 1, caseInfo: { taskId: 'T', orderId: 2 } }, undefined, [2, 'B']],
  ['a fixed address', { orderId: '2', repairAddress: 'B, short' }, undefined, ['2', 'B, short']],
])('order and address belong together: %s', (_, params, chosen, expected) => {
  const form = fillForm({ maintainList }, params);
  const task = buildTask(chosen === undefined ? form : { ...form, house: maintainList[chosen] }, params, []);
  expect([task.orderId, task.maintainAddress]).toEqual(expected);
});

const filled: RepairFormState = {
  textContent: ' ',
  imageSave: ['https://files.test/a.jpg'],
  contactName: '',
  contactPhoneNumber: '123456',
  house: { orderId: 10009871 },
};

test.each([
  [{}, undefined],
  [{ textContent: '', imageSave: [] }, '请简单描述您的问题~'],
  [{ imageSave: [], contactPhoneNumber: '' }, '至少上传1张图片我们才能处理哦~'],
  [{ contactPhoneNumber: '12345' }, '请输入正确的联系电话'],
])('with %j the form says %s', (change, problem) => {
  expect(findFormProblem({ ...filled, ...change })).toBe(problem);
});

async function openForm(change: Partial<RepairFormState> = {}) {
  await startHost({ user: 'resident' });
  const scope = new PageScope();
  vi.spyOn(scope, 'leave').mockImplementation((exit) => exit());
  const state = { ...filled, ...change };
  const form: ChangingPage<RepairFormState> = {
    scope,
    state,
    setState: (next) => void Object.assign(state, next),
  };
  const onSaved = vi.fn();
  const params: RepairParams = {};
  return {
    state,
    params,
    onSaved,
    submit: (isConform?: boolean) => RepairFormAction.submit(form, params, onSaved, isConform),
  };
}

test('a second repair of a house is saved only once it is confirmed, and only once', async () => {
  const { state, onSaved, submit } = await openForm();
  await submit();
  expect(state).toMatchObject({ isHaveRepair: true, showPreLoading: false });
  expect(await asked('/maintain/addTask')).toEqual([]);
  await Promise.all([submit(true), submit(true)]);
  expect(await asked('/maintain/addTask')).toMatchObject([{ taskType: 0, maintainUrls: filled.imageSave }]);
  expect(onSaved).toHaveBeenCalledOnce();
});

test.for([
  ['is saved, but its response is lost', { afterWork: true, noAnswer: true }, 1],
  ['is refused', { answer: { code: 0 } }, 0],
  ['never reaches the service', { noAnswer: true }, 0],
] as const)('a repair that %s leaves %d new record', async ([, answer, saved]) => {
  const { onSaved, submit } = await openForm();
  const count = async () =>
    (await ask(MaintainService.queryMaintainRecordList, { orderId: null })).list?.length;
  const before = Number(await count());
  await host.answers({ path: '/maintain/addTask', ...answer });
  await submit(true);
  expect(await count()).toBe(before + saved);
  expect(onSaved).toHaveBeenCalledTimes(saved);
  if (!saved) await submit(true);
  expect(onSaved).toHaveBeenCalledOnce();
});

test('a new telephone number counts as saved only when the service has it', async () => {
  const { state, onSaved, submit, params } = await openForm();
  const { list } = await ask(MaintainService.queryMaintainRecordList, { orderId: null });
  const taskId = list?.find(isSubmitted)?.taskId;
  const readTask = () => ask(MaintainService.queryMaintainRecordDetail, { taskId });
  Object.assign(params, { type: 1, caseInfo: await readTask() });
  const account = { ...(await loadMaintenanceInfo({})), linkMan: '户主', linkMobile: '13000000000' };
  Object.assign(state, fillForm(account, params));
  expect(state).toMatchObject({ contactPhoneNumber: params.caseInfo?.linkMobile });

  state.contactPhoneNumber = '13911112222';
  await host.answers({ path: '/maintain/addTask', noAnswer: true });
  await submit();
  expect(onSaved).not.toHaveBeenCalled();
  await submit();
  expect(onSaved).toHaveBeenCalledOnce();
  expect((await readTask()).linkMobile).toBe('13911112222');
});

test('one picture that fails to upload saves nothing and leaves the form usable', async () => {
  const uri = URL.createObjectURL(new Blob());
  URL.revokeObjectURL(uri);
  const { state, onSaved, submit } = await openForm({ imageSave: [...filled.imageSave, { uri }] });
  await submit(true);
  expect(await asked('/maintain/addTask')).toEqual([]);
  expect(state.showPreLoading).toBe(false);
  expect(onSaved).not.toHaveBeenCalled();
});
