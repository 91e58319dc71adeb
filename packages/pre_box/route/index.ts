export { NavigatorStack } from './NavigatorStack';
export type * from './navigation';
export { PreRouterUtils, PreRouterUtils as AppUtils } from './PreRouterUtils';
export { PreWebRouterUtils } from './PreWebRouterUtils';
export { SchemeUtils } from './SchemeUtils';
export { NavigationHolder, useNavigation } from './useNavigation';
