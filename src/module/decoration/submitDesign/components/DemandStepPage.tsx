import type { LeavingNavigation } from '@/component/leavePage';
import { useBack } from '@/component/useBack';
import '../models';
import { NavigationBar } from 'dovra-design';
import type { Navigation } from 'pre_box';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { DemandBottomBar } from './DemandBottomBar';
import { looks } from './demandLooks';

interface DemandStepPageProps {
  navigation: LeavingNavigation & Pick<Navigation, 'setParams'>;
  bar: Omit<ComponentProps<typeof DemandBottomBar>, 'leftOnPress'>;
  /** Dialogs, sheets and layers, which cover the bar too. */
  layers?: ReactNode;
  children: ReactNode;
}

/** The frame of every step that has a route of its own. */
export function DemandStepPage({ navigation, bar, layers, children }: DemandStepPageProps) {
  const onBackPress = useBack({ navigation }, { to: 'pop' });
  return (
    <View style={looks.page}>
      <NavigationBar title="设计我家" onLeftClick={onBackPress} />
      <View style={looks.fill}>{children}</View>
      <DemandBottomBar {...bar} leftOnPress={onBackPress} />
      {layers}
    </View>
  );
}
