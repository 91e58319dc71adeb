export { emptyRoom as default_img } from 'dovra-design/core';
export { default as icon_right_arrow } from '@/component/res/images/icon_right.png';
export {
  default as icon_apartment_select,
  default as style_select,
} from './images/icon_apartment_select.png';
export { default as icon_building } from './images/icon_building.png';
export { default as icon_floor } from './images/icon_floor.png';
export { default as icon_house } from './images/icon_house.png';
export { default as icon_left_arrow } from './images/icon_left_arrow.png';
export { default as icon_right_submit } from './images/icon_right_submit.png';
export { default as icon_style } from './images/icon_style.png';
export { default as icon_time } from './images/icon_time.png';
export { default as icon_user } from './images/icon_user.png';
export { default as invalid_name } from './images/invalid_name.png';
export { default as none_apartment } from './images/none_apartment.png';
export { default as other_apartment } from './images/other_apartment.png';
export { default as style_bg } from './images/style_bg.png';
export { default as style_no_select } from './images/style_no_select.png';
export { default as success_bg } from './images/success_bg.png';
