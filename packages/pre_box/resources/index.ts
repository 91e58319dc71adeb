export { Dimens as PreDimens, Icon as PreIcon } from 'dovra-design';
export { PreColors } from './PreColors';
export { PreImages } from './PreImages';
export { PreStrings } from './PreStrings';
export { PreStyles } from './PreStyles';
