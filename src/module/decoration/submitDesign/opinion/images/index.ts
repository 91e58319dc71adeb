export { default as attention } from './attention.png';
export { default as check_box_close } from './check_box_close.png';
export { default as check_box_code } from './check_box_code.png';
export { default as check_box_phone } from './check_box_phone.png';
export { default as commit_request_arrow_right } from './commit_request_arrow_right.png';
export { default as commit_request_back } from './commit_request_back.png';
export { default as commit_request_home_icon } from './commit_request_home_icon.png';
