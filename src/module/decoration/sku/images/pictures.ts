export {
  decorate_notice,
  default_img,
  gifts_big,
  ic_arrow_small_down,
  ic_arrow_small_down as ic_arrow_small_down2,
  ic_decorate_selection_detail_item_selected,
  ic_decorate_selection_detail_item_unselected,
  ic_hard_selection_default,
  ic_sku_def,
  ic_support_visual2,
  icon_null,
  soft_empty,
} from '../../selection/DecorateImages';
export { default as arrow_left_active } from './arrow_left_active.png';
export { default as arrow_right_grey } from './arrow_right_grey.png';
export { default as chaji_big } from './chaji_big.png';
export { default as chaji_small } from './chaji_small.png';
export { default as chuang_big } from './chuang_big.png';
export { default as chuang_small } from './chuang_small.png';
export { default as chuangtougui_big } from './chuangtougui_big.png';
export { default as chuangtougui_small } from './chuangtougui_small.png';
export { default as close } from './close.png';
export { default as dianshigui_big } from './dianshigui_big.png';
export { default as dianshigui_small } from './dianshigui_small.png';
export { default as gifts_close } from './gifts_close.png';
export { default as ic_arrow_small_up } from './ic_arrow_small_up.png';
export { default as ic_circle } from './ic_circle.png';
export { default as ic_circle_un } from './ic_circle_un.png';
export { default as ic_notice } from './ic_notice.png';
export { default as icon_checked_active } from './icon_checked_active.png';
export { default as icon_checked_default } from './icon_checked_default.png';
export { default as icon_tips } from './icon_tips.png';
export { default as icon_triangle } from './icon_triangle.png';
export { default as recommended_big } from './recommended_big.png';
export { default as rectangle } from './rectangle.png';
export { default as round_right_arrow } from './round_right_arrow.png';
export { default as shafa_big } from './shafa_big.png';
export { default as shafa_small } from './shafa_small.png';
export { default as soft_night_table } from './soft_night_table.png';
export { default as soft_sofa } from './soft_sofa.png';
export { default as soft_tea_table } from './soft_tea_table.png';
export { default as soft_tv_stand } from './soft_tv_stand.png';
export { default as standard } from './standard.png';
export { default as tips_context } from './tips_context.png';
export { default as to_top } from './to_top.png';
