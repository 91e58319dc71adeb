import '../models';
import type { ScreenProps } from 'pre_box';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { usePageScope } from '@/component/page';
import { useStore, useVisitStore } from '../../store';
import { ConfirmDemandDialog } from '../components/ConfirmDemandDialog';
import { DemandStepHeader } from '../components/DemandStepHeader';
import { DemandStepPage } from '../components/DemandStepPage';
import { commitDesignDemandV3, commitDesignDemandV3ForTaocan } from '../submitDemand';
import { MoreNeedsForm } from './MoreNeedsForm';

export interface TheFourStepParams {
  /** The demand is for a store's package. */
  isTaocan?: boolean;
}

/** The last step in the staff apps. */
export default function TheFourStepComponent({ navigation }: ScreenProps<TheFourStepParams>) {
  const { theFourStepModel: model, submitDesignDemandModel: root } = useVisitStore().dispatch;
  const { description, documents } = useStore(({ theFourStepModel }) => theFourStepModel);
  const scope = usePageScope();
  const [isConfirming, setIsConfirming] = useState(false);
  const [isSent, setIsSent] = useState(false);
  // Before the first paint, which would show another customer's entries.
  useLayoutEffect(() => void model.queryFourStepData(), [model]);
  useEffect(() => void root.loadAppKind(), [root]);

  const commit = navigation.state.params?.isTaocan ? commitDesignDemandV3ForTaocan : commitDesignDemandV3;

  return (
    <DemandStepPage
      navigation={navigation}
      isSent={isSent}
      bar={{ stepIndex: 3, onPress: () => setIsConfirming(true) }}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <DemandStepHeader stepIndex={3} />
        <MoreNeedsForm
          navigation={navigation}
          description={description}
          documents={documents}
          onChange={model.setState}
        />
      </ScrollView>
      <ConfirmDemandDialog
        kind="rooms"
        visible={isConfirming}
        onClose={() => setIsConfirming(false)}
        onConfirm={() => commit({ navigation, scope, onSent: () => setIsSent(true) })}
      />
    </DemandStepPage>
  );
}
