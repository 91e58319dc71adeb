import type { AlbumPicture, BundleName, PhoneOS } from '@kelvra/platform';

interface Model {
  name: string;
  os: PhoneOS;
  /** Of the upright screen, in points, as all sizes here. */
  width: number;
  height: number;
  /** How much of a bundle's frame the status bar covers. */
  statusBar: number;
  /** How much the iPhone's home indicator covers at the bottom. */
  homeIndicator: number;
}

/** The phones to choose from, by their value in the address. */
export const models = {
  android: { name: 'Android', os: 'android', width: 375, height: 812, statusBar: 24, homeIndicator: 0 },
  'android-small': {
    name: 'Android, small',
    os: 'android',
    width: 360,
    height: 640,
    statusBar: 24,
    homeIndicator: 0,
  },
  ios: { name: 'iPhone', os: 'ios', width: 375, height: 812, statusBar: 44, homeIndicator: 34 },
  'ios-small': {
    name: 'iPhone, small',
    os: 'ios',
    width: 320,
    height: 568,
    statusBar: 20,
    homeIndicator: 0,
  },
  'ios-large': {
    name: 'iPhone, large',
    os: 'ios',
    width: 430,
    height: 932,
    statusBar: 59,
    homeIndicator: 34,
  },
} satisfies Record<string, Model>;

export type ModelName = keyof typeof models;

/** What a person, the control panel or a test can change of the phone while it runs. */
export interface Phone {
  /** A person of the service's seeds, or "none" for nobody. */
  user: string;
  online: boolean;
  wifi: boolean;
  /** The city that the phone is in; null when its location is switched off. */
  location: string | null;
  permissions: { camera: boolean; microphone: boolean; photos: boolean; notifications: boolean };
  shareSucceeds: boolean;
  paymentSucceeds: boolean;
  /** Whether the person's identity is verified. */
  verified: boolean;
  dark: boolean;
  /** How many generated pictures the album begins with. */
  album: number;
  /** The next reading of the album fails. */
  albumFails: boolean;
  /** How long a reading of the album takes, in milliseconds. */
  albumDelay: number;
  /** The text of the QR code that the camera is pointed at; empty for none. */
  codeInView: string;
  appVersion: string;
  /** The base request comes as two JSON objects back to back, as some versions of the host send it. */
  splitBaseRequest: boolean;
}

export type PhoneChanges = Partial<Omit<Phone, 'permissions'>> & {
  permissions?: Partial<Phone['permissions']>;
};

export const newPhone: Phone = {
  user: 'owner',
  online: true,
  wifi: true,
  location: '上海市',
  permissions: { camera: true, microphone: true, photos: true, notifications: true },
  shareSucceeds: true,
  paymentSucceeds: true,
  verified: true,
  dark: false,
  album: 12,
  albumFails: false,
  albumDelay: 0,
  codeInView: '',
  appVersion: '6.3.1',
  splitBaseRequest: false,
};

export interface Payment {
  title: string;
  /** In yuan; absent when only the service knows it. */
  amount?: number;
  /** 1 Alipay, 2 WeChat, 3 bank card; absent when the person is still to choose. */
  way?: number;
}

/** The host's own pages. */
export type HostPage =
  | { kind: 'login' }
  | { kind: 'call'; number: string }
  | { kind: 'web' | 'vr'; url: string }
  | { kind: 'weChat'; url: string }
  | { kind: 'pictures'; pictures: string[]; index: number }
  | { kind: 'video'; url: string; title: string }
  | { kind: 'camera'; site: Record<string, unknown> }
  | { kind: 'case'; dnaId: string; orderId?: number; quotePriceId?: string }
  | { kind: 'pay'; payment: Payment; settle: (isPaid: boolean) => void }
  | { kind: 'document'; url: string; title: string }
  | { kind: 'info' | 'setting' | 'shop' | 'update' | 'verify' | 'notifications' | 'guide' };

export type LaunchProps = Record<string, unknown>;

export interface Notice {
  title: string;
  text: string;
  /** What a tap does. */
  open(): void;
}

/**
 * The host application's UI, rendered by the sandbox page. Without a page (in tests) nothing is shown, and the
 * user's choices come from the phone's settings.
 */
export interface Screen {
  toast(text: string): void;
  openBundle(bundle: BundleName, props: LaunchProps): void;
  openPage(page: HostPage): void;
  /** Closes the uppermost page of that kind. */
  closePage(kind: HostPage['kind']): void;
  /** Closes the uppermost page of that bundle. */
  closeBundle(bundle: BundleName): void;
  /** Closes all pages above the home. */
  popToHome(): void;
  exitApp(): void;
  restart(): void;
  hideTabBar(bundle: BundleName, isHidden: boolean): void;
  notify(notice: Notice): void;
  turn(orientation: 'landscape' | 'portrait'): void;
  /** `videos` are their stills; they stand before the album's pictures. */
  pickPictures(most: number, videos?: AlbumPicture[]): Promise<AlbumPicture[]>;
  isShowing(bundle: BundleName): boolean;
  back(): void;
  /** Called when the side panel is out of date: a setting, the user or the log has changed. */
  refresh(): void;
}
