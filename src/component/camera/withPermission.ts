import { Alert } from 'react-native';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';

/** Goes on once the user allows it, and says so if they don't: the phone may never ask again. */
const withPermission = (kind: 1 | 2, refusal: string) => (next: () => void) =>
  FunNativeUtils.checkAuthorized(kind, (isGranted) => (isGranted ? next() : Alert.alert(refusal)));

export const noCamera = '没有相机权限';
export const withCamera = withPermission(1, noCamera);
export const withPhotos = withPermission(2, '没有相册权限');
