import { host, type PopViewChange, phoneOS, type RouteArguments, type RouteTarget } from '@kelvra/platform';
import {
  DataUtils,
  Logger,
  type Navigation,
  type Params,
  PreDimens,
  PreRouterUtils,
  type ScreenProps,
} from 'pre_box';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import { readBaseRequest } from '@/services/session/baseRequest';
import { Code } from '../constants/Code';
import { groupThousands } from '../money/amount';

type Amount = number | string | null | undefined;

/** Memory of the host that all bundles share; every value is a text. */
type MemoryKey =
  /** Id of the solution whose pictures are queued or being rendered. */
  | 'MQTT_RENDER_PROGRESS'
  /** The newest message about that, as JSON. */
  | 'MQTT_DECORATION_RECORD';

export interface OrderStage {
  id: number;
  name: string;
  isActive: boolean;
  isCancel: boolean;
}

const stages = [
  { id: Code.state_touch, name: '接触' },
  { id: Code.state_trend, name: '意向' },
  { id: Code.state_payment, name: '定金' },
  { id: Code.state_sign, name: '签约' },
  { id: Code.state_pay, name: '交付' },
  { id: Code.state_after_sale, name: '售后' },
];

/** Params that hold only functions count as empty; params that can't be serialized don't. */
function isEmpty(params: unknown): boolean {
  try {
    return JSON.stringify(params ?? {}) === '{}';
  } catch {
    return false;
  }
}

/** Helpers that screens call directly. */
export class AppUtils extends PreRouterUtils {
  static override redirectPage<Name extends RouteTarget>(
    navigation: Pick<Navigation, 'navigate'>,
    routeName: Name,
    ...params: RouteArguments<Name>
  ): void {
    Logger.log('AppUtils', `redirect page: ${routeName}`);
    PreRouterUtils.redirectPage(navigation, routeName, ...params);
  }

  /** Unlike pre_box's, this one treats empty params as absent. */
  static override getParams<P = Params>(page: { props: ScreenProps<P> }): P {
    const { navigation, screenProps } = page.props;
    const { params } = navigation.state;
    return params && !isEmpty(params) ? params : ((screenProps ?? {}) as P);
  }

  /** The marks of the stage bar. State 0 stands for a cancelled order. */
  static getStepArr(state: number): OrderStage[] {
    return stages.map((stage) => ({ ...stage, isActive: stage.id <= state, isCancel: state === 0 }));
  }

  /** From 1,000 on a text with commas, else the amount as it came. */
  static formatCurrency<T extends Amount>(amount: T): T | string {
    const value = Number(amount);
    return Math.abs(value) >= 1000 ? groupThousands(String(value)) : amount;
  }

  static addCurrencyCommas = (amount: Amount): string => String(AppUtils.formatCurrency(amount) ?? '');

  /** For an amount input: '' for anything that is not an amount. */
  static formatCurrencyOrigin<T extends Amount>(value: T, onError?: () => void): T | string {
    if (Number.isNaN(Number(value ?? 0))) return '';
    if (!value) return value;
    const text = String(value);
    if (!/^-?0\d/.test(text)) return groupThousands(text);
    onError?.();
    return '';
  }

  /** The callback is not called when the host doesn't report its version. */
  static async getAppVersion(callback: (version?: string) => void): Promise<void> {
    const base = await readBaseRequest().catch(() => null);
    if (base) callback(base.appVersion);
  }

  /** Whether version `a` is `b` or newer. A part that is no number decides nothing. */
  static compareVersion(a: string, b: string): boolean {
    const [left, right] = [a, b].map((version) =>
      version.split('.').map((part) => Number.parseInt(part, 10)),
    );
    const differences = (left.length > right.length ? left : right).map(
      (_, index) => (left[index] ?? 0) - (right[index] ?? 0),
    );
    return (differences.find(Boolean) ?? 0) >= 0;
  }

  static spliceArrElement = DataUtils.spliceArrElement;

  /** Takes the posts of one shared order out of the list itself. */
  static spliceHomeSunArrElement<T extends { shareOrderId?: unknown }>(list: T[], id: unknown): T[] {
    list.splice(0, list.length, ...list.filter(({ shareOrderId }) => shareOrderId !== id));
    return list;
  }

  static wrapToBlog<T>(list: T[]): { key: number; value: T }[] {
    return list?.length ? list.map((value, key) => ({ key, value })) : (list as []);
  }

  static maxOfArr = (list: readonly number[]): number | undefined =>
    list.length ? Math.max(...list) : undefined;

  static lookOS = (): 'android' | 'ios' => (phoneOS() === 'android' ? 'android' : 'ios');

  /** The number 0 counts as no number, the text "0" as one. */
  static isNum = (value: unknown): boolean => Boolean(value) && !Number.isNaN(Number(value));

  /** About how wide the text is at the size of small labels. */
  static wrap_content = (text: string): number => PreDimens.p18 * Math.sqrt(4 * text.length);

  static redirectWebPage = FunNativeUtils.redirectWebPage;

  static redirectLookBigImg = FunNativeUtils.redirectLookBigImg;

  /** Updates the host's progress view of a running render. */
  static updatePopView(change: PopViewChange): void {
    host.NativeUtil?.updatePopView?.(change);
  }

  static showPopView(a: string | null = null, b: string | null = null, c: string | null = null): void {
    host.NativeUtil?.showDecorationPopView?.(a, b, c);
  }

  static async getMemoryCache(key: MemoryKey): Promise<string | null | undefined> {
    return host.NativeUtil?.getMemoryCache?.(key);
  }

  static setMemoryCache = (key: MemoryKey, text: string) => host.NativeUtil?.setMemoryCache?.(key, text);
  static removeMemoryCache = (key: MemoryKey) => host.NativeUtil?.removeMemoryCache?.(key);
}
