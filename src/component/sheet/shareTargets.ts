/*
 * Lists the share destinations in display order, tying each ShareUtils type to a name and an icon;
 * the sheets pick entries by position, so order matters.
 */
import type { ImageSourcePropType } from 'react-native';
import { ShareUtils } from '../common/utils/ShareUtils';
import { ResImages } from '../res';

export interface ShareTarget {
  id: number;
  name: string;
  icon: ImageSourcePropType;
}

const { WECHAT_SHARE, FRIEND_CIRCLE_SHARE } = ShareUtils.share_type;

export const shareTargets: readonly ShareTarget[] = [
  { id: WECHAT_SHARE, name: '好友', icon: ResImages.icon_wechat },
  { id: FRIEND_CIRCLE_SHARE, name: '朋友圈', icon: ResImages.icon_friend_circle },
];
