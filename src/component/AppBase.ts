export { ApiConfigs, FunNativeUtils } from '@/services';
export { TypeCode } from './common/TypeCode';
