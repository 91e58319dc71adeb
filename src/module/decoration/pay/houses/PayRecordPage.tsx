import type { ScreenProps } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import { HouseListPage } from '@/component/houseList/HouseListPage';
import { PageLoading } from '@/component/page';
import { EmptyContent } from '@/component/page/views/EmptyContent';
import { isSessionRefused } from '@/services/session/baseRequest';
import { Page } from '@/services/tracking';
import { FundRecordService, type OrderHouse } from './houseListServices';
import { useOrderHouses } from './useOrderHouses';

function PayRecordPage(props: ScreenProps) {
  const { navigation } = props;
  const { config, retry, isEmpty, hasFailed } = useOrderHouses(
    props,
    FundRecordService.queryFundRecordForPersonalCenter,
    '款项记录',
  );
  function open({ orderId }: OrderHouse): void {
    const { backPressed, ...own } = navigation.state.params ?? {};
    navigation.navigate('PayDetailPage', { ...own, orderId, orderNum: orderId, localFrom: 'PayRecordPage' });
  }
  const empty = <EmptyContent code={Code.ERROR_NO_PAY} text="您还没有款项记录" onRetry={retry} />;
  const placeholder = hasFailed ? (
    <PageLoading showLoading={!isSessionRefused()} refreshListener={retry} />
  ) : (
    isEmpty && empty
  );
  return <HouseListPage {...config} title="款项记录" canPull placeholder={placeholder} onOpen={open} />;
}

export default Page({ name: '款项记录' })(PayRecordPage);
