import { type Permission, PermissionsAndroid, Platform } from 'react-native';

/** Whether the app may do something; Android asks the person if need be. iOS asks by itself when the app begins. */
export const isAllowed = async (permission: keyof typeof PermissionsAndroid.PERMISSIONS): Promise<boolean> =>
  Platform.OS !== 'android' ||
  (await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[permission] as Permission)) ===
    PermissionsAndroid.RESULTS.GRANTED;
