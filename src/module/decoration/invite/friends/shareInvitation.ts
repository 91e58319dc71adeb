import { Toast } from 'dovra-design';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { Service } from '@/services';
import { staticPicture } from '../../info/staticPicture';
import type { InviteCodeInfo } from '../Invitation';
import { maskName } from '../masks';

export const shareTitle = 'Kelvra生活放大招了！注册领取新人大礼包，各类福利免费领！';
export const shareAppeal = '快成为我的小伙伴一起领大奖吧';

export function shareInvitation(
  channel: number,
  code: InviteCodeInfo,
  title: string,
  onShared: () => void,
): void {
  const query = encodeURI(`inviteCode=${code.inviteCode}&nickName=${code.name ?? ''}`);
  const content = {
    title,
    desc: `${maskName(code.name)}忍不住给你推荐Kelvra生活APP，${shareAppeal}`,
    url: staticPicture('toc_share_image.jpeg'),
  };
  ShareUtils.share(
    channel,
    `${Service.activityHostWeb}/#/WebNewWelfarePage?${query}`,
    content,
    (isShared) => {
      if (!isShared) return;
      onShared();
      Toast.info('分享成功', 1000);
    },
  );
}
