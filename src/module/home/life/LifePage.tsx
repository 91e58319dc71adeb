import { phoneOS } from '@kelvra/platform';
import { Router } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { jsonRouteLink, routeLink } from '@/services/link/routeLink';
import { Page } from '@/services/tracking';
import type { LifeLinks } from '@/shared/life/FeedBody';
import { LifeFeed } from '@/shared/life/LifeFeed';
import type { HouseIds } from '@/shared/life/LifeService';
import { useHome } from '../feed/useHome';

function splicingOpenUrl(url: string, { orderId, customerHouseId }: HouseIds): string {
  if (url.includes('orderId')) return url;
  return `${url}${url.includes('?') ? '&' : '?'}orderId=${orderId}&customerHouseId=${customerHouseId}`;
}

function LifePage({ navigation: { addListener } }: ScreenProps) {
  const { orderId, customerHouseId } = useHome('houseInfo').houseInfo;
  const [isHidden, setIsHidden] = useState(false);
  useEffect(() => {
    if (phoneOS() !== 'ios') return;
    const listeners = [
      addListener('willFocus', () => setIsHidden(false)),
      addListener('didBlur', () => setIsHidden(true)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [addListener]);
  const links: LifeLinks = {
    article: (articleId, articleType) =>
      Router.push(
        jsonRouteLink('life', 'EssayDetailPage', {
          articleId,
          transition: 'forVertical',
          fromMain: true,
          articleType,
          orderId,
          customerHouseId,
        }),
      ),
    category: ({ openUrl }) => openUrl && Router.push(splicingOpenUrl(openUrl, { orderId, customerHouseId })),
    posts: () => Router.push(routeLink('life', 'NewHomeSun')),
    // The page loads the post itself, so the link need not carry what the poster typed.
    post: ({ shareOrderId }) => Router.push(jsonRouteLink('life', 'NewHomeSunRowDetail', { shareOrderId })),
  };
  return <LifeFeed isTab links={links} isHidden={isHidden} />;
}

export default Page({ name: '首页-生活', id: 'home_life' })(LifePage);
