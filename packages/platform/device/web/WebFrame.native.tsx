import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { onComeback } from '../onComeback';
import { isConnected } from './connection';

export type WebFrameProps = WebViewProps;
export type WebFrame = Pick<WebView, 'postMessage' | 'goBack' | 'reload'>;

const failure = () => <Text style={styles.text}>网页加载失败，点击重试</Text>;

/** Stands in place of a page that could not be loaded. A tap loads it, and so does the return of the network. */
function Failed({ load, children }: { load(): void; children: ReactNode }) {
  const newest = useRef(load);
  newest.current = load;
  useEffect(() => {
    let isShown = true;
    const comeback = onComeback(async () => {
      if ((await isConnected()) && isShown) newest.current();
    });
    return () => {
      isShown = false;
      comeback.remove();
    };
  }, []);
  return (
    <Pressable role="button" onPress={load} style={styles.error}>
      {children}
    </Pressable>
  );
}

/** A web page inside the app. */
export function WebFrame({ ref, renderError = failure, ...props }: WebFrameProps & { ref?: Ref<WebFrame> }) {
  const view = useRef<WebView>(null);
  const [process, setProcess] = useState(0);
  // The system ends a page's process to save memory, and its view stays white from then on.
  const renew = () => setProcess((count) => count + 1);
  useImperativeHandle(ref, () => ({
    postMessage: (message) => view.current?.postMessage(message),
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));
  return (
    <WebView
      key={process}
      ref={view}
      {...props}
      geolocationEnabled={false}
      mediaCapturePermissionGrantType="deny"
      renderError={(...error) => <Failed load={() => view.current?.reload()}>{renderError(...error)}</Failed>}
      onContentProcessDidTerminate={renew}
      onRenderProcessGone={renew}
    />
  );
}

const styles = StyleSheet.create({
  error: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  text: { fontSize: 14, color: '#86827F' },
});
