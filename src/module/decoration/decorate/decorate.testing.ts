import { PageScope } from '@/component/page';
import { store } from '../store';
import './models';
import type { EditorPage } from './models/decorateModel';
import { type VersionSave, versionSave } from './models/saveVersion';
import type { Item, Space } from './types';

export const solutions = store.dispatch.solutionDetailModel;
export const editor = store.dispatch.decorateModel;
export const shown = () => store.getState().solutionDetailModel;
export const editing = () => store.getState().decorateModel;

/** The owner's order has versions of this solution; the fifth changes every kind of item. */
export const owned = { programId: 3042, orderId: 10013633 };
export const richVersion = '7300000000000000005';

export const editorPage = (backPressed = () => {}): EditorPage => ({
  scope: new PageScope(),
  props: { navigation: { state: { routeName: '' }, goBack() {}, pop() {}, popToTop() {} } },
  setSuccessPage() {},
  setErrorPage() {},
  checkBedFit() {},
  backPressed,
});

/** Loads a version as its page does, and opens the editor on it. */
export async function openEditor(versionId?: string | null, ids = owned): Promise<void> {
  solutions.clearData();
  editor.clearDecorateSelectionCache();
  await solutions.queryDataForSolution({ ...ids, versionId });
  editor.decorateInitParams({ orderId: ids.orderId, draftData: shown().draftData?.draftContent });
  editor.querySpaceDesignList(editorPage());
}

/** Saves a draft of the owner's order, and returns the id of the new version. */
export const saveVersion = (save: Omit<VersionSave, 'orderId' | 'origin'>): Promise<string> =>
  versionSave(store.current(), { orderId: owned.orderId, origin: undefined, ...save }).send();

export const itemsIn = (spaces: Space[] = editing().data?.spaceDesignList ?? []) =>
  spaces.flatMap(({ spaceDesignId, hardItemList, optionalSoftResponseList }) =>
    [...(hardItemList ?? []), ...(optionalSoftResponseList ?? [])].map((item: Item) => ({
      spaceDesignId,
      item,
    })),
  );
