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
    this.guardFocus(realm);
    return this.adapter as HostAdapter;
  }

  /** A dialog that opens in a covered frame would take the focus from the text field in view, `inert` or not. */
  private guardFocus({ HTMLElement: { prototype } }: typeof globalThis): void {
    const { element } = this;
    const { focus } = prototype;
    prototype.focus = function (options) {
      if (!element.inert) focus.call(this, options);
    };
  }

  /** The bundle derives its app state from its document's visibility. */
  setActive(isActive: boolean): void {
    const document = this.element.contentDocument!;
    const visibilityState = isActive ? 'visible' : 'hidden';
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
    document.dispatchEvent(new Event('visibilitychange'));
  }
}
