import { host } from '@kelvra/platform';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';
import { Config } from '../../resources/Config';
import { textOf } from '../textOf';
import failure from './images/failure.png';
import success from './images/success.png';
import { Notice } from './Notice';
import { newestRoot, overlay, watchOverlay } from './overlay';
import { Spinner } from './Spinner';

interface Indicator {
  view: ReactNode;
  /** Where it began: it covers no page that opens above. */
  root?: object;
}

interface Shown {
  notice?: ReactNode;
  loading?: Indicator;
  /** Covers the page, so that nobody touches what is being written. */
  cover?: Indicator;
}

let shown: Shown = {};
const keys: { [Name in keyof Shown]: number } = {};
let timer: ReturnType<typeof setTimeout> | undefined;
let newest = { text: '', at: 0 };

function drawPart(name: keyof typeof keys, view: ReactNode, style: ViewStyle, root?: object) {
  if (!view) return overlay.hide(keys[name]);
  // A phone drops a view that draws nothing.
  const layer = (
    <View collapsable={false} style={[styles.layer, style]}>
      {view}
    </View>
  );
  keys[name] = overlay.show(layer, keys[name], root);
}

function draw(change: Shown) {
  shown = { ...shown, ...change };
  const { notice, loading, cover } = shown;
  const isHidden = cover && cover.root === loading?.root;
  drawPart('loading', isHidden ? undefined : loading?.view, { pointerEvents: 'none' }, loading?.root);
  drawPart('cover', cover?.view, { pointerEvents: 'auto' }, cover?.root);
  drawPart('notice', notice, { pointerEvents: 'none', paddingTop: loading || cover ? 200 : 0 });
}

const indicator = (message?: string): Indicator => ({
  root: newestRoot(),
  view: (
    <Notice text={textOf(message)} style={styles.loading} label="加载中">
      <Spinner size={32} />
    </Notice>
  ),
});

function pass(message: unknown, duration?: number, mark?: ImageSourcePropType) {
  const text = textOf(message);
  if (!text && !mark) return;
  // The outcome of a write may come after the bundle's last page has closed.
  if (!newestRoot() && host.NativeUtil?.showToast) return host.NativeUtil.showToast(text, 'center');
  newest = { text, at: Date.now() };
  clearTimeout(timer);
  timer = setTimeout(() => draw({ notice: undefined }), duration || Config.toastDuration);
  draw({
    notice: (
      <Notice text={text} style={styles.notice}>
        {mark ? <Image source={mark} style={styles.mark} /> : null}
      </Notice>
    ),
  });
}

// A page may close its bundle right after its toast, before anybody has read that.
watchOverlay(() => {
  if (!shown.notice || newestRoot() || !host.NativeUtil?.showToast) return;
  clearTimeout(timer);
  draw({ notice: undefined });
  if (Date.now() - newest.at < 1000) host.NativeUtil.showToast(newest.text, 'center');
});

/** The bundle's toasts: at most one toast, the newest, and an indicator for what loads and for what is written. */
export const ToastCore = {
  Info: (message?: string, duration?: number) => pass(message, duration),
  Success: (message?: string, duration?: number) => pass(message, duration, success),
  Failure: (message?: string, duration?: number) => pass(message, duration, failure),
  /** The page below it can be used, and left. */
  Loading: (message?: string) => draw({ loading: indicator(message) }),
  StopLoading: () => draw({ loading: undefined }),
  /** The indicator of a write takes all touches, and a load that ends meanwhile leaves it in place. */
  Cover: (message?: string) => draw({ cover: indicator(message) }),
  Uncover: () => draw({ cover: undefined }),
  /** Ends both, but not what lies below the newest root. */
  StopLoadingInFront() {
    const below = (part?: Indicator) => (part?.root === newestRoot() ? undefined : part);
    draw({ loading: below(shown.loading), cover: below(shown.cover) });
  },
};

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  notice: {
    alignItems: 'center',
    gap: 8,
    maxWidth: '80%',
    borderRadius: 8,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  loading: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minWidth: 100,
    minHeight: 100,
    maxWidth: '80%',
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  mark: { width: 32, height: 32 },
});
