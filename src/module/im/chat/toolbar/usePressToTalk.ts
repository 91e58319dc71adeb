import { type Recording, startRecording } from '@kelvra/platform/sound';
import { Toast } from 'dovra-design';
import { useEffect, useRef, useState } from 'react';
import { pauseSounds } from '@/component/video/pauseSounds';
import { IMessageType, type MessageDraft } from '../ChatMessage';
import { chatLog } from '../chatLog';
import { stopVoice } from '../room/voices';

const SHORTEST = 1000;
const LONGEST = 60_000;

type TalkPhase = 'idle' | 'recording' | 'cancelling';

interface Take {
  /** Resolves with nothing when there is none. */
  recording: Promise<Recording | undefined>;
  limit: ReturnType<typeof setTimeout>;
}

/** As Android, an iPhone and a browser say it. */
const refusal = /refused|permission denied|NotAllowedError/i;

function tellFailure(error: unknown): void {
  chatLog.error('start recording ', error);
  Toast.info(refusal.test(String(error)) ? '请在系统设置中允许使用麦克风' : '录音失败，请重试');
}

/** One recording at a time, from the press to a voice message. The finger may lift before the microphone opens. */
export function usePressToTalk(onSend: (draft: MessageDraft) => void) {
  const [phase, setPhase] = useState<TalkPhase>('idle');
  const take = useRef<Take>(undefined);

  function endTake() {
    const ended = take.current;
    take.current = undefined;
    clearTimeout(ended?.limit);
    setPhase('idle');
    return ended?.recording;
  }

  const cancel = async () => (await endTake())?.cancel();

  async function finish() {
    try {
      const voice = await (await endTake())?.stop();
      if (!voice) return;
      if (voice.duration < SHORTEST) return void Toast.info('说话时间太短');
      const extras = { fileUrl: voice.uri, voicelength: Math.round(Math.min(voice.duration, LONGEST)) };
      onSend({ msgType: IMessageType.VOICE, extras });
    } catch (error) {
      chatLog.error('recording ', error);
      Toast.info('录音失败，请重试');
    }
  }

  function start() {
    if (take.current) return;
    stopVoice();
    pauseSounds();
    const recording = startRecording().catch((error) => {
      tellFailure(error);
      if (take.current?.recording === recording) endTake();
      return undefined;
    });
    take.current = { recording, limit: setTimeout(finish, LONGEST) };
    setPhase('recording');
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: `cancel` reads only refs
  useEffect(() => () => void cancel(), []);

  return {
    phase,
    start,
    cancel,
    aim: (shouldCancel: boolean) => take.current && setPhase(shouldCancel ? 'cancelling' : 'recording'),
    finish,
  };
}
