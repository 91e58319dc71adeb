import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

export const captureView = (view: View, quality: number): Promise<string> =>
  captureRef(view, { format: 'jpg', quality, result: 'tmpfile' });
