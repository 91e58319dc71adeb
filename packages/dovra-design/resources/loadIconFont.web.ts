/*
 * Registers the icon font under the family name that `Icon` uses.
 */
import file from './iconfont.ttf';

document.fonts.add(new FontFace('iconfont', `url(${file})`));
