import '../models';
import type { ActionSheet } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useLayoutEffect, useRef } from 'react';
import { store } from '../../store';
import { DemandStepHeader } from '../components/DemandStepHeader';
import { StepPageView } from '../demandTracking';
import { CaseListPage } from './CaseListPage';
import { DnaCollectionSheet } from './DnaCollectionSheet';

function TheThirdStepComponent({ navigation }: ScreenProps) {
  const model = store.dispatch.theThirdEasyStepModel;
  const collection = useRef<ActionSheet>(null);
  useLayoutEffect(() => {
    store.dispatch.submitDesignDemandModel.setState({ selectEasyDesign: true });
    model.theThirdEasyBackData();
  }, [model]);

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
