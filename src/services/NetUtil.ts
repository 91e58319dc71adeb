export { NetUtil } from 'pre_box';
