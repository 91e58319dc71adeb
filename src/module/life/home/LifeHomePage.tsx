import type { ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { FunNativeUtils } from '@/services';
import type { LifeLinks } from '@/shared/life/FeedBody';
import { LifeFeed } from '@/shared/life/LifeFeed';

export default function LifeHomePage({ navigation }: ScreenProps<{ isMain?: boolean }>) {
  const { addListener } = navigation;
  useEffect(() => addListener('willFocus', () => FunNativeUtils.hideTabBar(false)).remove, [addListener]);
  const links: LifeLinks = {
    article(articleId, articleType) {
      FunNativeUtils.hideTabBar(true);
      navigation.navigate('EssayDetailPage', {
        articleId,
        transition: 'forVertical',
        fromMain: true,
        articleType,
      });
    },
    category: ({ categoryId, categoryName }) =>
      navigation.navigate('LifeWayPage', { id: categoryId ?? '', categoryName: categoryName ?? '' }),
    posts() {
      FunNativeUtils.hideTabBar(true);
      navigation.navigate('NewHomeSun');
    },
    post: (params) => navigation.navigate('NewHomeSunRowDetail', { params }),
  };
  return <LifeFeed links={links} />;
}
