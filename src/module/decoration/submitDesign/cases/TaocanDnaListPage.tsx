import { paramsOf } from '@/component/page/paramsOf';
import '../models';
import { NavigatorStack, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { useLoad, useRefreshed } from '@/component/load';
import { usePageScope } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import { ask, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { useVisitStore } from '../../store';
import { DemandHouseApi } from '../api/DemandApi';
import { houseQuery } from '../models/loadHouse';
import { CaseListPage } from './CaseListPage';
import { StoreHeader } from './StoreHeader';

export interface TaocanDnaListParams {
  storeId?: Id;
  tenantId?: Id;
  orderId?: Id;
  customerHouseId?: Id;
}

const isAboveProcessPage = () =>
  NavigatorStack.currentRoutes()?.some(({ routeName }) => routeName === 'SubmitDesignDemandProcess');

/** The cases that a store offers as packages. It can be the wizard's first page, so it loads all that it needs. */
function TaocanDnaListPage(props: ScreenProps<TaocanDnaListParams>) {
  const {
    submitDesignDemandModel: root,
    theFirstStepModel,
    secondStepModel,
    theThirdEasyStepModel,
  } = useVisitStore().dispatch;
  const params = paramsOf(props);
  const scope = usePageScope();
  const store = useLoad(() => ask(DemandHouseApi.queryStoreDetail, { storeId: params.storeId }));
  // The demand names the layout of the house.
  useRefreshed(async () => theFirstStepModel.queryBuildingHouseInfoByOrderNum(await houseQuery(params)));

  // Otherwise the process page ends the visit.
  useEffect(() => (isAboveProcessPage() ? undefined : () => void root.clearAllData()), [root]);

  const [options] = useState(() => pagePart(secondStepModel.loadMissingOptions));
  useEffect(() => scope.keepWhole(options), [scope, options]);

  async function loadData() {
    const { storeId, tenantId, orderId } = params;
    if (Number(tenantId) > 0) root.setTenantId(tenantId);
    root.setState({ storeId, orderId, selectEasyDesign: true });
    root.probeWifi();

    await Promise.all([root.loadAppKind(), options.load()]);
    if (!scope.isOpen) return;
    theThirdEasyStepModel.theThirdEasyBackData();
    await theThirdEasyStepModel.getProductBoard();
  }

  return (
    <CaseListPage
      isTaocan
      navigation={props.navigation}
      header={<StoreHeader storeInfo={store.data ?? {}} />}
      loadData={loadData}
    />
  );
}

export default Page({ name: '设计我家' })(TaocanDnaListPage);
