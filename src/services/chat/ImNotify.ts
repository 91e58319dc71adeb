import { host } from '@kelvra/platform';

/** The system's notifications of chat messages. */
export const ImNotify = {
  areNotificationsEnabled: () => host.ImNotifyModule?.areNotificationsEnabled?.(),
  needNotification: () => host.ImNotifyModule?.needNotification?.(),
  cancelNotification: () => host.ImNotifyModule?.cancelNotification?.(),
  openNotification: () => host.ImNotifyModule?.openNotification?.(),
  cancelAllNotification: () => host.ImNotifyModule?.cancelAllNotification?.(),
};
