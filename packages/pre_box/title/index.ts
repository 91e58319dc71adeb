export { PreTitle, type PreTitleProps } from './PreTitle';
