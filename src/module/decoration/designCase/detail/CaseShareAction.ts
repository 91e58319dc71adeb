import { Toast } from 'dovra-design';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import type { ShareTarget } from '@/component/sheet/shareTargets';
import { ApiConfigs, type Id } from '@/services';
import { staticPicture } from '../../info/staticPicture';

export class CaseShareAction {
  static shareAction({ programId, title }: { programId?: Id; title: string }, target: ShareTarget): void {
    const link = `${ApiConfigs.activityHostWeb}/#/SolutionDetailPageWeb?programId=${encodeURIComponent(programId ?? '')}`;
    const content = {
      title,
      desc: 'Kelvra生活为您定制了专属设计方案，一生很长，要住的舒服一点～',
      url: staticPicture('kelvra.jpg'),
    };
    ShareUtils.share(target.id, link, content, (isShared) => isShared && Toast.info('分享成功~'));
  }
}
