import { Toast } from 'dovra-design';
import { failText } from '@/services/request/failText';

/** Shows the service's own words for a failure. A transport failure has none, and passes silently. */
export function toastRefusal(error: unknown, duration?: number): void {
  const text = failText(error, '');
  if (text) Toast.info(text, duration);
}
