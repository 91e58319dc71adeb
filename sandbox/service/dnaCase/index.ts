/*
 * Joins the scheme, ordering and personal-need handlers with their sample links into one exported
 * feature.
 */
import { feature } from '../feature';
import { links } from './links';
import { orderingHandlers } from './ordering';
import { personalNeedHandlers } from './personalNeeds';
import { schemeHandlers } from './schemes';

export default feature({ handlers: [schemeHandlers, orderingHandlers, personalNeedHandlers], links });
