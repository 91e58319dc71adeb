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
    /** Rejects at the first picture that fails, and then leaves `documents` as they are. */
    async uploadImageList(): Promise<void> {
      const { documents } = getState().supplementaryMaterial;
      const urls = await uploadPictures(documents, uploadProfiles.demandSupplement());
      // The page may have closed meanwhile, and another demand be in its place.
      if (getState().supplementaryMaterial.documents !== documents)
        throw new Error('The pictures changed meanwhile');
      dispatch.supplementaryMaterial.setState({ documents: urls.map((url) => ({ url })) });
    },

    async supplyDatum(): Promise<void> {
      const { documents, description, createUserId, taskId } = getState().supplementaryMaterial;
      await ask(
        SupplyDatumApi.supplyDatum,
        { documents, description, submitterUserId: createUserId, taskId },
        { mayBeEmpty: true },
      );
    },
  }),
});

declare module '../../../store' {
  interface Models {
    supplementaryMaterial: typeof supplementaryMaterial;
  }
}
addModel({ supplementaryMaterial });
