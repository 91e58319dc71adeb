/*
 * Gathers the charity pictures in one object; the two selection marks are borrowed from the
 * activity folder.
 */
import selected from '../activity/images/activity_select.png';
import unSelected from '../activity/images/activity_unselect.png';
import clear from './images/clear.png';
import fail from './images/fail.png';
import search from './images/search.png';
import share from './images/share.png';
import success from './images/success.png';

export const CharityImages = {
  search,
  clear,
  share,
  success,
  fail,
  selected,
  unSelected,
};
