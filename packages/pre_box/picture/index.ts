export { ImageBackground } from 'dovra-design';
export { PreCustomerImage, type PreCustomerImageProps } from './PreCustomerImage';
export { PreImage, type PreImageProps } from './PreImage';
export { PreText } from './PreText';
