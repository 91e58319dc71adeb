import '../models';
import type { Navigation } from 'pre_box';
import { useStore, useVisitStore } from '../../store';
import { DemandBottomBar } from '../components/DemandBottomBar';
import { DemandStepHeader } from '../components/DemandStepHeader';
import { useIsStaff } from '../components/useIsStaff';
import { HouseTypeDrawingModal } from '../floorPlan/HouseTypeDrawingModal';
import { RoomUsePlanner } from '../floorPlan/RoomUsePlanner';

interface TheFirstStepProps {
  navigation: Pick<Navigation, 'navigate'>;
  backPress(): void;
}

/** Shown once the house has loaded. */
export function TheFirstStepComponent({ navigation, backPress }: TheFirstStepProps) {
  const { dispatch } = useVisitStore();
  const house = useStore(({ theFirstStepModel }) => theFirstStepModel);
  const isStaff = useIsStaff();
  const next = () => navigation.navigate('TheSecondStepComponent');
  return (
    <>
      <RoomUsePlanner
        header={<DemandStepHeader stepIndex={0} />}
        house={house}
        model={dispatch.theFirstStepModel}
        pageTitle="常规流程提交第一步"
        hasContact={!isStaff}
      />
      <DemandBottomBar onPress={next} leftOnPress={backPress} />
      <HouseTypeDrawingModal hasContact={!isStaff} backPress={backPress} />
    </>
  );
}
