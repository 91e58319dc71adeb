import type { HostModules } from './modules';

export type PhoneOS = 'android' | 'ios';

/** The device's text store, as the host keeps it for all bundles. */
export interface TextStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
}

export interface AlbumPicture {
  uri: string;
  width: number;
  height: number;
  filename: string;
}

interface AlbumPage {
  items: AlbumPicture[];
  endCursor?: string;
  hasNext: boolean;
}

export interface Album {
  /** Newest first. */
  read(query: { first: number; after?: string }): Promise<AlbumPage>;
  /** The picture becomes the newest one. */
  save(uri: string): Promise<void>;
}

/** How the host shows a bundle: each page that it opens is a root of its own, all in the bundle's one frame. */
export interface BundleRoots {
  /** Mounts the component registered under the bundle's name, and returns its container element. */
  open(launchProps: object): HTMLElement;
  close(root: HTMLElement): void;
}

/**
 * The adapter that a host page in a browser puts on the window of a bundle's frame before any bundle code runs. On
 * a phone the same things come from native modules.
 */
export interface HostAdapter {
  os: PhoneOS;
  modules: Partial<HostModules>;
  /** Values that replace the build's own settings. */
  settings: Record<string, string | number>;
  store: TextStore;
  album: Album;
  /** What the phone's back camera sees. Without it the browser's own camera is asked. */
  openCamera?(): Promise<MediaStream>;
  openMicrophone?(): Promise<MediaStream>;
  /** Calls a telephone number. */
  dial?(number: string): void;
  /** How much of the frame's top the phone's status bar covers, in points. */
  statusBarHeight?: number;
  /** How much of the frame's bottom an iPhone's home indicator covers, in points. */
  homeIndicatorHeight?: number;
  /** How the status bar's text looks over the bundle: "light-content", "dark-content" or "default". */
  setBarStyle?(style: string): void;
  isDarkMode(): boolean;
  isOnline(): boolean;
  /** The frame calls this at its start; the promise resolves when the bundle has loaded. */
  showRoots?: (roots: Promise<BundleRoots>) => void;
  /** Set by the bundle: the host hands over named events, bus messages among them. */
  receive?: (name: string, payload?: unknown) => void;
  /** Set by the bundle: returns whether the bundle took the back press. */
  pressBack?: () => boolean;
}

declare global {
  interface Window {
    kelvraHost?: HostAdapter;
  }
}
