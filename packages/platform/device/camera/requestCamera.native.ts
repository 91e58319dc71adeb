import { PermissionsAndroid, Platform } from 'react-native';

/** Whether the camera may be opened. iOS asks by itself when it opens. */
export const requestCamera = async (): Promise<boolean> =>
  Platform.OS !== 'android' ||
  (await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA)) ===
    PermissionsAndroid.RESULTS.GRANTED;
