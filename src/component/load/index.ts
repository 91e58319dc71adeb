export { createLoader, initialLoad, type Loader, type LoaderState, type LoadOptions } from './createLoader';
export { LoadView } from './LoadView';
export { failureStatus, type LoadStatus, lacksRecord } from './loadState';
export { type Load, useLoad } from './useLoad';
export { useRefreshed } from './useRefreshed';
