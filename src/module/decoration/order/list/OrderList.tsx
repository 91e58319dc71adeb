import { hidden } from '@kelvra/platform';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { useLoad } from '@/component/load';
import { failureStatus } from '@/component/load/loadState';
import { refreshPages } from '@/component/page/PageScope';
import { DebouncedTouchable } from '@/component/press';
import { Title } from '@/component/title/Title';
import { useBackAction } from '@/component/useBackAction';
import { useEvent } from '@/services/bus/useEvent';
import { useMessage } from '@/services/bus/useMessage';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/goodsOrder/looks';
import { MemberOrderTab } from '../member/MemberOrderTab';
import youZanOrderBg from './images/you_zan_order_bg.png';
import { fetchData } from './OrderListService';
import { OrderTab } from './OrderTab';
import { OrderTabBar } from './OrderTabBar';
import { useOrderActions } from './useOrderActions';
import { YouZanOrderTab } from './YouZanOrderTab';

export interface OrderListParams {
  /** "UserHomePage" when the home bundle's mine page opened the list. */
  localFrom?: string;
  /** From the host on iOS, for leaving. */
  backProp?: unknown;
  artPay?: unknown;
  isFromProduct?: unknown;
}

const allTabs = [
  { label: 'Tavora', type: 'master' },
  { label: '艺术品', type: 'art' },
  { label: '有赞商城', type: 'youZan' },
  { label: '商品', type: 'product' },
  { label: '会员', type: 'memberShip' },
] as const;

type TabType = (typeof allTabs)[number]['type'];

const lists = { master: 'masterOrderList', art: 'artOrderList', product: 'skuOrderList' } as const;

function OrderList({ navigation, screenProps }: ScreenProps<OrderListParams>) {
  const [hasGoodsTab, setHasGoodsTab] = useState(false);
  const orders = useLoad(fetchData, [], {
    failure: (error) => ({ ...failureStatus(error), status: 'business_error' }),
    onSuccess: ({ skuOrderList }) => skuOrderList?.length && setHasGoodsTab(true),
  });
  const refreshAll = () => void refreshPages();
  useEvent('refreshOrderList', refreshAll);
  // A whole-home order changes its stage on the pages above the list.
  useEvent('refreshHomeRn', refreshAll);
  useMessage('payResult', refreshAll);
  const { actions, dialogs } = useOrderActions(navigation);

  // A tab mounts when it is first shown and then stays. The last of these is on show.
  const [visited, setVisited] = useState<TabType[]>(['master']);
  const current = visited.at(-1);
  const show = (type: TabType) => setVisited([...visited.filter((other) => other !== type), type]);
  const tabs = allTabs.filter(({ type }) => hasGoodsTab || type !== 'product');

  const shop = useRef<YouZanOrderTab>(null);
  const [isShopAway, setIsShopAway] = useState(false);

  function back() {
    const { params } = navigation.state;
    const tabBar = params?.localFrom === 'UserHomePage' ? 'ios' : undefined;
    leavePage(navigation, { tabBar }, { ...screenProps, ...params });
  }
  useBackAction(navigation, back);

  function renderTab(type: TabType) {
    if (type === 'youZan') return <YouZanOrderTab ref={shop} updateBackStatus={setIsShopAway} />;
    if (type === 'memberShip') return <MemberOrderTab navigation={navigation} />;
    return <OrderTab orders={orders} list={lists[type]} actions={actions} />;
  }

  return (
    <View style={looks.page}>
      <Title title="我的订单" onLeftClick={back} noLine />
      <OrderTabBar
        tabs={tabs.map(({ label }) => label)}
        activeTab={tabs.findIndex(({ type }) => type === current)}
        goToPage={(index) => show(tabs[index]!.type)}
      />
      <View style={looks.fill}>
        {tabs.map(({ type }) => (
          <View
            key={type}
            aria-hidden={type !== current}
            style={[StyleSheet.absoluteFill, type !== current && hidden]}
          >
            {visited.includes(type) && renderTab(type)}
          </View>
        ))}
      </View>
      {current === 'youZan' && isShopAway && (
        <DebouncedTouchable onPress={() => shop.current?.resetWebView()} style={styles.shopBack}>
          <ImageBackground source={youZanOrderBg} resizeMode="stretch" style={styles.shopBackPicture}>
            <Text style={styles.shopBackText}>有赞微商城</Text>
          </ImageBackground>
        </DebouncedTouchable>
      )}
      {dialogs}
    </View>
  );
}

const styles = StyleSheet.create({
  shopBack: { position: 'absolute', right: 0, bottom: PreDimens.p240 },
  shopBackPicture: { width: PreDimens.p240, height: PreDimens.p72, justifyContent: 'center' },
  shopBackText: { marginLeft: PreDimens.p64, fontSize: PreDimens.p28, color: PreColors.white },
});

export default Page({ name: '我的订单' })(OrderList);
