import '../models';
import type { ActionSheet } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useLayoutEffect, useRef } from 'react';
import { useRefreshed } from '@/component/load';
import { useVisitStore } from '../../store';
import { DemandStepHeader } from '../components/DemandStepHeader';
import { StepPageView } from '../demandTracking';
import { CaseListPage } from './CaseListPage';
import { DnaCollectionSheet } from './DnaCollectionSheet';

function TheThirdStepComponent({ navigation }: ScreenProps) {
  const { dispatch } = useVisitStore();
  const { theThirdEasyStepModel: model } = dispatch;
  const collection = useRef<ActionSheet>(null);
  useLayoutEffect(() => {
    dispatch.submitDesignDemandModel.setState({ selectEasyDesign: true });
    model.theThirdEasyBackData();
  }, [dispatch, model]);
  // Opened by a link, or after the style step failed to load them, the filter and the sort bar lack their options.
  useRefreshed(dispatch.secondStepModel.loadMissingOptions, [], { renews: false });

  return (
    <CaseListPage
      navigation={navigation}
      header={<DemandStepHeader stepIndex={2} collectionClick={() => collection.current?.open()} />}
      loadData={() => model.getProductBoard()}
    >
      <DnaCollectionSheet modalRef={collection} />
    </CaseListPage>
  );
}

export default StepPageView('第三步')(TheThirdStepComponent);
