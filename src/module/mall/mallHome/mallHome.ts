/*
 * Fetches the sections of the mall home and puts them into the state shared with the other users
 * of `mallHomeState`. The effect also returns them, so the caller can follow the load by its
 * promise.
 */
import { failText, payloadOf, ServiceError } from '@/services';
import { mallHomeState } from '@/shared/mall/mallHomeState';
import type { MallSections } from '@/shared/mall/records';
import { createModel } from '@/shell';
import { MallService } from '../MallService';
import { addModel, type Dispatch } from '../store';

export const mallHome = createModel({
  ...mallHomeState,
  effects: (dispatch: Dispatch) => ({
    /** Sends a request, unless it gets the response to an earlier one. */
    async loadMallHome(response = MallService.loadMallHomeData()): Promise<MallSections> {
      const envelope = await response;
      const sections = payloadOf(envelope);
      // Thrown before the update, so a failed load leaves the earlier sections in the store.
      if (!sections) throw new ServiceError(envelope, failText(envelope));
      dispatch.mallHome.updateMailHome(sections);
      return sections;
    },
  }),
});

declare module '../store' {
  interface Models {
    mallHome: typeof mallHome;
  }
}
addModel({ mallHome });
