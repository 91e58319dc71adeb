export { PageContainer, type PageContainerProps } from './PageContainer';
export { PageIndicator, type PageIndicatorProps } from './PageIndicator';
export { PageIndicatorStatus, type PageState, type PageStatus } from './PageIndicatorStatus';
