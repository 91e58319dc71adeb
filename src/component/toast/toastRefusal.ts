import { Toast } from 'dovra-design';
import { failText } from '@/services/request/failText';

/** For loads whose page shows the failure: adds the service's own words, if there are any. */
export function toastRefusal(error: unknown, duration?: number): void {
  const text = failText(error, '');
  if (text) Toast.info(text, duration);
}
