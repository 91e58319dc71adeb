import { Press } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, Text } from 'react-native';
import { BackController } from '@/component/BackController';
import type { HomeHouseInfo } from '@/component/common/house/HomeHouseInfo';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { leavePage } from '@/component/leavePage';
import { useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { ResImages } from '@/component/res';
import { ask, FunNativeUtils, orNone } from '@/services';
import { uploadProfiles } from '@/services/upload';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { type PostLocation, ShareOrderService } from '../post/ShareOrderService';
import { PublishForm } from './PublishForm';

async function queryUserHouseInfo(): Promise<Partial<PostLocation>> {
  const stored = await CacheStorage.get<HomeHouseInfo>('homeHouseInfo');
  const house = await ask(
    ShareOrderService.queryUserHouseInfo,
    { orderId: stored?.orderId },
    { mayBeEmpty: true },
  );
  return house ?? { cityName: ' ', buildingAddress: ' ' };
}

async function findPosts(textContent: string) {
  const posts = await orNone(ask(ShareOrderService.getShareHomeList, { page: 1, limit: 10 }), []);
  return posts.filter((post) => post.canDeleteFlag && post.textContent === textContent);
}

export default function PublishHome(props: ScreenProps<{ from?: string; urlType?: string }>) {
  const { from, urlType } = paramsOf(props);
  const { data } = useLoad(queryUserHouseInfo);
  const house = { cityName: data?.cityName ?? '', buildingAddress: data?.buildingAddress ?? '' };
  const [isSelected, setIsSelected] = useState(true);
  const finish = () =>
    from === 'native' ? BackController.backNative() : leavePage(props.navigation, { to: 'pop' });
  return (
    <PublishForm
      navigation={props.navigation}
      title="发表晒家"
      placeholder="说说你的新家之旅..."
      maxLength={120}
      maxPictures={9}
      profile={uploadProfiles.appImage}
      details={isSelected ? house : { cityName: '', buildingAddress: '' }}
      onStart={() => urlType === 'CommentSuccessPage' && FunNativeUtils.switchHomeTab(1)}
      findPosts={findPosts}
      onCancel={finish}
      onPublished={finish}
    >
      {house.cityName.trim() && house.buildingAddress.trim() ? (
        <Press
          role="checkbox"
          aria-checked={isSelected}
          onPress={() => setIsSelected(!isSelected)}
          style={[lifeStyles.line, { padding: 15 }]}
        >
          <Image source={isSelected ? ResImages.v2Chose : ResImages.v2Circle} style={lifeStyles.icon} />
          <Text style={lifeStyles.action}>
            {house.cityName}·{house.buildingAddress}
          </Text>
        </Press>
      ) : null}
    </PublishForm>
  );
}
