import { host, phoneOS } from '@kelvra/platform';
import { Message, Router, Toast } from 'dovra-design';
import type { ResponseEnvelope } from 'pre_box';
import { Alert } from 'react-native';
import { MessageAction } from '../bus/MessageAction';
import { ImCore } from '../chat/ImCore';
import { currentAct, takesLogIn } from '../session/logInTurn';

export const logInExpired = 102697;
const updateRequired = 102698;

const openLogIn = () => Router.push('native://user/login');

/** The home bundle takes the user out of the chat and leaves the new log-in to the host. */
export function kickOff(): void {
  if (phoneOS() === 'ios' && host.NativeUtil?.reLogin) {
    ImCore.logout();
    host.NativeUtil.reLogin({});
  } else {
    Message.sendMessage('action_kickoff_reLogin', {});
    ImCore.logout();
  }
}

/** Whoever puts the update off is left alone for so long, as pages ask again by themselves for what they lack. */
const updatePause = 10 * 60_000;
let nextOffer = 0;

function offerUpdate(): void {
  if (Date.now() < nextOffer) return;
  const pause = () => {
    nextOffer = Date.now() + updatePause;
  };
  // Android may drop an alert without a word.
  pause();
  const update = {
    text: '立即更新',
    onPress() {
      nextOffer = 0;
      Router.push('native://user/update');
    },
  };
  Alert.alert(
    '抱歉，系统遇到点小问题',
    '我们已为您紧急修复，需要更新后方可生效',
    [{ text: '暂不更新', style: 'cancel', onPress: pause }, update],
    { cancelable: false },
  );
}

/** Handles the two codes that concern the whole app. `act` is what the person had asked for. */
export function reactToCode(code: number, act = currentAct(), onExpired = openLogIn): void {
  if (code === logInExpired && takesLogIn(act)) onExpired();
  if (code === updateRequired) offerUpdate();
}

/** Tells the user of points that a request has earned. */
export function announcePoints({ code, ext }: ResponseEnvelope): void {
  const points = Number(ext?.awardIntegral);
  if (!(points > 0)) return;
  const tell = () => Toast.info(`${ext?.taskName ?? ''}Kel积分+${points}`);
  // The caller's own text comes right after the response. Points may take the place of a success, not of a refusal.
  if (code === 1) setTimeout(tell);
  else tell();
  Message.sendMessage(MessageAction.ACTION_KELINTEGRAL_REFRESH, {});
}
