import { loadSound, type Sound } from '@kelvra/platform/sound';
import { Toast } from 'dovra-design';
import { newestOnly } from '@/component/load/newestOnly';
import { ApiConfigs } from '@/services';
import { store } from '../../store';
import { type ChatMessage, IMessageType, PlayStatus, TransformStatus } from '../ChatMessage';
import { transformVoiceToString } from '../ChatService';
import { chatLog } from '../chatLog';
import '../imModel';
import { MessageUtils } from '../MessageUtils';

const TRANSFORM_TIMEOUT = 10_000;

const { imModel } = store.dispatch;
const loads = newestOnly();
const tellFailure = () => Toast.info('语音播放失败，请稍后再试');
let player: Sound | undefined;

/** Also keeps a sound that is still loading from starting. */
export function stopVoice(): void {
  loads.begin();
  const sound = player;
  if (!sound) return;
  player = undefined;
  imModel.cancelPlayVoice();
  try {
    sound.stop();
    sound.release();
  } catch (error) {
    chatLog.error('stop voice ', error);
  }
}

export async function onPlayVoice(message: ChatMessage): Promise<void> {
  const uri = message.extras?.fileUrl;
  if (message.msgType !== IMessageType.VOICE || !uri) return;
  stopVoice();
  if (message.playStatus === PlayStatus.PLAYING) return;
  const isNewest = loads.follow();
  const sound = await loadSound(uri).catch((error) => chatLog.error('load voice ', error));
  if (!sound) {
    if (isNewest()) tellFailure();
    return;
  }
  if (!isNewest()) return sound.release();
  player = sound;
  imModel.playVoice({ id: MessageUtils.getMessageId(message) });
  sound.play((isSuccess) => {
    if (player !== sound) return;
    stopVoice();
    if (!isSuccess) tellFailure();
  });
}

export async function transformVoice({ id, content }: ChatMessage): Promise<void> {
  if (content) return imModel.updateVoiceContent({ id, content, isTransforming: TransformStatus.END });
  if (!id) return;
  imModel.updateVoiceContent({ id, isTransforming: TransformStatus.LOADING });
  const response = await transformVoiceToString(ApiConfigs.tessikApi, { messageId: id });
  chatLog.info(`transformVoiceToString result : ${JSON.stringify(response)}`);
  setTimeout(
    () => imModel.updateVoiceContent({ id, isTransforming: TransformStatus.TIMEOUT }),
    TRANSFORM_TIMEOUT,
  );
}
