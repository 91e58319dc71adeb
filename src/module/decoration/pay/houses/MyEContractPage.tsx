import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Code } from '@/component/common/constants/Code';
import { HouseListPage } from '@/component/houseList/HouseListPage';
import { PageLoading } from '@/component/page';
import { EmptyContent } from '@/component/page/views/EmptyContent';
import { Page } from '@/services/tracking';
import { type OrderHouse, UserContractService } from './houseListServices';
import { useOrderHouses } from './useOrderHouses';

function MyEContractPage(props: ScreenProps) {
  const [failures, setFailures] = useState(0);
  const { config, retry, hasFailed } = useOrderHouses(
    props,
    UserContractService.queryUserContractForPersonalCenter,
    '合同',
    () => setFailures((count) => count + 1),
  );
  const open = ({ orderId }: OrderHouse): void =>
    props.navigation.navigate('EContractPage', { orderId, showMenu: true });
  const failure =
    failures > 1 ? (
      <EmptyContent code={Code.ERROR_NO_CONTRACT} text="暂未发现与您有关的合同" onRetry={retry} />
    ) : (
      <PageLoading showLoading={false} refreshListener={retry} />
    );
  return (
    <HouseListPage {...config} title="我的合同" canPull placeholder={hasFailed && failure} onOpen={open} />
  );
}

export default Page({ name: '我的电子合同' })(MyEContractPage);
