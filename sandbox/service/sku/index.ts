import { feature } from '../feature';
import { detailHandlers } from './details';
import { links } from './links';
import { listHandlers } from './lists';
import { searchHandlers } from './search';

export default feature({ handlers: [listHandlers, searchHandlers, detailHandlers], links });
