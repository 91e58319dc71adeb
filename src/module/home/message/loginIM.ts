import type { ChatLogIn } from '@kelvra/platform';
import { warn } from 'pre_box';
import { Service, UserSession } from '@/services';
import { pendingHosts } from '@/services/address/servers';
import { ImCore, ImNotify } from '@/services/chat';

/** Logs the user in to the chat; null when there is no user or the log-in fails. */
export async function loginIM(): Promise<ChatLogIn | null> {
  try {
    const token = await UserSession.getToken();
    if (!token) return null;
    await pendingHosts();
    const connection = await ImCore.connect(Service.imSocketServer, Service.tessikPort);
    if (connection?.value === false) return null;
    const user = await ImCore.login(Service.tessikApi, 3, token);
    ImNotify.needNotification();
    return user ?? null;
  } catch (error) {
    warn(error);
    return null;
  }
}
