import type { Step } from '@/component/page';
import { ask, type Id } from '@/services';
import { uploadPictures, uploadProfiles } from '@/services/upload';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../../store';
import { SupplyDatumApi } from '../../api/DemandApi';
import type { DemandDocument } from '../../models/theFourStepModel';

interface State {
  documents: DemandDocument[];
  description: string;
  createUserId?: Id;
  taskId?: Id;
}

const initial: State = { documents: [], description: '', createUserId: -1, taskId: -1 };

/** The text and pictures of a submitted demand while staff add to them. */
export const supplementaryMaterial = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    cleanData: () => initial,
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    /** The uploaded pictures. Rejects at the first one that fails, and then leaves `documents` as they are. */
    async uploadImageList(): Promise<DemandDocument[]> {
      const { documents } = getState().supplementaryMaterial;
      const urls = await uploadPictures(documents, uploadProfiles.demandSupplement());
      const uploaded = urls.map((url) => ({ url }));
      // The page may have closed meanwhile, and another demand be in its place.
      if (getState().supplementaryMaterial.documents === documents)
        dispatch.supplementaryMaterial.setState({ documents: uploaded });
      return uploaded;
    },

    /** Saves the entries as they are now, even if the page closes meanwhile. */
    async supplyDatum(step: Step): Promise<void> {
      const { description, createUserId: submitterUserId, taskId } = getState().supplementaryMaterial;
      const documents = await step(dispatch.supplementaryMaterial.uploadImageList());
      const body = { documents, description, submitterUserId, taskId };
      await ask(SupplyDatumApi.supplyDatum, body, { mayBeEmpty: true });
    },
  }),
});

declare module '../../../store' {
  interface Models {
    supplementaryMaterial: typeof supplementaryMaterial;
  }
}
addModel({ supplementaryMaterial });
