import { PreDimens, PreImage, PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { type Id, listOf } from '@/services';
import { Page } from '@/services/tracking';
import type { Activity } from '../order/promotion/Promotion';
import { ActivityAction } from './ActivityAction';
import { ModuleImages } from './ModuleImages';

export interface MarketingActivityDetailParams {
  /** The list passes the whole activity and its own name, other openers the id. */
  item?: Activity;
  isFromListPage?: string;
  activityId?: Id;
  from?: string;
  orderId?: Id;
  isIn?: boolean;
  isAvailable?: boolean;
  backPressed?: () => void;
}

function MarketingActivityDetailPage({ navigation }: ScreenProps<MarketingActivityDetailParams>) {
  const { isFromListPage, from, item, activityId, isAvailable, isIn } = navigation.state.params ?? {};
  const id = isFromListPage ? item?.activityId : activityId;
  const activity = useLoad(() =>
    ActivityAction.queryEffectiveActivityById(id, isAvailable ?? false, isIn ?? false),
  );
  const back = useBack({ navigation }, { to: isFromListPage || from ? 'back' : 'host' });

  return (
    <View style={PreStyles.container}>
      <Title title="活动详情" onLeftClick={back} />
      <LoadView {...activity}>
        {({ banners }) => (
          <ScrollView>
            {listOf(banners).map(({ imgUrl, ratioWH }, index) => (
              <PreImage
                // biome-ignore lint/suspicious/noArrayIndexKey: banners never change, and one may come twice
                key={index}
                uri={imgUrl}
                defaultImage={ModuleImages.default_img}
                style={{ height: PreDimens.fill_width / (ratioWH || 1) }}
              />
            ))}
          </ScrollView>
        )}
      </LoadView>
    </View>
  );
}

export default Page({ name: '营销活动详情' })(MarketingActivityDetailPage);
