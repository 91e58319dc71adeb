import { Message } from 'dovra-design';
import { failText, type Id, sameId } from '@/services';
import { store } from '../../store';
import { solutionCalls } from '../api/solutionCalls';
import { versionRooms } from '../draft/selectionDetail';
import type { DraftContent } from '../types';

interface VersionSave {
  saver: 'editor' | 'visual';
  orderId?: Id;
  /** With all its changes written in, and their total in `totalPrice`. */
  draft: DraftContent;
  /** The rooms with floor heating. Without them the version keeps those of the one that was edited. */
  heatedRoomIds?: Id[];
}

type SaveResult =
  | { status: 'saved'; solutionVersionId: string }
  | { status: 'refused'; message: string }
  /** Another save is under way; nothing was sent. */
  | { status: 'busy' };

const savers = {
  editor: { options: {}, messages: ['draft', 'plans', 'detail'] },
  visual: { options: { isSave: true, usesRoomPair: true }, messages: ['plans', 'home', 'detail', 'draft'] },
} as const;

let isSaving = false;

export const isSavingVersion = (): boolean => isSaving;

/** The owner may have opened another design while the request was under way. */
function isOnShow(draft: DraftContent, editedVersionId: string | null): boolean {
  const { draftData, solutionVersionId } = store.getState().solutionDetailModel;
  const shown = draftData?.draftContent.solutionSelected?.solutionId;
  return sameId(shown, draft.solutionSelected?.solutionId) && solutionVersionId === editedVersionId;
}

/** Saves the draft as a new version of the design on show. Nothing changes unless the service accepts it. */
export async function saveVersion({
  saver,
  orderId,
  draft,
  heatedRoomIds,
}: VersionSave): Promise<SaveResult> {
  if (isSaving) return { status: 'busy' };
  const { options, messages } = savers[saver];
  const { solutionVersionId: editedVersionId, tenantId } = store.getState().solutionDetailModel;
  const body = {
    orderNum: orderId,
    solutionId: draft.solutionSelected?.solutionId,
    solutionVersionId: editedVersionId,
    solutionVersionPrice: draft.totalPrice,
    ...(saver === 'visual' && { tenantId }),
    roomList: versionRooms(draft, { ...options, heatedRoomIds }),
  };
  isSaving = true;
  const envelope = await solutionCalls.addSolutionVersion(body);
  isSaving = false;
  if (envelope.code !== 1 || !envelope.obj)
    return { status: 'refused', message: failText(envelope, '服务异常') };

  const solutionVersionId = String(envelope.obj);
  const isShown = isOnShow(draft, editedVersionId);
  if (isShown) {
    const model = store.dispatch.solutionDetailModel;
    const { solutionData } = store.getState().solutionDetailModel;
    const totalPrice = draft.totalPrice ?? undefined;
    // The bar must show the price that would be signed, even before the page has reloaded.
    const saved = solutionData && {
      ...solutionData,
      solutionVersionId,
      totalPrice,
      solutionTotalSalePrice: totalPrice,
    };
    model.merge({ solutionVersionId, solutionData: saved, draftChange: true });
    model.setDraftFromSelectionPage(draft);
  }
  const send = {
    draft: () => Message.sendMessage('DRAFT_UPDATE', draft),
    plans: () => Message.sendMessage('MyPlanRecordRefresh', {}),
    home: () => Message.sendMessage('refreshHomeRn', {}),
    detail: () => isShown && Message.sendMessage('refreshSolutionDetail', { solutionVersionId }),
  };
  for (const message of messages) send[message]();
  return { status: 'saved', solutionVersionId };
}
