import type { ScreenProps } from 'pre_box';
import type { VisualSelectParams } from './stage/Stage';
import { trackedStage, VisualStage } from './stage/VisualStage';

/** Changes a solution room by room while looking at each room's rendered picture. */
const VisualSelectPage = (props: ScreenProps<VisualSelectParams>) => (
  <VisualStage {...props} isExperiencePage={false} />
);

export default trackedStage(VisualSelectPage);
