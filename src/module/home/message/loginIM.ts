import type { ChatLogIn } from '@kelvra/platform';
import { warn } from 'pre_box';
import { Service, UserSession } from '@/services';
import { pendingHosts } from '@/services/address/servers';
import { ImCore, ImNotify } from '@/services/chat';

/** Why a user isn't logged in to the chat: another object for each failure. */
export const chatLogIn: { failure?: object } = {};

/** Logs the user in to the chat; null when there is no user or the log-in fails. */
export async function loginIM(): Promise<ChatLogIn | null> {
  chatLogIn.failure = undefined;
  try {
    const token = await UserSession.getToken();
    if (!token) return null;
    await pendingHosts();
    const connection = await ImCore.connect(Service.imSocketServer, Service.tessikPort);
    if (connection?.value === false) throw new Error('The chat is not connected');
    const user = await ImCore.login(Service.tessikApi, 3, token);
    ImNotify.needNotification();
    if (user && !user.tessikUserId) chatLogIn.failure = user;
    return user ?? null;
  } catch (error) {
    warn(error);
    chatLogIn.failure = { error };
    return null;
  }
}
