import { ResImages } from '@/component/res';
import attention from './images/attention.png';
import Bitmap from './images/Bitmap.png';
import back from './images/back.png';
import button_chai_slices from './images/button_chai_slices.png';
import button_friends from './images/button_friends.png';
import button_hl from './images/button_hl.png';
import button_more from './images/button_more.png';
import card from './images/card.png';
import default_avatar from './images/default_avatar.png';
import discount_ticket from './images/discount_ticket.png';
import download_app_icon from './images/download_app_icon.png';
import empty_box from './images/empty_box.png';
import empty_welfare from './images/empty_welfare.png';
import free_ticket from './images/free_ticket.png';
import grey_read_package from './images/grey_read_package.png';
import gz from './images/gz.png';
import has_brought_read_package from './images/has_brought_read_package.png';
import have_red_package from './images/have_red_package.png';
import hb_down_slices from './images/hb_down_slices.png';
import point_ticket from './images/point_ticket.png';
import qq from './images/qq.png';
import red_package from './images/red_package.png';
import redBag_ticket from './images/redBag_ticket.png';
import replace_ticket from './images/replace_ticket.png';
import rule_title from './images/rule_title.png';
import success_invite from './images/success_invite.png';
import title_hdgz from './images/title_hdgz.png';
import yuan from './images/yuan.png';

export const InviteImages = {
  attention,
  back,
  button_friends,
  button_more,
  button_hl,
  button_chai_slices,
  card,
  yuan,
  hb_down_slices,
  Bitmap,
  gz,
  red_package,
  grey_read_package,
  has_brought_read_package,
  success_invite,
  have_red_package,
  rule_title,
  empty_box,
  default_avatar,
  title_hdgz,
  free_ticket,
  discount_ticket,
  replace_ticket,
  redBag_ticket,
  point_ticket,
  download_app_icon,
  empty_welfare,
  icon_right: ResImages.icon_right,
  hongbao: red_package,
  red_package_small: red_package,
  grey_red_package_small: grey_read_package,
};

export const InviteShareIcons = {
  wx: ResImages.icon_wechat,
  wx_circle: ResImages.icon_friend_circle,
  qq,
};
