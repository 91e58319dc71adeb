export { default as clock } from './images/clock.png';
export { default as empty_default } from './images/empty_default.png';
export { default as empty_footprints } from './images/empty_footprints.png';
export { default as empty_order } from './images/empty_order.png';
export { default as icon_message } from './images/icon_message.png';
export { default as icon_message_dark } from './images/icon_message_dark.png';
export { default as kelvra_logo } from './images/kelvra_logo.png';
export { default as right_icon } from './images/right_icon.png';
