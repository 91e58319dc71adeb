import { feature } from '../feature';
import { links } from './links';

export default feature({ links });
