import type { ResponseEnvelope } from 'pre_box';
import { OverlayToast } from '@/component/toast/OverlayToast';

/** What the person has read since they last asked: the home asks again by itself, and need not repeat it. */
export const told = new Set<string>();

/** Shows the service's message, if there is one. */
export function showMessage({ ext }: ResponseEnvelope): void {
  if (ext?.msg) OverlayToast.info(ext.msg);
}

/** As `showMessage`, for what also loads by itself. */
export function tell(answer: ResponseEnvelope): void {
  const text = answer.ext?.msg ?? '';
  if (!told.has(text)) showMessage(answer);
  told.add(text);
}
