import type { ChatLogIn } from '@kelvra/platform';
import { ImDB, queryUnreadCount } from '@/services/chat';
import { removeChatCache } from '@/services/chat/chatKeys';
import { createModel } from '@/shell';
import { addModel, type Dispatch } from '../store';
import { loginIM } from './loginIM';

interface ImState {
  imUnreadMessageCount: number;
  /** The user of the last chat log-in. */
  imUser: ChatLogIn | null;
}

const state: ImState = { imUnreadMessageCount: 0, imUser: null };

/** The home's part in the chat: the log-in, and how many messages wait. */
export const imModel = createModel({
  state,
  reducers: {
    updateUnreadMessageCount: (state, imUnreadMessageCount: number): ImState => ({
      ...state,
      imUnreadMessageCount,
    }),
    updateImToken: (state, imUser: ChatLogIn): ImState => ({ ...state, imUser }),
  },
  effects: (dispatch: Dispatch) => ({
    async imLogin(): Promise<void> {
      const user = await loginIM();
      if (!user) return;
      dispatch.imModel.updateImToken(user);
      await dispatch.imModel.getUnreadMessageCount();
    },

    async imLogout(): Promise<void> {
      await Promise.all([removeChatCache(), ImDB.deleteChatBodyData()]);
    },

    async getUnreadMessageCount(): Promise<void> {
      const count = await queryUnreadCount();
      if (count !== undefined) dispatch.imModel.updateUnreadMessageCount(count);
    },
  }),
});

declare module '../store' {
  interface Models {
    imModel: typeof imModel;
  }
}
addModel({ imModel });
