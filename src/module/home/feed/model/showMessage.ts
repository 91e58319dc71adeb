import type { ResponseEnvelope } from 'pre_box';
import { OverlayToast } from '@/component/toast/OverlayToast';

/** Shows the service's message, if there is one. */
export function showMessage({ ext }: ResponseEnvelope): void {
  if (ext?.msg) OverlayToast.info(ext.msg);
}
