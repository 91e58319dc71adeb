import { Router } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';
import { HouseListPage } from '@/component/houseList/HouseListPage';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { ask } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { Page } from '@/services/tracking';
import { PersonalCenterApi, type RepairHouse } from '../mine/PersonalCenterApi';
import { useHouses } from './useHouses';

export interface MyRepairParams {
  /** The houses as JSON text; the page then asks for none. */
  maintainList?: string;
}

function MyRepairPage(props: ScreenProps<MyRepairParams>) {
  const given = readJson<RepairHouse[]>(paramsOf(props).maintainList);
  const list = useHouses(async () =>
    Array.isArray(given)
      ? given
      : (await ask(PersonalCenterApi.getMaintainUserInfo, null, { mayBeEmpty: true }))?.maintainList,
  );
  return (
    <HouseListPage
      title="极速保修"
      // No house shows as a count of 0.
      list={list.status === 'no_data' ? { ...list, status: 'success', data: [] } : list}
      words={['套报修房产，请选择要报修的房产']}
      isRepair
      canPull
      onBack={useBack(props, { to: 'pop' })}
      onOpen={({ maintainAddress: repairAddress, orderId }) =>
        Router.push(
          routeLink('decoration', 'RepairPage', { localFrom: 'MyRepairPage', repairAddress, orderId }),
        )
      }
    />
  );
}

export default Page({ name: '我的极速报修列表页面' })(MyRepairPage);
