import type { BundleName, BundleRoots, HostAdapter } from '@kelvra/platform';
import type { Host } from '../Host';
import { cutNetwork } from '../network';
import { h } from './h';

declare global {
  interface Window {
    /** A bundle's frame asks for its adapter before any of its code runs. */
    connectBundle?: (frame: Window & typeof globalThis) => HostAdapter | undefined;
  }
}

/** One running bundle: its own window, shared by all its roots. */
export class BundleFrame {
  readonly element: HTMLIFrameElement;
  readonly roots: Promise<BundleRoots>;
  readonly adapter: Partial<HostAdapter>;
  /** The bundle shows something dark behind the status bar. */
  isDarkOnTop = false;

  constructor(
    private readonly host: Host,
    readonly name: BundleName,
  ) {
    this.adapter = {};
    this.roots = new Promise((resolve) => {
      this.adapter.showRoots = resolve;
    });
    this.element = h('iframe', { className: 'bundle', name, title: name, src: `./bundle.html#${name}` });
  }

  connect(realm: Window & typeof globalThis): HostAdapter {
    this.host.connect(this.name, this.adapter, realm);
    cutNetwork(realm, () => this.host.phone.online);
    return this.adapter as HostAdapter;
  }

  /** Whether one of the bundle's modals is open. */
  get hasWindow(): boolean {
    return this.element.contentDocument!.querySelector('[aria-modal]') !== null;
  }

  onChange(listener: () => void): void {
    this.adapter.setBarStyle = (style) => {
      this.isDarkOnTop = style === 'light-content';
      listener();
    };
    new MutationObserver(listener).observe(this.element.contentDocument!.body, {
      childList: true,
      subtree: true,
    });
  }

  /** The bundle derives its app state from its document's visibility. */
  setActive(isActive: boolean): void {
    const document = this.element.contentDocument!;
    const visibilityState = isActive ? 'visible' : 'hidden';
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
    document.dispatchEvent(new Event('visibilitychange'));
  }
}
