/*
 * Gathers the mall's pictures in one object, so that screens pick them by key and need not know
 * the file paths. The files are imported statically for the bundler to resolve, and the picture
 * for empty results is taken from the shared design library.
 */
import { statePictures } from 'dovra-design/core';
import add from './images/add.png';
import blackShareIcon from './images/blackShareIcon.png';
import cartIcon from './images/cartIcon.png';
import check from './images/check.png';
import close from './images/close.png';
import customerServer from './images/customerServer.png';
import icon_down from './images/icon_down.png';
import icon_up from './images/icon_up.png';
import leftLine from './images/leftLine.png';
import less from './images/less.png';
import more from './images/more.png';
import moreCustomizad from './images/moreCustomizad.png';
import normalCart from './images/normalCart.png';
import readNum from './images/readNum.png';
import rightIcon from './images/rightIcon.png';
import rightLine from './images/rightLine.png';
import search from './images/search.png';
import share from './images/share.png';
import sortAsc from './images/sortAsc.png';
import sortDesc from './images/sortDesc.png';
import sortNomal from './images/sortNomal.png';

/**
 * Most keys are shorthand for the import names, so renaming an import also renames the key that
 * screens read.
 */
export const MallImages = {
  cartIcon,
  share,
  normalCart,
  blackShareIcon,
  check,
  leftLine,
  rightLine,
  customerServer,
  rightIcon,
  close,
  add,
  less,
  more,
  moreCustomizad,
  sortNomal,
  sortAsc,
  sortDesc,
  icon_up,
  icon_down,
  readNum,
  search,
  noDataIcon: statePictures.noData,
};
