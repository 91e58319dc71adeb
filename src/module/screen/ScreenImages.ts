import alipay from './images/alipay.png';
import art_background from './images/art_background.png';
import closeImg from './images/closeImg.png';
import deep_shape from './images/deep_shape.png';
import error from './images/error.png';
import fail_img from './images/fail_img.png';
import for_screen from './images/for_screen.png';
import free from './images/free.png';
import greyIsRead from './images/greyIsRead.png';
import h_hl_slices from './images/h_hl_slices.png';
import h_n_slices from './images/h_n_slices.png';
import ic_bk from './images/ic_bk.png';
import ic_cha from './images/ic_cha.png';
import ic_delete from './images/ic_delete.png';
import ic_deleted from './images/ic_deleted.png';
import ic_emtry1 from './images/ic_emtry1.png';
import ic_emtry2 from './images/ic_emtry2.png';
import ic_emtry3 from './images/ic_emtry3.png';
import ic_emtry4 from './images/ic_emtry4.png';
import ic_kuang from './images/ic_kuang.png';
import ic_kuangh from './images/ic_kuangh.png';
import ic_l from './images/ic_l.png';
import ic_play from './images/ic_play.png';
import ic_xun from './images/ic_xun.png';
import ic_zhuan from './images/ic_zhuan.png';
import isRead from './images/isRead.png';
import no from './images/no.png';
import path from './images/path.png';
import pay_loading from './images/pay_loading.png';
import pic_icon from './images/pic_icon.png';
import plus_icon from './images/plus_icon.png';
import s_hl_slices from './images/s_hl_slices.png';
import s_n_slices from './images/s_n_slices.png';
import shape from './images/shape.png';
import smile from './images/smile.png';
import star from './images/star.png';
import star_solid from './images/star_solid.png';
import success from './images/success.png';
import successModal from './images/successModal.png';
import touch_point from './images/touch_point.png';
import wx from './images/wx.png';
import yes from './images/yes.png';

export const ScreenImages = {
  alipay,
  art_background,
  closeImg,
  deep_shape,
  error,
  fail_img,
  for_screen,
  free,
  greyIsRead,
  h_hl_slices,
  h_n_slices,
  ic_bk,
  ic_cha,
  ic_delete,
  ic_deleted,
  ic_emtry1,
  ic_emtry2,
  ic_emtry3,
  ic_emtry4,
  ic_kuang,
  ic_kuangh,
  ic_l,
  ic_play,
  ic_xun,
  ic_zhuan,
  isRead,
  no,
  path,
  pay_loading,
  pic_icon,
  plus_icon,
  s_hl_slices,
  s_n_slices,
  shape,
  smile,
  star,
  star_solid,
  success,
  successModal,
  touch_point,
  wx,
  yes,
};
