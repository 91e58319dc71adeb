export { PageNavigator } from '@/component/PageNavigator';
export { type AnswerBack, backRule } from './backRule';
export { type BundleConfig, createBundleRoot } from './createBundleRoot';
export { createModel, type DispatchOf, type StateOf } from './createModel';
export { createStore } from './createStore';
export { byPageIndex, byRouteUrl, entryValues, type FirstRoute, type LaunchProps } from './firstRoute';
export { RouteStackHelper } from './RouteStackHelper';
export { type RouteEntry, type RouteTable, unsupportedRoute } from './routeTable';
export { startBundle } from './startBundle';
