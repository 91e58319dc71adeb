import { feature } from '../feature';
import { boardHandlers } from './board';
import { caseTour } from './tourPage';

export default feature({ handlers: [boardHandlers], routes: { '/caseTour': caseTour } });
