/*
 * Gathers the pictures of the rights pages, so that other modules refer to them by name and not by
 * path. Bundled pictures are exported as the assets themselves and can go straight into an `Image`
 * as its source. Remote ones are exported as functions that pass a file name to `staticPicture`,
 * so a caller has to invoke them and wrap the result in a `uri`.
 */
import { staticPicture } from '../info/staticPicture';

export { default as bojin_rights_icon } from './images/bojin_rights_icon.png';
export { default as diamond_grade_card } from './images/diamond_grade_card.png';
export { default as gold_grade_card } from './images/gold_grade_card.png';
export { default as huangjin_rights_icon } from './images/huangjin_rights_icon.png';
export { default as ic_home_order_grade_bronze } from './images/ic_home_order_grade_bronze.png';
export { default as ic_home_order_grade_diamonds } from './images/ic_home_order_grade_diamonds.png';
export { default as ic_home_order_grade_gold } from './images/ic_home_order_grade_gold.png';
export { default as ic_home_order_grade_normal } from './images/ic_home_order_grade_normal.png';
export { default as ic_home_order_grade_platinum } from './images/ic_home_order_grade_platinum.png';
export { default as ic_home_order_grade_silver } from './images/ic_home_order_grade_silver.png';
export { default as ic_home_order_grade_vip } from './images/ic_home_order_grade_vip.png';
export { default as no_grade_card } from './images/no_grade_card.png';
export { default as platinum_grade_card } from './images/platinum_grade_card.png';
export { default as zuanshi_rights_icon } from './images/zuanshi_rights_icon.png';

// Remote pictures are functions, because their host is known only once the bundle has started.
export const putong_rights_text = () => staticPicture('putong_rights_text.png');
/**
 * A table built while modules load should hold the function itself, as the grade table does, and
 * leave the call to rendering.
 */
export const huangjin_rights_text = () => staticPicture('huangjin_rights_text.png');
export const bojin_rights_text = () => staticPicture('bojin_rights_text.png');
export const zuanshi_rights_text = () => staticPicture('zuanshi_rights_text.png');
