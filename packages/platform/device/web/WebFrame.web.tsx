import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { isWebAddress } from './isWebAddress';

export type WebFrameProps = WebViewProps;

export interface WebFrame {
  /** Delivers a text to the page inside. */
  postMessage(message: string): void;
  goBack(): void;
  reload(): void;
}

type Event = Record<string, unknown>;
type Reports = Record<
  'onLoadStart' | 'onLoad' | 'onLoadEnd' | 'onError' | 'onMessage',
  ((event: Event) => void) | undefined
>;

/** What the embedded page reports; a page from an HTML string has no URL. */
interface Whereabouts {
  kelvraTitle: string;
  kelvraUrl?: string;
}

/** Gives a page from an HTML string the API of a native web view, and reports possible title changes. */
const bridge = `<script>
window.ReactNativeWebView = { postMessage: function (data) { parent.postMessage(String(data), '*'); } };
function tellTitle() { parent.postMessage({ kelvraTitle: document.title }, '*'); }
addEventListener('hashchange', tellTitle);
addEventListener('load', tellTitle);
</script>`;

/** Chromium drops a navigation that comes just as another one commits. A frame that is put in anew has none. */
function renew(frame: HTMLIFrameElement): void {
  const { parentNode, nextSibling } = frame;
  frame.remove();
  parentNode?.insertBefore(frame, nextSibling);
}

/**
 * A web page inside the app. A page from an address reaches `onMessage` through `parent.postMessage(text)`,
 * and can be followed through its links when each page tells `{ kelvraTitle, kelvraUrl }` in the same way;
 * one from an HTML text also has `ReactNativeWebView`, and is kept apart from the app's own storage.
 */
export function WebFrame({ ref, ...props }: WebFrameProps & { ref?: Ref<WebFrame> }) {
  const { source, style, containerStyle, injectedJavaScript, renderLoading, renderError, testID } = props;
  const { javaScriptEnabled = true, scrollEnabled = true, startInLoadingState = false } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setIsLoading] = useState(startInLoadingState);
  const [unreachable, setUnreachable] = useState<string>();
  /** The frame's history; the last entry is the current page. */
  const way = useRef<string[]>([]);
  const isUnderWay = useRef(false);

  const { uri, html } = (source ?? {}) as { uri?: string; html?: string };
  const url = isWebAddress(uri) ? uri : undefined;
  const run = injectedJavaScript ? `<script>${injectedJavaScript}</script>` : '';
  const content = html === undefined ? undefined : bridge + html + run;

  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  const page = (title = '', loading = false) => ({
    url: way.current.at(-1) ?? 'about:blank',
    title,
    loading,
    canGoBack: way.current.length > 1,
    canGoForward: false,
  });
  const report = (name: keyof Reports, nativeEvent: Event) =>
    (latest.current as unknown as Reports)[name]?.({ nativeEvent });

  const startPage = (...addresses: string[]) => {
    way.current = addresses;
    report('onLoadStart', page('', true));
  };

  /** The frame's attributes already name the new page. */
  const begin = (...addresses: string[]) => {
    startPage(...addresses);
    if (isUnderWay.current && frame.current) renew(frame.current);
    isUnderWay.current = true;
  };

  useEffect(() => {
    if (url ?? content) begin(...(url ? [url] : []));
  }, [url, content]);

  // An iframe reports a failed load as a load, so an owner with an error view needs a request of its own.
  useEffect(() => {
    if (!url || !latest.current.renderError) return;
    const probe = new AbortController();
    fetch(url, { method: 'HEAD', mode: 'no-cors', signal: probe.signal }).catch(() => {
      if (probe.signal.aborted) return;
      setUnreachable(url);
      report('onError', page());
    });
    return () => probe.abort();
  }, [url]);

  useEffect(() => {
    const hear = ({ source: sender, origin, data }: MessageEvent<string | Whereabouts | null>) => {
      if (!frame.current || sender !== frame.current.contentWindow) return;
      if (typeof data === 'string') return report('onMessage', { ...page(), url: origin, data });
      if (typeof data?.kelvraTitle !== 'string') return;
      const { kelvraTitle, kelvraUrl = '' } = data;
      const isNext = kelvraUrl.startsWith(`${origin}/`) && kelvraUrl !== way.current.at(-1);
      if (isNext) startPage(...way.current, kelvraUrl);
      latest.current.onNavigationStateChange?.({
        ...page(kelvraTitle),
        lockIdentifier: 0,
        navigationType: 'other',
      });
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  });

  const onLoad = () => {
    isUnderWay.current = false;
    setIsLoading(false);
    report('onLoad', page());
    report('onLoadEnd', page());
    if (url)
      latest.current.onNavigationStateChange?.({ ...page(), lockIdentifier: 0, navigationType: 'other' });
  };

  const show = (addresses: string[]) => {
    if (!frame.current) return;
    frame.current.src = addresses.at(-1)!;
    begin(...addresses);
  };
  useImperativeHandle(ref, () => ({
    postMessage: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
    // The browser's own history is shared by all frames of the phone.
    goBack: () => {
      if (way.current.length > 1) show(way.current.slice(0, -1));
    },
    reload: () => {
      if (url) show(way.current);
      else if (frame.current && content) {
        frame.current.srcdoc = content;
        begin();
      }
    },
  }));

  const scripts = javaScriptEnabled ? 'allow-scripts ' : '';
  return (
    <View testID={testID} style={[styles.box, containerStyle, style]}>
      {(url ?? content) ? (
        <iframe
          ref={frame}
          title="web"
          src={url}
          srcDoc={url ? undefined : content}
          onLoad={onLoad}
          scrolling={scrollEnabled ? 'auto' : 'no'}
          sandbox={`${scripts}allow-forms allow-modals allow-popups${url ? ' allow-same-origin' : ''}`}
          style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
        />
      ) : null}
      {isLoading ? (
        <View style={[StyleSheet.absoluteFill, styles.loading]}>
          {renderLoading?.() ?? <ActivityIndicator color="#ED7100" />}
        </View>
      ) : null}
      {url && url === unreachable ? renderError?.(undefined, -1, 'The page is unreachable') : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden', backgroundColor: 'white' },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
