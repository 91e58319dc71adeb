import { Alert } from 'react-native';
import { FunNativeUtils } from '@/services';

const CAMERA = 1;

export function withCamera(next: () => void): void {
  FunNativeUtils.checkAuthorized(CAMERA, (isGranted) => (isGranted ? next() : Alert.alert('没有相机权限')));
}
