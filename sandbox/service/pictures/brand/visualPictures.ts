/*
 * Maps picture names to functions that draw on demand, so nothing is drawn while the module loads;
 * the package entries reuse whole rooms.
 */
import { room } from '../rooms';
import { line, picture, tag } from '../svg';

const packageRooms = {
  100: 'modern-kitchen',
  101: 'luxury-kitchen',
  200: 'cream-living',
  201: 'modern-bath',
  300: 'nordic-living',
  301: 'luxury-living',
  400: 'japanese-living',
  401: 'cream-bedroom',
};

/**
 * Turns about 50 50, the middle of the 100 by 100 loading picture.
 */
const turning = tag('animateTransform', {
  attributeName: 'transform',
  type: 'rotate',
  from: '0 50 50',
  to: '360 50 50',
  dur: '1.2s',
  repeatCount: 'indefinite',
});

/**
 * Key 100 becomes "package_100", which calls room('modern-kitchen').
 */
export const visualPictures: Record<string, () => string> = {
  ...Object.fromEntries(
    Object.entries(packageRooms).map(([id, name]) => [`package_${id}`, () => room(name)]),
  ),
  render_close: () => picture(24, 24, [], line('M4 4l16 16M20 4L4 20', '#ffffff', 2)),
  // The animation sits inside the group, so the arc spins and the house stands still.
  render_loading: () =>
    picture(
      100,
      100,
      [],
      line('M32 50l18-16 18 16M37 47v18h26V47M46 65V55h8v10', '#ffffff', 3, { 'stroke-linejoin': 'round' }),
      tag('g', {}, line('M50 10a40 40 0 1 1-40 40', '#ffa940', 4), turning),
    ),
};
