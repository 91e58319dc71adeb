/*
 * Shows a web address or an HTML text in an iframe and reports to the caller through a web view's
 * callbacks. An address that passes `isWebAddress` wins over the HTML; with neither, no iframe is
 * rendered. Loads are reported from the iframe's load event, while texts and titles arrive as
 * window messages. A count of the loads, kept in a ref, tells whether the page can go back.
 */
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
  'onLoadStart' | 'onLoad' | 'onLoadEnd' | 'onMessage',
  ((event: Event) => void) | undefined
>;

/** Gives a page from an HTML text what a phone's web view gives it, and tells when its title may have changed. */
const bridge = `<script>
window.ReactNativeWebView = { postMessage: function (data) { parent.postMessage(String(data), '*'); } };
function tellTitle() { parent.postMessage({ kelvraTitle: document.title }, '*'); }
addEventListener('hashchange', tellTitle);
addEventListener('load', tellTitle);
</script>`;

/**
 * A web page inside the app. A page from an address reaches `onMessage` through `parent.postMessage(text)`;
 * one from an HTML text also has `ReactNativeWebView`, and is kept apart from the app's own storage.
 */
export function WebFrame({ ref, ...props }: WebFrameProps & { ref?: Ref<WebFrame> }) {
  const { source, style, containerStyle, injectedJavaScript, renderLoading, testID } = props;
  const { javaScriptEnabled = true, scrollEnabled = true, startInLoadingState = false } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  // Covers the frame until the first load ends; later loads don't bring the cover back.
  const [isLoading, setIsLoading] = useState(startInLoadingState);
  const loads = useRef(0);

  const { uri, html } = (source ?? {}) as { uri?: string; html?: string };
  const url = isWebAddress(uri) ? uri : undefined;
  // Placed after the HTML, so that the script finds the elements before it already parsed.
  const run = injectedJavaScript ? `<script>${injectedJavaScript}</script>` : '';
  const content = html === undefined ? undefined : bridge + html + run;

  // Holds the props of the last render, so that a load or message reaches the callbacks passed
  // most recently.
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  const page = (title = '', loading = false) => ({
    url: url ?? 'about:blank',
    title,
    loading,
    canGoBack: loads.current > 1,
    canGoForward: false,
  });
  const report = (name: keyof Reports, nativeEvent: Event) =>
    (latest.current as unknown as Reports)[name]?.({ nativeEvent });

  // Depends on the source alone: other props may change without a new `onLoadStart`, and a link
  // followed inside the frame doesn't cause one either.
  useEffect(() => {
    if (url ?? content) report('onLoadStart', page('', true));
  }, [url, content]);

  // Without a dependency list the listener is renewed after each render, so `page` reports the
  // current address.
  useEffect(() => {
    const hear = ({ source: sender, data }: MessageEvent) => {
      // Other frames and windows can post to this window too; their messages are dropped.
      if (!frame.current || sender !== frame.current.contentWindow) return;
      // A string is the page's own message; the bridge sends its title as an object, which keeps
      // the two apart.
      if (typeof data === 'string') return report('onMessage', { data });
      if (typeof data?.kelvraTitle === 'string')
        latest.current.onNavigationStateChange?.({
          ...page(data.kelvraTitle),
          lockIdentifier: 0,
          navigationType: 'other',
        });
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  });

  const onLoad = () => {
    loads.current += 1;
    setIsLoading(false);
    report('onLoad', page());
    report('onLoadEnd', page());
    // For an HTML text the bridge sends the title on load, and that message reports the navigation
    // instead.
    if (url)
      latest.current.onNavigationStateChange?.({ ...page(), lockIdentifier: 0, navigationType: 'other' });
  };

  useImperativeHandle(ref, () => ({
    postMessage: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
    goBack: () => {
      // When going back loads the earlier page, `onLoad` counts it again: from 3 loads, 3 - 2 + 1
      // gives 2.
      loads.current = Math.max(0, loads.current - 2);
      window.history.back();
    },
    reload: () => {
      const shown = frame.current;
      // Setting the source again loads it anew, and returns to the given address if the user has
      // followed links.
      if (shown && url) shown.src = url;
      else if (shown && content) shown.srcdoc = content;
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
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden', backgroundColor: 'white' },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
