/*
 * Collects the pictures of the home module in one object, so that components such as the card
 * frame take them by name instead of importing image files. Most lie in the folder beside it; the
 * pictures for missing data, no network and server errors come from the design library, the grey
 * back arrow from `pre_box`, and `play` from the shared components. The values are fixed when the
 * module loads.
 */
import { statePictures } from 'dovra-design/core';
import { PreImages } from 'pre_box';
import play from '@/component/res/images/icon_play.png';
import add_plus from './images/add_plus.png';
import arrow_bottom from './images/arrow_bottom.png';
import arrow_right from './images/arrow_right.png';
import assistant_avatar from './images/assistant_avatar.png';
import card_bottom from './images/card_bottom.png';
import card_center from './images/card_center.png';
import card_top from './images/card_top.png';
import default_background from './images/default_background.png';
import dianhua from './images/dianhua.png';
import guide_arrow from './images/guide_arrow.png';
import guide_icon from './images/guide_icon.png';
import home from './images/home.png';
import homeSelected from './images/homeSelected.png';
import house_check from './images/house_check.png';
import house_icon from './images/house_icon.png';
import label_icon from './images/label_icon.png';
import life from './images/life.png';
import lifeSelected from './images/lifeSelected.png';
import main_card_bottom from './images/main_card_bottom.png';
import main_card_center from './images/main_card_center.png';
import main_card_top from './images/main_card_top.png';
import mall from './images/mall.png';
import mallSelected from './images/mallSelected.png';
import message_seleted from './images/message_seleted.png';
import message_un_seleted from './images/message_un_seleted.png';
import more from './images/more.png';
import noButton from './images/null.png';
import qualty from './images/qualty.png';
import qualtySelected from './images/qualtySelected.png';
import sm_button from './images/sm_button.png';
import small_background from './images/small_background.png';
import system_message from './images/system_message.png';
import tip_arrow from './images/tip_arrow.png';
import to_top from './images/to_top.png';
import wode from './images/wode.png';
import wodeSelected from './images/wodeSelected.png';

/**
 * Most entries are shorthand, so the name of the import is also the key that callers use: renaming
 * an import renames the key and breaks whoever reads it. The type is inferred from the object,
 * which makes an unknown key a compile error. `null` is a valid key but a reserved word, so its
 * picture has to be imported under another name, `noButton`, and is read as `assets.null`.
 */
export const assets = {
  home,
  homeSelected,
  qualty,
  qualtySelected,
  mall,
  mallSelected,
  life,
  lifeSelected,
  wode,
  wodeSelected,
  message_un_seleted,
  message_seleted,

  nodataIcon: statePictures.noData,
  wifi2: statePictures.noNet,
  serverError: statePictures.serverError,
  grayBackPng: PreImages.grayBack,

  main_card_top,
  main_card_center,
  main_card_bottom,
  arrow_right,
  tip_arrow,
  small_background,
  sm_button,
  arrow_bottom,
  house_icon,
  add_plus,
  house_check,
  card_top,
  card_center,
  card_bottom,
  label_icon,
  default_background,
  dianhua,
  to_top,
  /** Stands in the menu of the demonstration mode when it has no action. */
  null: noButton,
  guide_arrow,
  guide_icon,

  assistant_avatar,
  system_message,
  more,
  play,
};
