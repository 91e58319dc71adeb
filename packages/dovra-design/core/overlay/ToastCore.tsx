import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';
import { Config } from '../../resources/Config';
import { textOf } from '../textOf';
import failure from './images/failure.png';
import success from './images/success.png';
import { Notice } from './Notice';
import { newestRoot, overlay } from './overlay';
import { Spinner } from './Spinner';

interface Shown {
  notice?: ReactNode;
  loading?: ReactNode;
  /** Where the loading indicator began: it covers no page that opens above. */
  root?: object;
}

let shown: Shown = {};
const keys: { notice?: number; loading?: number } = {};
let timer: ReturnType<typeof setTimeout> | undefined;

function drawPart(name: keyof typeof keys, style: ViewStyle, root?: object) {
  const view = shown[name];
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
  // The loading indicator blocks touches on the page; a text toast, which stands below it, does not.
  drawPart('loading', { pointerEvents: 'auto' }, shown.root);
  drawPart('notice', { pointerEvents: 'none', paddingTop: shown.loading ? 200 : 0 });
}

function pass(message: unknown, duration?: number, mark?: ImageSourcePropType) {
  const text = textOf(message);
  if (!text && !mark) return;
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

/** The bundle's toasts: at most one toast, the newest, and one loading indicator. */
export const ToastCore = {
  Info: (message?: string, duration?: number) => pass(message, duration),
  Success: (message?: string, duration?: number) => pass(message, duration, success),
  Failure: (message?: string, duration?: number) => pass(message, duration, failure),
  Loading(message?: string) {
    draw({
      root: newestRoot(),
      loading: (
        <Notice text={textOf(message)} style={styles.loading} label="加载中">
          <Spinner size={32} />
        </Notice>
      ),
    });
  },
  StopLoading: () => draw({ loading: undefined }),
  /** As `StopLoading`, but not for what lies below the newest root. */
  StopLoadingInFront: () => shown.root === newestRoot() && draw({ loading: undefined }),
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
