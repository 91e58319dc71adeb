import { Toast } from 'dovra-design';
import { type Envelope, failText } from '@/services';

/** The root toast, so a failure is seen even after its page has closed. */
export const showText = (text: string): void => void Toast.info(text, 1000);

/** Shows nothing for a failure without a message, unless there is a text for that. */
export function showFailure(envelope: Envelope, otherwise = ''): void {
  const text = failText(envelope, otherwise);
  if (text) showText(text);
}
