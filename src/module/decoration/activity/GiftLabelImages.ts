import { ResImages } from '@/component/res';
import icon_label_custom from '../res/decorate/images/icon_label_custom.png';
import custom from './images/custom.png';
import gift from './images/gift.png';

export const GiftLabelImages = {
  default_img: ResImages.default_img,
  gift,
  icon_label_custom,
  custom,
};
