/*
 * Draws the name signs and backgrounds of the member grades as SVG text. Each entry is a function,
 * so nothing is drawn until it is called.
 */
import { box, picture, shape, words } from '../svg';

const gradeName = (name: string, color: string) => () =>
  picture(280, 64, [], words(name, 140, 50, 52, color, { 'text-anchor': 'middle', 'font-weight': 'bold' }));

/** The names of the member grades, each in the colour that suits its card. */
export const gradePictures = {
  dangqian_right: () =>
    picture(
      140,
      48,
      [],
      shape('M0 0h140v48H24Q0 48 0 24z', '#ed7100'),
      words('当前等级', 72, 33, 24, '#fff', { 'text-anchor': 'middle' }),
    ),
  // A string pattern replaces its first match alone, so just the outer tag gets the attribute that
  // lets the square stretch unevenly.
  table_li_bg: () =>
    picture(224, 224, [], box(0, 0, 224, 224, '#fff'), box(2, 2, 220, 220, '#f7f3ec')).replace(
      '<svg ',
      '<svg preserveAspectRatio="none" ',
    ),
  putong_rights_text: gradeName('普通权益', '#797774'),
  huangjin_rights_text: gradeName('黄金权益', '#765035'),
  bojin_rights_text: gradeName('铂金权益', '#937249'),
  zuanshi_rights_text: gradeName('钻石权益', '#f1d9ae'),
};
