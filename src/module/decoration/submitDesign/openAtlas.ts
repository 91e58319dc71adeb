import './models';
import type { Navigation } from 'pre_box';
import type { AtlasSetUp } from '../designCase/atlas/dnaDetailModel';
import { store } from '../store';

type AtlasTarget = Partial<AtlasSetUp>;
type Opener = Pick<Navigation, 'navigate'>;

export function openCaseAtlas(navigation: Opener, target: AtlasTarget): void {
  store.dispatch.theThirdEasyStepModel.videoDidEndPlay();
  store.dispatch.dnaDetailModel.setState(target);
  navigation.navigate('DnaDetailImagePage', { openFrom: target.isCollection ? 'DNA收藏' : 'DNA列表' });
}

export function openRoomAtlas(navigation: Opener, target: AtlasTarget): void {
  store.dispatch.dnaDetailModel.setState(target);
  navigation.navigate('DNASingleSpaceDetailPage', { openFrom: 'DNA列表' });
}
