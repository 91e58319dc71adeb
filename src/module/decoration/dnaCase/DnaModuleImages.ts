export { emptyRoom as default_img, emptyRoom as empty_space_image } from 'dovra-design/core';
export { default as arrow_down_result, default as under } from './images/arrow_down.png';
export { default as arrow_right, default as right } from './images/arrow_right.png';
export { default as arrow_up, default as up } from './images/arrow_up.png';
export { default as back, default as white_left_arrow } from './images/back.png';
export { default as bg_card_bottom } from './images/bg_card_bottom.png';
export { default as bg_card_middle } from './images/bg_card_middle.png';
export { default as bg_card_top } from './images/bg_card_top.png';
export { default as case_type } from './images/case_type.png';
export {
  default as check_selected,
  default as icon_select,
  default as space_selected,
} from './images/check_selected.png';
export { default as close_white } from './images/close_white.png';
export { default as commit_case_ok } from './images/commit_case_ok.png';
export { default as default_tag, default as icon_space_default } from './images/default_tag.png';
export { default as design_back_img } from './images/design_back_img.png';
export { default as design_effect_icon } from './images/design_effect_icon.png';
export { default as design_icon } from './images/design_icon.png';
export { default as dotted } from './images/dotted.png';
export { default as furniture_arrow_left } from './images/furniture_arrow_left.png';
export { default as furniture_arrow_right } from './images/furniture_arrow_right.png';
export { default as update_close } from './images/furniture_close.png';
export { default as furniture_customization } from './images/furniture_customization.png';
export { default as furniture_gift, default as gifts_big } from './images/furniture_gift.png';
export { default as go_3d } from './images/go_3d.png';
export { default as gray_back_rn } from './images/gray_back_rn.png';
export { default as house_check } from './images/house_check.png';
export { default as house_type } from './images/house_type.png';
export { default as icon_box } from './images/icon_box.png';
export { default as icon_replaced } from './images/icon_replaced.png';
export { default as icon_tag } from './images/icon_tag.png';
export { default as item_title } from './images/item_title.png';
export { default as mask } from './images/mask.png';
export { default as menu_ok } from './images/menu_ok.png';
export { default as menu_selected } from './images/menu_selected.png';
export { default as recommended_small } from './images/recommended_small.png';
export { default as selected_icon } from './images/selected_icon.png';
export { default as shadow, default as icon_bg_single } from './images/shadow.png';
export { default as share_icon } from './images/share_icon.png';
export { default as total_price } from './images/total_price.png';
export { default as uncheck_selected } from './images/uncheck_selected.png';
export {
  default as update_selected_large,
  default as update_selected_small,
} from './images/update_selected.png';
