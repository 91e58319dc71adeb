import type { ResponseEnvelope } from 'pre_box';
import { OverlayToast } from '@/component/toast/OverlayToast';

/** Tells the user what the service says; without a word of it nothing shows. */
export function showMessage({ ext }: ResponseEnvelope): void {
  if (ext?.msg) OverlayToast.info(ext.msg);
}
