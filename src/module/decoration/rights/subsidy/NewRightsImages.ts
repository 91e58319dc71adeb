export {
  arrow_right_grey as right,
  icon_back as back,
  icon_white_share as shareImage,
} from '../RightsImages';
export { default as applySubsidy } from './images/applySubsidy.png';
export { default as arrowRight } from './images/arrowRight.png';
export { default as basicsIcon } from './images/basicsIcon.png';
export { default as closeImage } from './images/closeImage.png';
export { default as descClose } from './images/descClose.png';
export { default as help } from './images/help.png';
export { default as moneyHide } from './images/moneyHide.png';
export { default as moneyUnHide } from './images/moneyUnHide.png';
export { default as prompt } from './images/prompt.png';
export { default as rightsTitle } from './images/rightsTitle.png';
