/*
 * Splits a link into its bundle, page and query values for one callback, and reports any failure
 * to the other.
 */
import { bundleName } from '@kelvra/platform';
import { rawParam, readQuery } from '../utils';

type OnRoute = (bundle: string, page: string, params: Record<string, string>) => void;

export class SchemeUtils {
  /** Reads rn://bundle/Page?name=value&…; the values stay as written. */
  static parseScheme(
    url: string,
    onRoute: OnRoute = () => {},
    onError: (text: string) => void = () => {},
  ): void {
    try {
      const [scheme] = url.split('://');
      const [, , bundle, path] = url.split('/');
      const [page] = path.split('?');
      if (scheme !== 'rn') throw new Error(scheme);
      onRoute(bundle, page, readQuery(url, { splitAtQuestion: !['home', 'mall'].includes(bundleName()) }));
    } catch {
      onError('非法协议');
    }
  }

  static getParams = rawParam;
}
