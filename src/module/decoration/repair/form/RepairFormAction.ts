import { phoneOS } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import type { ChangingPage } from '@/component/page';
import type { Step } from '@/component/page/PageScope';
import { DURATION } from '@/component/toast/ToastView';
import { ask, FunNativeUtils, listOf, orNone, ServiceError, sameId } from '@/services';
import { type PictureEntry, uploadPictures, uploadProfiles } from '@/services/upload';
import { loadMaintenanceInfo, type RepairOrigin } from '../loadMaintenanceInfo';
import {
  MaintainService,
  type MaintenanceInfo,
  type RepairableHouse,
  type RepairDetail,
  type RepairTask,
} from '../MaintainService';
import { isSubmitted } from '../records/repairStates';

export interface RepairParams extends RepairOrigin {
  /** In a modification it also holds the task. */
  caseInfo?: MaintenanceInfo & Pick<RepairDetail, 'taskId' | 'questionDesc' | 'maintainUrls' | 'orderId'>;
  /** 1 modifies the task of `caseInfo`. */
  type?: number;
  /** The form has taken the place of an empty record list. */
  noRecord?: boolean;
  localFrom?: string;
}

export interface RepairFormState {
  textContent: string;
  imageSave: PictureEntry[];
  contactName: string;
  contactPhoneNumber: string;
  /** One entry gives order, address and flags, so they always belong together. */
  house?: RepairableHouse;
  /** The house before an unpaid one was chosen. */
  paidHouse?: RepairableHouse;
  /** The in-progress question is open. */
  isHaveRepair?: boolean;
  showPreLoading?: boolean;
}

export const MAX_DESCRIPTION = 500;
const MIN_PHONE_LENGTH = 6;
/** Milliseconds between a result and the next step. */
const RESULT_TIME = 2000;
const inProgress = new ServiceError({ code: 0 }, '该房产有报修在进行中');

export function fillForm(
  info: MaintenanceInfo,
  { caseInfo, type, orderId, repairAddress }: RepairParams,
): RepairFormState {
  const houses = info.maintainList ?? [];
  // A repair may have been given another contact than the account's own.
  const contact = type === 1 ? { ...caseInfo } : {};
  const wantedOrder = orderId || caseInfo?.orderId;
  return {
    textContent: caseInfo?.questionDesc ?? '',
    imageSave: (type === 1 && caseInfo?.maintainUrls) || [],
    contactName: contact.linkMan ?? info.linkMan ?? '',
    contactPhoneNumber: contact.linkMobile ?? info.linkMobile ?? '',
    house:
      houses.find((house) => sameId(house.orderId, wantedOrder)) ??
      houses.find((house) => house.maintainAddress === repairAddress) ??
      houses[0],
  };
}

export function findFormProblem({
  textContent,
  imageSave,
  contactPhoneNumber,
}: RepairFormState): string | undefined {
  if (textContent === '') return '请简单描述您的问题~';
  if (!imageSave.length) return '至少上传1张图片我们才能处理哦~';
  return contactPhoneNumber.length < MIN_PHONE_LENGTH ? '请输入正确的联系电话' : undefined;
}

export function buildTask(form: RepairFormState, params: RepairParams, maintainUrls: string[]): RepairTask {
  const { repairAddress, orderId, type, caseInfo } = params;
  return {
    linkMan: form.contactName,
    linkMobile: form.contactPhoneNumber,
    orderId: (repairAddress && orderId) || form.house?.orderId || '',
    maintainAddress: repairAddress || form.house?.maintainAddress || '',
    questionDesc: form.textContent,
    maintainUrls,
    ...(type === 1 ? { taskId: caseInfo?.taskId, taskType: 1 } : { taskType: 0 }),
  };
}

async function uploadAll(pictures: PictureEntry[], step: Step): Promise<string[]> {
  const token = await step(new Promise<string>((resolve) => FunNativeUtils.fetchTokenEvents(resolve)));
  if (!token) throw new Error('Not logged in');
  const addresses: string[] = [];
  // A step for each picture, so that closing the form ends the uploads.
  for (const picture of pictures)
    addresses.push(...(await step(uploadPictures([picture], uploadProfiles.appImage(token)))));
  if (phoneOS() === 'android') FunNativeUtils.deleteFolder();
  return addresses;
}

/** Whether the service has the repair as it was sent. Its pictures' addresses are new with each attempt. */
async function isSaved({ taskId, orderId, ...sent }: RepairTask): Promise<boolean> {
  const { list } = await orNone(
    ask(MaintainService.queryMaintainRecordList, { orderId: orderId || null }),
    {},
  );
  const open = listOf(list).filter((record) =>
    taskId ? sameId(record.taskId, taskId) : isSubmitted(record),
  );
  const details = await Promise.all(
    open.map((record) => ask(MaintainService.queryMaintainRecordDetail, { taskId: record.taskId })),
  );
  const fields = ['questionDesc', 'maintainUrls', 'linkMan', 'linkMobile'] as const;
  return details.some((detail) => fields.every((name) => String(detail[name] ?? '') === String(sent[name])));
}

export class RepairFormAction {
  static getMaintainInfo = loadMaintenanceInfo;

  /** `isConform`: the user wants a new repair even though the house has one in progress. */
  static async uploadRepairProblem(task: RepairTask, isConform: boolean, step: Step): Promise<void> {
    const isRepeated =
      task.taskType === 0 && (await step(ask(MaintainService.judgeInProcess, task, { mayBeEmpty: true })));
    if (isRepeated && !isConform) await step(Promise.reject(inProgress));
    await ask(MaintainService.addTask, task, { mayBeEmpty: true });
  }

  /** One attempt: validation, uploads, the in-progress question and the save. */
  static async submit(
    form: ChangingPage<RepairFormState>,
    params: RepairParams,
    onSaved: () => void,
    isConform = false,
  ): Promise<void> {
    const { state, scope } = form;
    const problem = findFormProblem(state);
    if (problem) return Toast.info(problem, DURATION.LENGTH_SHORT);
    let task: RepairTask | undefined;
    const subject =
      params.type === 1 ? params.caseInfo?.taskId : `${state.house?.orderId} ${state.textContent}`;
    await scope.write(
      async (step) => {
        task = buildTask(state, params, await uploadAll(state.imageSave, step));
        await RepairFormAction.uploadRepairProblem(task, isConform, step);
      },
      {
        once: `save repair ${subject}`,
        onBusy: (showPreLoading) => form.setState({ showPreLoading }),
        done: params.type === 1 ? '修改成功' : '提交成功',
        find: async () => (task && (await isSaved(task)) ? { result: undefined } : undefined),
        onSuccess() {
          form.setState({ showPreLoading: true });
          scope.leave(() => {
            form.setState({ showPreLoading: false });
            onSaved();
          }, RESULT_TIME);
        },
        onError(error) {
          if (error === inProgress) form.setState({ isHaveRepair: true });
          else Toast.info('提交失败', DURATION.LENGTH_SHORT);
        },
      },
    );
  }
}
