import { Platform } from 'react-native';
import Video from 'react-native-video';

/**
 * Must be on the page before a recording begins. On an iPhone each video view of the app, a paused one too, takes the
 * microphone away, unless one of them says that none may.
 */
export const KeepMicrophone = () =>
  Platform.OS === 'android' ? null : <Video disableAudioSessionManagement />;
