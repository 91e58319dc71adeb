/*
 * Draws a round picture by setting the corner radius to half of `size`, with an icon as
 * placeholder.
 */
import { Picture } from 'dovra-design/core';
import { ResImages } from '@/component/res';

export const Avatar = ({ uri, size }: { uri?: string | null; size: number }) => (
  <Picture
    source={{ uri: uri ?? '' }}
    placeholder={ResImages.icon_avatar}
    style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}
  />
);
