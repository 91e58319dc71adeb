export { emptyRoom as default_img } from 'dovra-design/core';
export { default as card_3d } from '../../designCase/images/card_3d.png';
export { default as moreImage } from '../../designCase/images/moreImage.png';
export { default as player_btn } from '../../designCase/images/player_btn.png';
export {
  default as yellowSuccess,
  default as successSmallIcon,
} from '../../designCase/images/yellowSuccess.png';
export { default as box } from './box.png';
export { default as canSetting } from './canSetting.png';
export { default as close } from './close.png';
export { default as collection } from './collection.png';
export { default as detailedPath } from './detailedPath.png';
export { default as drawing } from './drawing.png';
export { default as easyPath } from './easyPath.png';
export { default as greySuccess } from './greySuccess.png';
export { default as hand } from './hand.png';
export { default as house_type } from './house_type.png';
export { default as house_type_selected } from './house_type_selected.png';
export { default as noDna } from './noDna.png';
export { default as packUp } from './packUp.png';
export { default as phone } from './phone.png';
export { default as planLost } from './planLost.png';
export { default as point } from './point.png';
export { default as pointGrey } from './pointGrey.png';
export { default as rightIcon } from './rightIcon.png';
export { default as successIcon } from './successIcon.png';
export { default as toTop } from './toTop.png';
export { default as unselected } from './unselected.png';
