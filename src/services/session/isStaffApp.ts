import type { BaseRequest } from './baseRequest';

/** Whether the app is one of those that staff use with customers. */
export const isStaffApp = (app?: Pick<BaseRequest, 'appAlias'> | null): boolean =>
  ['tessik', 'orlin', 'pavex'].includes(app?.appAlias ?? '');
