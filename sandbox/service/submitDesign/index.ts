/*
 * Joins the wizard and demand handlers, the floor plan pages, sample links and staff actions into
 * one feature.
 */
import { feature } from '../feature';
import { demandHandlers } from './demandHandlers';
import { links } from './links';
import { planPages } from './planPage';
import { staffActions } from './staffActions';
import { wizardHandlers } from './wizardHandlers';

export default feature({
  handlers: [wizardHandlers, demandHandlers],
  routes: { '/floorPlan': planPages },
  links,
  staffActions,
});
