/** All that one bundle has on a phone: React Native's own JavaScript over stand-ins for everything native. */
import { Fields } from './Fields.mjs';
import { Finger } from './Finger.mjs';
import { nativeModules } from './nativeModules.mjs';
import { renderer } from './renderer.mjs';

const video = {
  NativeProps: { src: 'Map' },
  directEventTypes: { topVideoLoad: { registrationName: 'onVideoLoad' } },
};

export class Engine extends Fields {
  onOffline = [];
  crashReports = [];
  lastCommit = 0;
  finger = new Finger(this);
  /** The view whose JavaScript has the finger. */
  responder = undefined;

  constructor(phone, bundleName, adapter) {
    super(phone, bundleName, adapter);
    Object.assign(this.context, {
      nativeFabricUIManager: renderer(this),
      nativeModuleProxy: nativeModules(this),
      onFocusCall: (isIgnored) => this.checkFocusCall(isIgnored),
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => ({ RCTVideo: video }),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: (name) => (name === 'RCTVideo' ? video : null),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    });
  }

  command(node, name, args) {
    if (name === 'focus') this.focus(node);
    else if (name === 'blur') this.blur(node);
    else if (name === 'setTextAndSelection') this.setTextAndSelection(node, ...args);
    else if (name === 'scrollTo') this.jump(node, ...args);
    else if (name === 'scrollToEnd') this.jump(node, this.isSideways(node) ? 1e9 : 0, 1e9, args[0]);
  }

  /** Android's back key first hides the keyboard, and the field keeps the focus. */
  back() {
    if (this.hasKeyboard) this.showKeyboard(false);
    else this.emit('hardwareBackPress', null);
  }

  /** How a person leaves a page: with Android's back key, and with a swipe from the edge of an iPhone. */
  async leave() {
    const { width, height } = this.window;
    if (this.isAndroid) this.back();
    else await this.finger.drag({ x: 5, y: height / 2 }, { x: width * 0.9, y: height / 2 });
  }

  get dimensions() {
    const { width, height, ...scales } = this.window;
    const physical = { width: width * 3, height: height * 3, densityDpi: 480, ...scales };
    return this.isAndroid
      ? { windowPhysicalPixels: physical, screenPhysicalPixels: physical }
      : { window: this.window, screen: this.window };
  }

  turn(isSideways) {
    const { width, height } = this.model;
    const next = isSideways ? { width: height, height: width } : { width, height };
    if (next.width === this.window.width) return;
    Object.assign(this.window, next);
    this.isStale = true;
    this.emit('didUpdateDimensions', this.dimensions);
    this.arrange();
  }

  open(rootTag, initialProps) {
    this.surfaces.set(rootTag, []);
    this.fromNative(() =>
      this.callable
        .AppRegistry()
        .runApplication(this.bundleName, this.copy({ rootTag, initialProps, fabric: true })),
    );
  }

  end(rootTag) {
    if (!this.surfaces.has(rootTag)) return;
    this.fromNative(() => this.context.RN$stopSurface(rootTag));
    this.surfaces.delete(rootTag);
    this.arrangeSoon();
  }

  get isBusy() {
    return (
      !this.isClosed &&
      (this.pending > 0 || this.isStale || this.animated.isBusy || performance.now() - this.lastCommit < 50)
    );
  }

  rest(most) {
    return this.phone.rest(most);
  }
}
