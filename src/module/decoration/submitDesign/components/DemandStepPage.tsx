import type { LeavingNavigation } from '@/component/leavePage';
import { useBack } from '@/component/useBack';
import { useBackSwiped } from '@/component/useBackSwiped';
import '../models';
import { NavigationBar } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { usePageScope } from '@/component/page';
import { useVisitStore } from '../../store';
import { isGiven } from '../models/loadHouse';
import { DemandBottomBar } from './DemandBottomBar';
import { looks } from './demandLooks';

interface DemandStepPageProps {
  navigation: LeavingNavigation & Pick<Navigation, 'setParams'>;
  bar: Omit<ComponentProps<typeof DemandBottomBar>, 'leftOnPress'>;
  /** The demand has been sent, so no way back leads into the wizard again. */
  isSent?: boolean;
  /** Dialogs, sheets and layers, which cover the bar too. */
  layers?: ReactNode;
  children: ReactNode;
}

/** The service refuses a demand whose rooms are no longer those of the house. Then the step shows the new ones. */
function useNewestRooms(): void {
  const { dispatch, getState } = useVisitStore();
  const scope = usePageScope();
  useEffect(
    () =>
      scope.keepFresh(async () => {
        const { orderId } = getState().submitDesignDemandModel;
        if (isGiven(orderId)) await dispatch.theFirstStepModel.renewHouse({ orderId });
      }),
    [dispatch, getState, scope],
  );
}

/** The frame of every step that has a route of its own. */
export function DemandStepPage({ navigation, bar, isSent, layers, children }: DemandStepPageProps) {
  const onBackPress = useBack({ navigation }, { to: isSent ? 'host' : 'pop' });
  useNewestRooms();
  useBackSwiped(isSent ? onBackPress : undefined);
  return (
    <View style={looks.page}>
      <NavigationBar title="设计我家" onLeftClick={onBackPress} />
      <View style={looks.fill}>{children}</View>
      <DemandBottomBar {...bar} leftOnPress={onBackPress} />
      {layers}
    </View>
  );
}
