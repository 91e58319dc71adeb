import type { ScreenProps } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import { HouseListPage } from '@/component/houseList/HouseListPage';
import { PageLoading } from '@/component/page';
import { EmptyContent } from '@/component/page/views/EmptyContent';
import { isSessionRefused } from '@/services/session/baseRequest';
import { Page } from '@/services/tracking';
import { type OrderHouse, UserRightsService } from './houseListServices';
import { useOrderHouses } from './useOrderHouses';

function MyRightsListPage(props: ScreenProps) {
  const { config, retry, isEmpty, hasFailed } = useOrderHouses(
    props,
    UserRightsService.queryUserRightsForPersonalCenter,
    '权益',
  );
  const open = ({ orderId, rightsVersion }: OrderHouse & { rightsVersion?: number }): void =>
    props.navigation.navigate(rightsVersion === 4 ? 'MyOrderRightsPage' : 'MineRightsPage', { orderId });
  const empty = <EmptyContent code={Code.ERROR_NO_CONTRACT} text="您还没有获得过相关权益" onRetry={retry} />;
  const placeholder = hasFailed ? (
    <PageLoading showLoading={!isSessionRefused()} refreshListener={retry} />
  ) : (
    isEmpty && empty
  );
  return <HouseListPage {...config} title="我的权益" placeholder={placeholder} onOpen={open} />;
}

export default Page({ name: '我的权益' })(MyRightsListPage);
