import { payloadOf } from '@/services';
import { mallHomeState } from '@/shared/mall/mallHomeState';
import { createModel } from '@/shell';
import { MallService } from '../MallService';
import { addModel, type Dispatch } from '../store';

export const mallHome = createModel({
  ...mallHomeState,
  effects: (dispatch: Dispatch) => ({
    /** Sends a request, unless it gets the response to an earlier one. Resolves with false when it failed. */
    async loadMallHome(response = MallService.loadMallHomeData()): Promise<boolean> {
      const sections = payloadOf(await response);
      if (sections) dispatch.mallHome.updateMailHome(sections);
      return Boolean(sections);
    },
  }),
});

declare module '../store' {
  interface Models {
    mallHome: typeof mallHome;
  }
}
addModel({ mallHome });
