/*
 * Shares a link to the web page of a case through the chosen target and confirms a successful
 * share with a toast.
 */
import type { PreToast } from 'pre_box';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import type { ShareTarget } from '@/component/sheet/shareTargets';
import { ApiConfigs, type Id } from '@/services';
import { staticPicture } from '../../info/staticPicture';

interface SharingPage {
  programId?: Id;
  title: string;
  toast: PreToast | null;
}

export class CaseShareAction {
  static shareAction({ programId, title, toast }: SharingPage, target: ShareTarget): void {
    // Without the fallback a missing id would be encoded as the text "undefined".
    const link = `${ApiConfigs.activityHostWeb}/#/SolutionDetailPageWeb?programId=${encodeURIComponent(programId ?? '')}`;
    const content = {
      title,
      desc: 'Kelvra生活为您定制了专属设计方案，一生很长，要住的舒服一点～',
      url: staticPicture('kelvra.jpg'),
    };
    // No toast appears when sharing did not succeed or the toast is not mounted.
    ShareUtils.share(target.id, link, content, (isShared) => isShared && toast?.show('分享成功~'));
  }
}
