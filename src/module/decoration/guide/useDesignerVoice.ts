import { phoneOS } from '@kelvra/platform';
import { loadSound, type Sound } from '@kelvra/platform/sound';
import { Toast } from 'dovra-design';
import { log } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { usePageScope } from '@/component/page';
import { DURATION } from '@/component/toast/ToastView';
import { useMessage } from '@/services/bus/useMessage';

/** Older apps have no sound player. */
const canPlaySound = (appVersion = '', os = phoneOS()): boolean =>
  Number(appVersion.replaceAll('.', '')) > (os === 'ios' ? 602 : 603);

/** The voice is loaded by the first press, and pauses when its card is out of sight. */
export function useDesignerVoice(uri: string, isShown: boolean) {
  const scope = usePageScope();
  const voice = useRef<{ isUsable?: boolean; isLoading?: boolean; sound?: Sound }>({}).current;
  const [sound, setSound] = useState<Sound>();
  const [isPlay, setIsPlay] = useState(false);
  if (isPlay && !isShown) setIsPlay(false);
  const pause = () => setIsPlay(false);
  useMessage('action_activity_pause', pause);
  useMessage('message.sound.pause', pause);

  useEffect(() => {
    AppUtils.getAppVersion((version) => {
      voice.isUsable = canPlaySound(version);
    });
    return () => voice.sound?.release();
  }, [voice]);

  useEffect(() => {
    if (!isPlay) return sound?.pause();
    sound?.play((isSuccess) => {
      log(isSuccess ? 'successfully finished playing' : 'playback failed due to audio decoding errors');
      setIsPlay(false);
    });
  }, [isPlay, sound]);

  async function load(): Promise<void> {
    voice.isLoading = true;
    try {
      voice.sound = await loadSound(uri);
      if (!scope.isOpen) return voice.sound.release();
      setSound(voice.sound);
      setIsPlay(true);
    } catch (error) {
      log('failed to load the sound', error);
    }
    voice.isLoading = false;
  }

  function playAudio(): void {
    if (!voice.isUsable) Toast.info('请升级到最新版本客户端后收听语音', DURATION.LENGTH_SHORT);
    else if (sound) setIsPlay(!isPlay);
    else if (!voice.isLoading) load();
  }

  return { isPlay, playAudio };
}
