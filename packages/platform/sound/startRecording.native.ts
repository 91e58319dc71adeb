import { PermissionsAndroid, Platform } from 'react-native';
import type { StartRecording } from './sound.types';

export const startRecording: StartRecording = async () => {
  if (Platform.OS === 'android') {
    const result = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.RECORD_AUDIO);
    if (result !== PermissionsAndroid.RESULTS.GRANTED) throw new Error('The microphone was refused.');
  }
  const recorder = (await import('react-native-nitro-sound')).createSound();
  const path = await recorder.startRecorder();
  const startedAt = Date.now();
  return {
    async stop() {
      const duration = Date.now() - startedAt;
      await recorder.stopRecorder();
      return { uri: path.startsWith('/') ? `file://${path}` : path, duration };
    },
    cancel: () => void recorder.stopRecorder().catch(() => {}),
  };
};
