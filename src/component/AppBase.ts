/** What the oldest pages need of the common library. @public */
export { ApiConfigs, FunNativeUtils } from '@/services';
export { TypeCode } from './common/constants/TypeCode';
export { BaseAction } from './page/BaseAction';
export { BasePage } from './page/BasePage';
