import { phoneOS } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import type { ChangingPage } from '@/component/page';
import type { Step } from '@/component/page/PageScope';
import { DURATION } from '@/component/toast/ToastView';
import { ask, FunNativeUtils, sameId } from '@/services';
import { type PictureEntry, uploadPictures, uploadProfiles } from '@/services/upload';
import { loadMaintenanceInfo, type RepairOrigin } from '../loadMaintenanceInfo';
import {
  MaintainService,
  type MaintenanceInfo,
  type RepairableHouse,
  type RepairDetail,
  type RepairTask,
} from '../MaintainService';

export interface RepairParams extends RepairOrigin {
  /** In a modification it also holds the task. */
  caseInfo?: MaintenanceInfo & Pick<RepairDetail, 'taskId' | 'questionDesc' | 'maintainUrls' | 'orderId'>;
  /** 1 modifies the task of `caseInfo`. */
  type?: number;
  /** The form has taken the place of an empty record list. */
  noRecord?: boolean;
  localFrom?: string;
  /** Called after the result page has closed the form. */
  backCallback?(): void;
}

export interface RepairFormState {
  textContent: string;
  imageSave: PictureEntry[];
  contactName: string;
  contactPhoneNumber: string;
  /** One entry gives order, address and flags, so they always belong together. */
  house?: RepairableHouse;
  /** The in-progress question is open. */
  isHaveRepair?: boolean;
  showPreLoading?: boolean;
}

type Outcome = 'saved' | 'failed' | 'inProgress';

export const MAX_DESCRIPTION = 500;
const MIN_PHONE_LENGTH = 6;
/** Milliseconds for which the overlay stays after a save has succeeded or failed. */
const RESULT_TIME = 2000;

export function fillForm(
  info: MaintenanceInfo,
  { caseInfo, type, orderId, repairAddress }: RepairParams,
): RepairFormState {
  const houses = info.maintainList ?? [];
  const wantedOrder = orderId || caseInfo?.orderId;
  return {
    textContent: caseInfo?.questionDesc ?? '',
    imageSave: (type === 1 && caseInfo?.maintainUrls) || [],
    contactName: info.linkMan ?? '',
    contactPhoneNumber: info.linkMobile ?? '',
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

export class RepairFormAction {
  static getMaintainInfo = loadMaintenanceInfo;

  /** `isConform`: the user wants a new repair even though the house has one in progress. */
  static async uploadRepairProblem(task: RepairTask, isConform: boolean, step: Step): Promise<Outcome> {
    const isInProgress =
      task.taskType === 0 && (await step(ask(MaintainService.judgeInProcess, task, { mayBeEmpty: true })));
    if (isInProgress && !isConform) return 'inProgress';
    await ask(MaintainService.addTask, task, { mayBeEmpty: true });
    return 'saved';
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
    const save = async (step: Step) =>
      RepairFormAction.uploadRepairProblem(
        buildTask(state, params, await uploadAll(state.imageSave, step)),
        isConform,
        step,
      );

    await scope.write(
      async (step) => {
        const outcome = await step(save(step).catch((): Outcome => 'failed'));
        if (outcome === 'failed') Toast.info('提交失败', DURATION.LENGTH_SHORT);
        if (outcome !== 'inProgress') await new Promise<void>((resolve) => scope.after(RESULT_TIME, resolve));
        return outcome;
      },
      {
        onBusy: (showPreLoading) => form.setState({ showPreLoading }),
        onSuccess(outcome) {
          if (outcome === 'inProgress') form.setState({ isHaveRepair: true });
          if (outcome === 'saved') scope.leave(onSaved);
        },
      },
    );
  }
}
