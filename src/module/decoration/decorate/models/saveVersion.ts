import { Message } from 'dovra-design';
import { newEntryIn } from '@/component/page/newEntryIn';
import type { Step } from '@/component/page/outcomeOf';
import { ask, type Id, ServiceError, sameId } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import type { Dispatch, RootState } from '../../store';
import { DraftService } from '../api/DraftService';
import { solutionCalls } from '../api/solutionCalls';
import { QueryType } from '../DecorateConst';
import { versionRooms } from '../draft/selectionDetail';
import type { DraftContent } from '../types';
import { countSaves, noteSave, wasSavedSince } from './designSaves';

/** A visit, or what an effect gets of it. */
interface Models {
  dispatch: Dispatch;
  getState(): RootState;
}

export interface VersionSave {
  saver: 'editor' | 'visual';
  orderId?: Id;
  /** With all its changes written in, and their total in `totalPrice`. */
  draft: DraftContent;
  /** The rooms with floor heating. Without them the version keeps those of the one that was edited. */
  heatedRoomIds?: Id[];
}

const savers = {
  editor: { options: {}, messages: ['draft', 'plans', 'detail'] },
  visual: { options: { isSave: true, usesRoomPair: true }, messages: ['plans', 'home', 'detail', 'draft'] },
} as const;

/**
 * `save` is the task of a `scope.write` that saves the draft as a new version of the design on show, and `find` its
 * question after a lost response. Both give the version's id. Until then nothing changes.
 */
export function versionSave({ dispatch, getState }: Models, version: VersionSave) {
  const { saver, orderId, draft, heatedRoomIds } = version;
  const { options, messages } = savers[saver];
  const { solutionVersionId: editedVersionId, tenantId } = getState().solutionDetailModel;
  const solutionId = draft.solutionSelected?.solutionId;

  /** Saved again from here, it would lose what another opening of the same design has saved since. */
  function checkNewest(): void {
    const { savesKnown, solutionData } = getState().solutionDetailModel;
    const isKnown = savesKnown !== null && sameId(solutionData?.solutionId, solutionId);
    if (isKnown && wasSavedSince(savesKnown, { orderId, solutionId }))
      throw new ServiceError({ code: 0 }, '该方案已保存过新的版本，请到“我的方案”中打开后重新选配');
  }

  function adopt(solutionVersionId: string): string {
    noteSave({ orderId, solutionId });
    const model = dispatch.solutionDetailModel;
    const { solutionData } = getState().solutionDetailModel;
    const totalPrice = draft.totalPrice ?? undefined;
    // The bar must show the price that would be signed, even before the page has reloaded.
    const saved = solutionData && {
      ...solutionData,
      solutionVersionId,
      totalPrice,
      solutionTotalSalePrice: totalPrice,
    };
    model.merge({ solutionVersionId, solutionData: saved, draftChange: true, savesKnown: countSaves() });
    model.setDraftFromSelectionPage(draft);
    const send = {
      draft: () => Message.sendMessage('DRAFT_UPDATE', draft),
      plans: () => Message.sendMessage('MyPlanRecordRefresh', {}),
      home: refreshHome,
      detail: () => Message.sendMessage('refreshSolutionDetail', { solutionVersionId }),
    };
    for (const message of messages) send[message]();
    return solutionVersionId;
  }

  const added = newEntryIn({
    async load() {
      const { solutionEffectInfoList = [] } = await ask(DraftService.querySolutionList, {
        orderNum: orderId ?? '',
        apartmentId: getState().solutionDetailModel.solutionData?.apartmentId,
        queryType: QueryType.own,
        version: 2,
      });
      return solutionEffectInfoList.filter((plan) => sameId(plan.solutionId, solutionId));
    },
    idOf: ({ solutionVersionId }) => solutionVersionId,
    resultOf: ({ solutionVersionId }) => adopt(String(solutionVersionId)),
  });

  async function send(): Promise<string> {
    checkNewest();
    const body = {
      orderNum: orderId,
      solutionId,
      solutionVersionId: editedVersionId,
      solutionVersionPrice: draft.totalPrice,
      ...(saver === 'visual' && { tenantId }),
      roomList: versionRooms(draft, { ...options, heatedRoomIds }),
    };
    return adopt(String(await ask(solutionCalls.addSolutionVersion, body, { otherwise: '服务异常' })));
  }

  return { save: (step: Step) => added.note(step).then(send), send, find: added.find };
}
