import { PreImage } from 'pre_box';
import type { Friend } from '../Invitation';
import { InviteImages } from '../InviteImages';

export const FriendAvatar = ({ friend, size }: { friend: Friend; size: number }) => (
  <PreImage
    uri={friend.headImgUrl}
    defaultImage={InviteImages.default_avatar}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
