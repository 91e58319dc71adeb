import { host } from '@kelvra/platform';
import { readJson } from '@/component/common/utils/readJson';
import { ApiConfigs } from '@/services';
import { ImNativeUtils } from './ImNativeUtils';

/** Opens the links of messages. Unlike the app's dispatcher it neither dials nor switches tabs. */
export const UrlDispatcher = {
  async push(url: string): Promise<void> {
    const [scheme, rest] = url.split('://');
    if (rest === undefined) return;
    if (scheme === 'h5') {
      const hosts = readJson<{ activityWebHost?: string }>(await host.NativeUtil?.getHosts?.());
      if (hosts)
        ImNativeUtils.redirectWebPage(
          `${hosts.activityWebHost ?? ApiConfigs.activityHostWeb}/#/${rest}&isApp=1`,
        );
    } else if (/^https?$/i.test(scheme)) {
      ImNativeUtils.redirectWebPage(url);
    } else {
      host.DovraDesign?.pushNative?.(url);
    }
  },
};
