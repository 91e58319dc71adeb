import { webPage } from '@kelvra/platform';
import { PlatformUtils, PreWebRouterUtils } from 'pre_box';
import { ProgramOpinionAction } from './ProgramOpinionAction';

/** `page` is a route name, with or without a query. */
export const showAddress = (page: string) =>
  webPage.setAddress(`${ProgramOpinionAction.webHost()}/#/${page}`);

/** The staff app opened this page by its address, so there is no page below it. */
export const isOpenedDirectly = () =>
  PlatformUtils.isWeb() && PreWebRouterUtils.getParam('directOpen') !== undefined;

export const closeWebView = webPage.leave;
