export { PageIndicatorStatus, type PageState } from 'dovra-design';
export { BaseAction, type ListAnswer, type PagedList } from './BaseAction';
export { BasePage, type PageViews } from './BasePage';
export { BaseStatePage, type LoadState } from './BaseStatePage';
export { BaseTemplatePage } from './BaseTemplatePage';
export { FocusPageContainer, type FocusPageContainerProps } from './FocusPageContainer';
export { PageIndicator, type PageIndicatorProps } from './PageIndicator';
export { PageLoading, type PageLoadingProps } from './PageLoading';
export { DefaultTitleModel, type TitleModel } from './TitleModel';
