import type { ScreenProps } from 'pre_box';
import { HouseListPage } from '@/component/houseList/HouseListPage';
import { PageLoading } from '@/component/page';
import { Page } from '@/services/tracking';
import { type OrderHouse, UserContractService } from './houseListServices';
import { useOrderHouses } from './useOrderHouses';

function MyEContractPage(props: ScreenProps) {
  const { config, retry, hasFailed } = useOrderHouses(
    props,
    UserContractService.queryUserContractForPersonalCenter,
    '合同',
  );
  const open = ({ orderId }: OrderHouse): void =>
    props.navigation.navigate('EContractPage', { orderId, showMenu: true });
  const failure = <PageLoading showLoading={false} refreshListener={retry} />;
  return (
    <HouseListPage {...config} title="我的合同" canPull placeholder={hasFailed && failure} onOpen={open} />
  );
}

export default Page({ name: '我的电子合同' })(MyEContractPage);
