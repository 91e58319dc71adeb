import { KeptPlaces } from './KeptPlaces.mjs';
import { isInput, isModal, isParagraph, linesOf } from './Layout.mjs';
import { FADE, isFading } from './Modals.mjs';
import { Views } from './Views.mjs';

const ROOT = 'RootView';
const whole = { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 };

/** What native views tell by themselves. */
export class NativeViews extends Views {
  places = new KeptPlaces(this);

  /** The layout takes them side by side, each as large as the window. */
  get roots() {
    return [...this.surfaces].map(([tag, children]) => ({ tag, view: ROOT, props: whole, children }));
  }

  arrangeSoon() {
    if (!this.isStale) setTimeout(() => this.arrange(), 4);
    this.isStale = true;
  }

  arrange() {
    if (!this.isStale) return;
    this.isStale = false;
    this.places.note();
    const moved = this.layout.run(this.roots);
    this.places.follow();
    for (const node of moved) {
      if (node.view === ROOT) continue;
      const frame = this.layout.frame(node.tag);
      if (node.props.onLayout) this.later(() => this.dispatch(node, 'topLayout', { layout: frame }));
      if (isParagraph(node.view) && this.propsOf(node).onTextLayout) {
        this.later(() =>
          this.dispatch(node, 'topTextLayout', {
            lines: linesOf(node, frame.width, this.window.fontScale).map(({ width, height }) => ({
              x: 0,
              y: 0,
              text: '',
              width,
              height,
            })),
          }),
        );
      }
    }
    this.forgetFocus();
    const visit = (node) => {
      this.welcome(node);
      if (isInput(node.view)) this.follow(node);
      node.children.forEach(visit);
    };
    this.all().forEach(visit);
  }

  welcomed = new Map();
  welcome(node) {
    const { tag, view, props } = node;
    const uri = view === 'RCTImageView' ? [props.source ?? props.src].flat()[0]?.uri : undefined;
    const state = uri ?? String(props.visible);
    if (this.welcomed.get(tag) === state) return;
    const isNew = !this.welcomed.has(tag);
    this.welcomed.set(tag, state);
    if (uri) void this.loadImage(node, uri);
    // React Native drops a modal's content only when the iPhone reports that it has gone.
    if (isModal(view)) {
      const isClosing = props.visible === false;
      const time = isClosing && isFading(node) ? FADE : 1;
      this.later(() => this.dispatch(node, isClosing ? 'topDismiss' : 'topShow', {}), time);
    }
    if (!isNew) return;
    if (view === 'RNCWebView')
      this.later(() =>
        this.dispatch(node, 'topLoadingFinish', {
          url: '',
          loading: false,
          title: '',
          canGoBack: false,
          canGoForward: false,
        }),
      );
    if (view === 'RCTVideo')
      this.later(() =>
        this.dispatch(node, 'topVideoLoad', {
          currentTime: 0,
          duration: 30,
          naturalSize: { width: 1280, height: 720, orientation: 'landscape' },
        }),
      );
    if (view === 'RNCSafeAreaProvider')
      this.later(() =>
        this.dispatch(node, 'topInsetsChange', {
          insets: this.insets,
          frame: { x: 0, y: 0, ...this.window },
        }),
      );
    if (isInput(view) && this.propsOf(node).autoFocus) this.later(() => this.focus(node));
  }

  async loadImage(node, uri) {
    const { onLoad, onLoadEnd = onLoad, onError = onLoadEnd } = this.propsOf(node);
    if (!onError) return;
    this.dispatch(node, 'topLoadStart', {});
    try {
      if (!this.phone.isOnline) throw new Error('no network');
      this.dispatch(node, 'topLoad', { source: { uri, ...(await this.phone.imageSize(uri)) } });
    } catch (error) {
      this.dispatch(node, 'topError', { error: error.message });
    }
    this.dispatch(node, 'topLoadEnd', {});
  }
}
