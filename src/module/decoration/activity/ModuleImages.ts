import { ResImages } from '@/component/res';
import activity_bottom_arrow from './images/activity_bottom_arrow.png';
import activity_select from './images/activity_select.png';
import activity_top_arrow from './images/activity_top_arrow.png';
import activity_unselect from './images/activity_unselect.png';
import back from './images/back.png';
import bottom_swiper from './images/bottom_swiper.png';
import done_ok from './images/done_ok.png';
import download from './images/download.png';
import icon_activity_small from './images/icon_activity_small.png';
import icon_edit from './images/icon_edit.png';
import icon_save from './images/icon_save.png';
import icon_share from './images/icon_share.png';
import join_success from './images/join_success.png';
import pic_frame_bg from './images/pic_frame_bg.png';
import share_guid from './images/share_guid.png';

export const ModuleImages = {
  icon_edit,
  done_ok,
  icon_save,
  icon_share,
  pic_frame_bg,
  download,
  bottom_swiper,
  join_success,
  icon_activity_small,
  activity_top_arrow,
  activity_bottom_arrow,
  activity_unselect,
  activity_select,
  icon_wechat: ResImages.icon_wechat,
  icon_friend_circle: ResImages.icon_friend_circle,
  icon_right_arrow: ResImages.icon_right,
  default_img: ResImages.default_img,
};

export const WebCardImages = {
  ...ModuleImages,
  share_guid,
  back,
};
