import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import type { Activity } from '../order/promotion/Promotion';
import { ActivityAction } from './ActivityAction';
import { MarketingActivityList } from './MarketingActivityList';

export interface MarketingActivityParams {
  /** Not empty when a page of this bundle opened the list. */
  from?: string;
  /** Without one the list shows the activities at the user's location. */
  action?: 'inActivity' | 'availableActivity';
  orderId?: Id;
  backPressed?: () => void;
}

function MarketingActivityPage({ navigation }: ScreenProps<MarketingActivityParams>) {
  const { action, orderId = '', from } = navigation.state.params ?? {};
  const activities = useLoad(() =>
    action
      ? ActivityAction.queryEffectiveActivitiesByOrderId(orderId)
      : ActivityAction.queryEffectiveActivityByAccessTokenAndLocation(),
  );
  const back = useBack({ navigation }, { to: from ? 'back' : 'host' });

  const open = (item: Activity) =>
    navigation.navigate('MarketingActivityDetailPage', {
      item,
      from,
      isFromListPage: 'MarketingActivityPage',
      orderId,
      isIn: item.isIn,
      isAvailable: item.isAvailable,
    });

  return (
    <View style={PreStyles.container}>
      <Title title="活动列表" onLeftClick={back} />
      <LoadView {...activities}>
        {(list) => (
          <ScrollView contentContainerStyle={styles.content}>
            <MarketingActivityList
              list={action === 'inActivity' ? list.filter(({ isIn }) => isIn) : list}
              action={action}
              itemClick={open}
            />
          </ScrollView>
        )}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: PreDimens.p40 } });

export default Page({ name: '营销活动' })(MarketingActivityPage);
