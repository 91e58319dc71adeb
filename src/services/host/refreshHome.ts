import { Message } from 'dovra-design';
import { FunNativeUtils } from './FunNativeUtils';

/** Makes the home feed, the decoration home and what the host shows of them load again. */
export function refreshHome(): void {
  FunNativeUtils.refreshHome();
  Message.sendMessage('refreshHomeRn', {});
}
