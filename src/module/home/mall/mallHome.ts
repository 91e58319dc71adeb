import { PayloadHttpUtil, URLConst } from '@/services';
import { mallHomeState } from '@/shared/mall/mallHomeState';
import type { MallSections } from '@/shared/mall/records';
import { createModel } from '@/shell';
import { addModel, type Dispatch } from '../store';

const queryArtMall = PayloadHttpUtil.operation(URLConst.paths.MAll_HOME_URL)<null, MallSections>();

/** The sections of the art mall's home. */
export const mallHome = createModel({
  ...mallHomeState,
  effects: (dispatch: Dispatch) => ({
    /** Rejects when the service refuses or can't be reached. */
    async loadMallHome(): Promise<MallSections> {
      const sections = await queryArtMall();
      dispatch.mallHome.updateMailHome(sections);
      return sections;
    },
  }),
});

declare global {
  interface ServiceCalls {
    homeQueryArtMall: typeof queryArtMall;
  }
}

declare module '../store' {
  interface Models {
    mallHome: typeof mallHome;
  }
}
addModel({ mallHome });
