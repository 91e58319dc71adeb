import type { ScreenProps } from 'pre_box';
import { HouseListPage } from '@/component/houseList/HouseListPage';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { ask } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { jsonRouteLink } from '@/services/link/routeLink';
import { PersonalCenterApi } from '../mine/PersonalCenterApi';
import { startPage } from '../mine/startPage';
import { NO_SOLUTION, useHouses } from './useHouses';

export default function MyDesignListPage(props: ScreenProps<{ localFrom?: string }>) {
  const list = useHouses(() =>
    ask(PersonalCenterApi.queryUserProgramListForPersonalCenter, null, { mayBeEmpty: true }),
  );
  const back = useBack(
    props,
    paramsOf(props).localFrom === 'UserHomePage' ? { to: 'host', tabBar: 'ios' } : {},
  );
  useMessage('MyDesignListPage', list.refresh);
  useMessage('closeMyDesignListPage', () => props.navigation.popToTop());
  return (
    <HouseListPage
      title="我的方案"
      list={list}
      words={['套房产，请选择要查看', '方案', '的房产']}
      canPull
      emptyText={NO_SOLUTION}
      onBack={back}
      // As one JSON value, since the house's texts may hold the "&" and "?" that part a query.
      onOpen={({ houseInfo = {}, orderId }) =>
        startPage(
          jsonRouteLink('decoration', 'MyPlanRecordPage', {
            localFrom: 'MyDesignListPage',
            houseInfo: JSON.stringify(houseInfo ?? {}),
            orderId,
          }),
          false,
        )
      }
    />
  );
}
