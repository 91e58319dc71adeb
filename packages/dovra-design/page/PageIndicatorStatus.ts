/** What a page shows. Half of the pages spell the business error with two S. */
export const PageIndicatorStatus = {
  LOADING: 'loading',
  NETWORK_ERROR: 'network_error',
  BUSINESS_ERROR: 'business_error',
  BUSSINESS_ERROR: 'business_error',
  SUCCESS: 'success',
  NO_DATA: 'no_data',
} as const;

export type PageStatus = (typeof PageIndicatorStatus)[keyof typeof PageIndicatorStatus];

export interface PageState {
  status?: PageStatus;
  message?: string;
}
