import { readBaseRequest } from '@/services/session/baseRequest';
import { createModel } from '@/shell';
import { addSharedModel, type Dispatch } from './store';

export interface AppInfo {
  appName?: string;
  appAlias?: string;
}

const state: { appInfo: AppInfo } = { appInfo: {} };

/** Which app the bundle runs in. */
export const appModel = createModel({
  state,
  reducers: {
    setState: (state, patch: Partial<typeof state>) => ({ ...state, ...patch }),
  },
  effects: (dispatch: Dispatch) => ({
    async loadAppInfo() {
      const base = await readBaseRequest();
      if (!base) return undefined;
      const { appName, appAlias } = base;
      dispatch.appModel.setState({ appInfo: { appName, appAlias } });
      return base;
    },
  }),
});

declare module './store' {
  interface Models {
    appModel: typeof appModel;
  }
}
addSharedModel({ appModel });
