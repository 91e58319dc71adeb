export { emptyRoom as default_img } from 'dovra-design/core';
export { default as icon_share } from './icon_share.png';
export { default as title_shadow } from './title_shadow.png';
