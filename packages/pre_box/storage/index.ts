export { CacheUtil } from './CacheUtil';
export { ExpiringStore } from './ExpiringStore';
export { PersistentUtils } from './PersistentUtils';
