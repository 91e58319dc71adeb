import { PreDimens } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { BarMetrics } from '@/component/title';
import { listOf } from '@/services';
import { looks } from '@/shared/mall/looks';
import { track } from '../common/navigation';
import { useShare } from '../common/useShare';
import { DetailImagePager } from './DetailImagePager';
import { DetailTopBar } from './DetailTopBar';

interface DetailFrameProps {
  name?: string;
  pictures?: string[];
  sharedPage: string;
  /** The payload of the share events. */
  tracked: object;
  backPressed(): void;
  bottomBar: ReactNode;
  children: ReactNode;
}

/** The bar is fully white from here on, so scrolling further renders nothing. */
const fadeHeight = Math.max(BarMetrics.statusBarHeight, 2);

/** What the pages of an artwork and of a product have in common. */
export function DetailFrame({
  name,
  pictures,
  sharedPage,
  tracked,
  backPressed,
  bottomBar,
  children,
}: DetailFrameProps) {
  const [offsetY, setOffsetY] = useState(0);
  const imgList = listOf(pictures);
  const share = useShare({
    page: sharedPage,
    title: name,
    desc: '我在Kelvra生活发现了一个不错的商品，赶快来看看吧',
    url: imgList[0],
    onChoose: (id) => track('action_mall_share_id', '选择分享渠道', { ...tracked, id }),
  });
  function clickShare() {
    track('action_mall_share_click', '点击分享', tracked);
    share.open();
  }
  return (
    <View style={looks.fill}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setOffsetY(Math.max(0, Math.min(fadeHeight, nativeEvent.contentOffset.y)))
        }
        contentContainerStyle={{ paddingBottom: PreDimens.p20 }}
      >
        <DetailImagePager imgList={imgList} />
        {children}
      </ScrollView>
      {bottomBar}
      <DetailTopBar
        offsetY={offsetY}
        opacity={offsetY / fadeHeight}
        backPressed={backPressed}
        clickShare={clickShare}
      />
      {share.sheet}
    </View>
  );
}
