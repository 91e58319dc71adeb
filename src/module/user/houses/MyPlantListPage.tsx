import type { ScreenProps } from 'pre_box';
import { HouseListPage } from '@/component/houseList/HouseListPage';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { ask } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { type HouseRow, PersonalCenterApi } from '../mine/PersonalCenterApi';
import { startPage } from '../mine/startPage';
import { backToMine, NoWorkSite } from './NoWorkSite';
import { useHouses } from './useHouses';

export default function MyPlantListPage(props: ScreenProps<{ localFrom?: string }>) {
  const list = useHouses<HouseRow>(() =>
    ask(PersonalCenterApi.queryMyWorkSiteForPersonalCenter, null, { mayBeEmpty: true }),
  );
  const back = useBack(props, paramsOf(props).localFrom === 'UserHomePage' ? backToMine : {});

  function open({ orderId, startWork, orderSaleType }: HouseRow) {
    const params = { localFrom: 'MyPlantListPage', orderId };
    if (!startWork || orderSaleType === null) props.navigation.navigate('MyPlantPage', params);
    else if (orderSaleType === 1) startPage(routeLink('decoration', 'SoftProgressPage', params), false);
    else if (orderSaleType === 0) startPage(routeLink('decoration', 'HardProgressPage', params), false);
  }

  return (
    <HouseListPage
      title="我的工地"
      list={list}
      words={['套房产，请选择要查看哪套房产的', '装修进度']}
      canPull
      placeholder={list.status === 'no_data' && <NoWorkSite />}
      onBack={back}
      onOpen={open}
    />
  );
}
