import { FunNativeUtils } from '@/services';
import type { DnaCaseItem } from '../DnaCaseItem';

/** Shows the case's 3D tour on the host's web page. */
export function openCaseTour({ productId, dnaGlobalViewUrl }: DnaCaseItem): void {
  if (!dnaGlobalViewUrl) return;
  FunNativeUtils.skipWebView(dnaGlobalViewUrl, true, {
    page_from: '提交需求过程页',
    target_id: productId,
    target_url: dnaGlobalViewUrl,
    page_name: '3D漫游页',
  });
}
