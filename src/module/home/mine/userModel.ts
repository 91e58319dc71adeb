import { FunNativeUtils, type UserInfo, UserSession } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch } from '../store';

interface SystemMessageInfo {
  systemCount?: number;
  systemContent?: string;
  systemTime?: string;
}

interface ImMessageInfo {
  imCount?: number;
  imContent?: string;
  imTime?: string;
}

interface UserState {
  /** Without fields until the host has told who the user is. */
  userInfo: Partial<UserInfo>;
  systemMessageInfo: SystemMessageInfo;
  imMessageInfo: ImMessageInfo;
}

const state: UserState = { userInfo: {}, systemMessageInfo: {}, imMessageInfo: {} };

/** The user, and the newest of their messages as the message tab sums them up. */
export const userModel = createModel({
  state,
  reducers: {
    updateUserInfo: (state, userInfo: UserInfo): UserState => ({ ...state, userInfo }),
    updateSystemMessageInfo: (state, systemMessageInfo: SystemMessageInfo): UserState => ({
      ...state,
      systemMessageInfo,
    }),
    updateImMessageInfo: (state, imMessageInfo: ImMessageInfo): UserState => ({ ...state, imMessageInfo }),
  },
  effects: (dispatch: Dispatch, _, requests) => ({
    async loadUserInfo(): Promise<void> {
      const isNewest = requests.begin();
      const userInfo = await UserSession.getUserInfo();
      if (isNewest()) dispatch.userModel.updateUserInfo(userInfo);
    },

    /** The host keeps the member's record; rejects when the service gives none. */
    async queryUserMemberInfo(): Promise<void> {
      const member = await UserSession.queryUserMemberInfo();
      FunNativeUtils.updateUserInfo(member);
    },
  }),
});

declare module '../store' {
  interface Models {
    userModel: typeof userModel;
  }
}
addModel({ userModel });
