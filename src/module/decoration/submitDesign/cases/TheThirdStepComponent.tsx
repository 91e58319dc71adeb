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
    // Opened by a link, or after the style step failed to load them, the filter and the sort bar lack their options.
    const { dnaStyleList, sortRuleList } = store.getState().secondStepModel;
    if (!dnaStyleList.length) store.dispatch.secondStepModel.queryStyleColorLabel();
    if (!sortRuleList.length) store.dispatch.secondStepModel.getDnaListSortRule();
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
