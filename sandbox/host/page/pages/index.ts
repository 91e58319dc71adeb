/*
 * Chooses the builder for a host page by its `kind` and returns the view that the screen then
 * wraps and puts on the stack. Nothing is shown or kept here.
 */
import type { Host } from '../../Host';
import type { HostPage } from '../../Phone';
import { infoPage, loginPage, noticesPage, settingPage, verifyPage } from './account';
import { callPage } from './callPage';
import { cartPage } from './cartPage';
import { casePage } from './casePage';
import { cameraPage, documentPage, picturesPage, videoPage } from './media';
import type { PageView } from './PageView';
import { guidePage, payPage, updatePage } from './shop';
import { webPage } from './webPage';
import { weChatPage } from './weChatPage';

/**
 * `close` goes to the pages that end themselves, for example with a button; the others rely on the
 * title bar or the back key. There is no default case, so with strict checks a new kind without a
 * branch fails to compile.
 */
export function viewOf(page: HostPage, host: Host, close: () => void): PageView {
  switch (page.kind) {
    case 'login':
      return loginPage(host);
    case 'call':
      return callPage(page.number, close);
    case 'info':
      return infoPage(host);
    case 'setting':
      return settingPage(host, close);
    case 'verify':
      return verifyPage(host, close);
    case 'notifications':
      return noticesPage(host);
    case 'web':
    case 'vr':
      return webPage(page, host, close);
    case 'weChat':
      return weChatPage(page, host);
    case 'pictures':
      return picturesPage(page, host, close);
    case 'video':
      return videoPage(page);
    case 'camera':
      return cameraPage(page, host);
    case 'case':
      return casePage(page, host);
    case 'document':
      return documentPage(page);
    case 'pay':
      return payPage(page, close);
    case 'shop':
      return cartPage(host);
    case 'update':
      return updatePage(host);
    case 'guide':
      return guidePage(close);
  }
}
