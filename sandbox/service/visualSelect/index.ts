/*
 * Joins the renderer's handlers and staff actions with the sample links.
 */
import { feature } from '../feature';
import { links } from './links';
import { handlers, staffActions } from './renderer';

export default feature({ handlers, links, staffActions });
