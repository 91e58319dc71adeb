import { picture, words } from '../svg';

const gradeName = (name: string, color: string) => () =>
  picture(280, 64, [], words(name, 140, 50, 52, color, { 'text-anchor': 'middle', 'font-weight': 'bold' }));

/** The names of the member grades, each in the colour that suits its card. */
export const gradePictures = {
  putong_rights_text: gradeName('普通权益', '#797774'),
  huangjin_rights_text: gradeName('黄金权益', '#765035'),
  bojin_rights_text: gradeName('铂金权益', '#937249'),
  zuanshi_rights_text: gradeName('钻石权益', '#f1d9ae'),
};
