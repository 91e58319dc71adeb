export { emptyRoom as default_img } from 'dovra-design/core';
export { default as decorate_notice } from '../res/decorate/images/decorate_notice.png';
export { default as gifts_big } from '../res/decorate/images/gifts_big.png';
export {
  default as ic_decorate_hard_package_arrow_right,
  default as ic_decorate_arrow_small_right,
} from '../res/decorate/images/ic_decorate_arrow_small_right.png';
export { default as commit_request_back } from '../submitDesign/opinion/images/commit_request_back.png';
export { default as arrow_up_dark } from './images/arrow_up_dark.png';
export { default as ic_arrow_small_down } from './images/ic_arrow_small_down.png';
export { default as ic_custom } from './images/ic_custom.png';
export { default as ic_decorate_choose_solution_tips } from './images/ic_decorate_choose_solution_tips.png';
export { default as ic_decorate_detail_tips } from './images/ic_decorate_detail_tips.png';
export { default as ic_decorate_selection_detail_item_selected } from './images/ic_decorate_selection_detail_item_selected.png';
export { default as ic_decorate_selection_detail_item_unselected } from './images/ic_decorate_selection_detail_item_unselected.png';
export { default as ic_decorate_selection_item_default_selected } from './images/ic_decorate_selection_item_default_selected.png';
export { default as ic_decorate_soft_add_selection_checked } from './images/ic_decorate_soft_add_selection_checked.png';
export { default as ic_decorate_soft_add_selection_unchecked } from './images/ic_decorate_soft_add_selection_unchecked.png';
export { default as ic_hard_selection_default } from './images/ic_hard_selection_default.png';
export { default as ic_sku_def } from './images/ic_sku_def.png';
export { default as ic_support_visual2 } from './images/ic_support_visual2.png';
export { default as icon_close, default as ic_tiny_close } from './images/ic_tiny_close.png';
export { default as icon_box } from './images/icon_box.png';
export { default as icon_case_num } from './images/icon_case_num.png';
export { default as icon_label_custom } from './images/icon_label_custom.png';
export { default as icon_null } from './images/icon_null.png';
export { default as recommended_small } from './images/recommended_small.png';
export { default as right_hint } from './images/right_hint.png';
export { default as soft_empty } from './images/soft_empty.png';
