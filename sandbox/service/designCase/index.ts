/*
 * Bundles the case library's handlers, its sample links and the web page of the 3D tour into one
 * feature.
 */
import { feature } from '../feature';
import { boardHandlers } from './board';
import { detailHandlers } from './detail';
import { links } from './links';
import { caseTour } from './tourPage';

export default feature({
  handlers: [boardHandlers, detailHandlers],
  links,
  routes: { '/caseTour': caseTour },
});
