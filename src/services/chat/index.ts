export { ChatEntry } from './ChatEntry';
export { CountBadge } from './CountBadge';
export { ImCore } from './ImCore';
export { firstPageTime, ImDB, queryUnreadCount } from './ImDB';
export { ImNotify } from './ImNotify';
export { ServiceChatBadge } from './ServiceChatBadge';
export { Thumb } from './Thumb';
