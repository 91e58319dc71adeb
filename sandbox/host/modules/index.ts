/*
 * Assembles the native modules that one running bundle can call. `hostModules` builds them from
 * the shared `host` and the given `bundle`, so what a factory keeps in its closure, such as the
 * card payment's handler, belongs to that one call, while state on `host` is common. `analytics`,
 * `trackers`, `logCore`, `logan` and `thumbnails` are the same objects for all bundles.
 */
import type { HostModules, NativeUtilModule } from '@kelvra/platform';
import type { Host, RunningBundle } from '../Host';
import { openLink } from '../links';
import { relay } from '../messages/relay';
import { analytics, logan, logCore, trackers } from './analytics';
import { chatCore, chatNotices, chatStore } from './chat';
import { homeData } from './homeData';
import { hostPages } from './hostPages';
import { cardPayment, payment } from './payment';
import { picker, thumbnails } from './pictures';
import { session } from './session';
import { sharing } from './sharing';
import { videos } from './videos';

export function hostModules(host: Host, bundle: RunningBundle): HostModules {
  // Order matters if two parts define the same method: the later spread replaces the earlier one
  // without notice.
  const nativeUtil: NativeUtilModule = {
    ...session(host, bundle),
    ...hostPages(host, bundle),
    ...homeData(host, bundle),
    ...payment(host, bundle),
    ...trackers,
    ...sharing(host),
    ...videos(host, bundle),
  };
  return {
    NativeUtil: nativeUtil,
    DovraDesign: {
      pushNative: (url) => openLink(host, url),
      sendMessage: (action, data) => relay(host, action, data),
    },
    indexUtil: {
      getConvertProps: (callback) => callback(host.home.orderId ?? '', host.token),
    },
    RNAnalyticsModule: analytics,
    ImCoreModule: chatCore(host, bundle.name),
    ImDBModule: chatStore(host),
    ImNotifyModule: chatNotices(host),
    LogCoreModule: logCore,
    LoganModule: logan,
    CameraImagePicker: picker(host),
    LianLianPay: cardPayment(host),
    RNThumbnailModule: thumbnails,
    MediaModule: {
      startVideoPlayPage: ({ videoUrl, videoName }) =>
        host.screen.openPage?.({ kind: 'video', url: videoUrl, title: videoName }),
    },
    RNDarkMode: {},
    DocumentViewer: {
      // Takes the first entry of the list, which must not be empty, and ignores the rest.
      open: ([{ url, fileName }]) => host.screen.openPage?.({ kind: 'document', url, title: fileName }),
    },
  };
}
