import { Toast } from 'dovra-design';
import type { Navigation } from 'pre_box';
import type { PageScope } from '@/component/page';
import { DURATION } from '@/component/toast/ToastView';
import { ask, orNone } from '@/services';
import { isFromHome, loadMaintenanceInfo, type RepairOrigin } from '../loadMaintenanceInfo';
import { MaintainService, type RepairableHouse, type RepairRecord } from '../MaintainService';

/** What the record list and the progress page share. */
export interface RepairsPage {
  scope: PageScope;
  navigation: Pick<Navigation, 'push'>;
  /** Shows or hides the page's blocking overlay. */
  updateLoadingStatus(isShown: boolean): void;
}

export class RepairAction {
  static async getMaintainInfo(origin: RepairOrigin) {
    const caseInfo = await loadMaintenanceInfo(origin);
    const orderId = (isFromHome(origin) && origin.orderId) || null;
    const { list } = await orNone(ask(MaintainService.queryMaintainRecordList, { orderId }), {});
    return { caseInfo, dataList: list ?? [] };
  }

  static queryMaintainRecordDetail = (taskId: RepairRecord['taskId']) =>
    ask(MaintainService.queryMaintainRecordDetail, { taskId });

  static cancelTask(page: RepairsPage, { taskId }: RepairRecord): Promise<void> {
    return page.scope.write(
      () => ask(MaintainService.addTask, { taskId, taskType: 2 }, { mayBeEmpty: true }),
      {
        once: `cancel repair ${taskId}`,
        onBusy: page.updateLoadingStatus,
        onError: () => Toast.info('取消失败', DURATION.LENGTH_SHORT),
      },
    );
  }

  /** Opens the form on the task as the service has it now. A failed request changes nothing. */
  static modifyTask(
    page: RepairsPage,
    record: RepairRecord,
    fromName: 'RepairRecordPage' | 'RepairInfoPage',
    maintainList?: RepairableHouse[],
  ): Promise<void> {
    return page.scope.run(() => RepairAction.queryMaintainRecordDetail(record.taskId), {
      onBusy: page.updateLoadingStatus,
      onSuccess({ linkMan, linkMobile, taskId, questionDesc, maintainUrls, orderId }) {
        const caseInfo = { linkMan, linkMobile, taskId, questionDesc, maintainUrls, orderId, maintainList };
        page.scope.leave(() => page.navigation.push('RepairPage', { fromName, caseInfo, type: 1 }));
      },
    });
  }

  static evaluateTask = ({ navigation }: RepairsPage, { taskId, maintainTime }: RepairRecord): void =>
    // Pushed, because an evaluation that is done may still be in the stack.
    navigation.push('EvaluateServePage', { taskId, maintainTime });
}
