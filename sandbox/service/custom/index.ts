/*
 * Joins the handlers for cabinets, curtains, floors, furniture and switches with their sample
 * links into one feature.
 */
import { feature } from '../feature';
import { cabinetHandlers } from './cabinets';
import { curtainHandlers } from './curtains';
import { floorHandlers } from './floors';
import { furnitureHandlers } from './furniture';
import { links } from './links';
import { switchHandlers } from './switches';

export default feature({
  handlers: [cabinetHandlers, curtainHandlers, floorHandlers, furnitureHandlers, switchHandlers],
  links,
});
