import { Message } from 'dovra-design';
import { newEntryIn } from '@/component/page/newEntryIn';
import type { Step } from '@/component/page/outcomeOf';
import { ask, type Id, ServiceError, sameId } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import type { Dispatch, RootState } from '../../store';
import { solutionCalls } from '../api/solutionCalls';
import { SIGNED } from '../DecorateConst';
import { versionRooms } from '../draft/selectionDetail';
import type { DraftContent, PlanEntry, Space } from '../types';
import { listVersions } from './listVersions';
import type { DraftOrigin } from './solutionDetailState';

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
  origin: DraftOrigin | undefined;
  /** The rooms with floor heating. Without them the version keeps those of the one that was edited. */
  heatedRoomIds?: Id[];
}

/** `solutionTypeFlag` when the other design is a newer version. */
const NEWER = 2;

const savers = {
  editor: { options: {}, messages: ['draft', 'plans', 'detail'] },
  visual: { options: { isSave: true, usesRoomPair: true }, messages: ['plans', 'home', 'detail', 'draft'] },
} as const;

const withHeatedRooms = (spaces: Space[] | null, roomIds: Id[]): Space[] | null =>
  spaces?.map((space) => ({
    ...space,
    floorHeatingSelected: roomIds.some((id) => sameId(id, space.newRoomId ?? space.spaceDesignId)),
  })) ?? null;

/**
 * `save` is the task of a `scope.write` that saves the draft as a new version of the design on show, and `find` its
 * question after a lost response. Both give the version's id. Until then nothing changes.
 */
export function versionSave({ dispatch, getState }: Models, version: VersionSave) {
  const { saver, orderId, draft, origin, heatedRoomIds } = version;
  const { options, messages } = savers[saver];
  const { solutionVersionId: shownVersionId, tenantId } = getState().solutionDetailModel;
  const solutionId = draft.solutionSelected?.solutionId;

  /** Saved from here, the design would lose what somebody has saved since the draft was taken. */
  async function checkNewest(listed: readonly PlanEntry[]): Promise<void> {
    // A list that is still on its way, though a newer one has come, would only hold up the save.
    const known = await Promise.race([origin?.versionIds, undefined]);
    const isBehind = origin && !sameId(origin.versionId, shownVersionId);
    const isNewer = ({ solutionVersionId: id }: PlanEntry) =>
      // Without that list, the design on show still tells of a save from this phone.
      known ? !known.includes(String(id)) : isBehind && sameId(id, shownVersionId);
    // An ordered version stays with its order, and can't be edited from the list of plans.
    const newer = listed.find((plan) => plan.signStatus !== SIGNED && isNewer(plan));
    if (!newer) return;
    const { solutionVersionId } = newer;
    // The page below leads to it. An offered design that only loaded again would be open to the same save.
    if (!sameId(solutionVersionId, shownVersionId))
      dispatch.solutionDetailModel.merge({
        isLatestVersion: false,
        solutionDataInfo: { solutionTypeFlag: NEWER, solutionId, solutionVersionId },
      });
    throw new ServiceError({ code: 0 }, '该方案已保存过新的版本，请到“我的方案”中打开后重新选配');
  }

  function adopt(solutionVersionId: string): string {
    const model = dispatch.solutionDetailModel;
    const { solutionData, spaceDesignList } = getState().solutionDetailModel;
    const totalPrice = draft.totalPrice ?? undefined;
    // The bar must show the price that would be signed, even before the page has reloaded.
    const saved = solutionData && {
      ...solutionData,
      solutionVersionId,
      totalPrice,
      solutionTotalSalePrice: totalPrice,
    };
    model.merge({
      solutionVersionId,
      solutionData: saved,
      draftChange: true,
      origin: origin && {
        versionId: solutionVersionId,
        versionIds: origin.versionIds.then((ids) => ids && [...ids, solutionVersionId]),
      },
      // The reload that follows may fail, and the next room starts with these.
      spaceDesignList: heatedRoomIds ? withHeatedRooms(spaceDesignList, heatedRoomIds) : spaceDesignList,
    });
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
    load: () =>
      listVersions(orderId, {
        solutionId,
        apartmentId: getState().solutionDetailModel.solutionData?.apartmentId,
      }),
    idOf: ({ solutionVersionId }) => solutionVersionId,
    resultOf: ({ solutionVersionId }) => adopt(String(solutionVersionId)),
  });

  async function send(): Promise<string> {
    const body = {
      orderNum: orderId,
      solutionId,
      solutionVersionId: origin?.versionId ?? shownVersionId,
      solutionVersionPrice: draft.totalPrice,
      ...(saver === 'visual' && { tenantId }),
      roomList: versionRooms(draft, { ...options, heatedRoomIds }),
    };
    return adopt(String(await ask(solutionCalls.addSolutionVersion, body, { otherwise: '服务异常' })));
  }

  async function save(step: Step): Promise<string> {
    await checkNewest(await added.note(step));
    return send();
  }

  return { save, send, find: added.find };
}
