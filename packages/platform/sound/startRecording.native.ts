import ReactNativeBlobUtil from 'react-native-blob-util';
import { isAllowed } from '../device/isAllowed';
import type { StartRecording } from './sound.types';

export const startRecording: StartRecording = async () => {
  if (!(await isAllowed('RECORD_AUDIO'))) throw new Error('The microphone was refused.');
  const recorder = (await import('react-native-nitro-sound')).createSound();
  // By itself the library records into the documents, which nobody empties.
  const file = `${ReactNativeBlobUtil.fs.dirs.CacheDir}/voice-${Date.now()}.m4a`;
  const path = await recorder.startRecorder(file);
  const startedAt = Date.now();
  return {
    async stop() {
      const duration = Date.now() - startedAt;
      // Android's recorder can't end what it has hardly begun.
      await recorder.stopRecorder().catch((error) => {
        if (duration >= 1000) throw error;
      });
      return { uri: path.startsWith('/') ? `file://${path}` : path, duration };
    },
    cancel: () => void recorder.stopRecorder().catch(() => {}),
  };
};
