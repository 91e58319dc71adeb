import { listOf } from '@/services';
import { uploadPictures, uploadProfiles } from '@/services/upload';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import type { DemandRecord } from '../api/Demand';
import { changedDemand } from './changedDemand';

/** A picture has an `uploadUri` from being picked until it is uploaded. */
export interface DemandDocument {
  url: string;
  uploadUri?: string;
}

interface State {
  description: string;
  documents: DemandDocument[];
  /** The order and customer that the entries are for. */
  owner?: string;
  /** The record that they started from. */
  source?: DemandRecord;
}

const initial: State = { description: '', documents: [] };

/** The text and pictures that staff add. They outlive the wizard, but never pass to another house or customer. */
export const theFourStepModel = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    clearFourStepData: () => initial,
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    queryFourStepData(): void {
      const { orderId, userId } = getState().submitDesignDemandModel;
      const owner = `${orderId}/${userId}`;
      if (getState().theFourStepModel.owner !== owner) dispatch.theFourStepModel.clearFourStepData();
      dispatch.theFourStepModel.setState({ owner });

      const source = changedDemand(getState());
      if (!source || source === getState().theFourStepModel.source) return;
      const { description, documents } = source;
      dispatch.theFourStepModel.setState({
        source,
        description: description ?? '',
        documents: listOf(documents),
      });
    },

    /** The uploaded pictures. Rejects at the first one that fails, and then leaves `documents` as they are. */
    async uploadImageList(): Promise<DemandDocument[]> {
      const { documents } = getState().theFourStepModel;
      const uploaded = (await uploadPictures(documents, uploadProfiles.demand())).map((url) => ({ url }));
      if (getState().theFourStepModel.documents === documents)
        dispatch.theFourStepModel.setState({ documents: uploaded });
      return uploaded;
    },
  }),
});

declare module '../../store' {
  interface Models {
    theFourStepModel: typeof theFourStepModel;
  }
}
addModel({ theFourStepModel });
