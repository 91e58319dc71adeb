import { Component, createRef, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { ActivityIndicator, Text, View } from 'react-native';

interface Props {
  source: { uri?: string; html?: string };
  injectedJavaScript?: string;
  renderError?(domain: string | undefined, code: number, description: string): ReactNode;
  onMessage?(event: object): void;
  onNavigationStateChange?(event: object): void;
  onContentProcessDidTerminate?(event: object): void;
}

type Page = Window & { ReactNativeWebView?: object; eval(script: string): unknown };

/** What the phone does to the web views: the test may take the network away, or end their processes. */
export const phone = {
  isOnline: true,
  views: new Set<WebView>(),
  endProcesses: () =>
    flushSync(() => {
      for (const view of phone.views) view.endProcess();
    }),
};

/** In points, of a page that says nothing about its viewport; the phone then shrinks it. */
const deskWidth = 980;

/** Like the library's view on Android: each new fragment of the address finishes a page, and runs the script anew. */
export class WebView extends Component<Props, { phase: 'loading' | 'error' | 'shown' | 'white' }> {
  state = { phase: 'loading' as const };
  private frame = createRef<HTMLIFrameElement>();

  componentDidMount() {
    phone.views.add(this);
    this.load();
  }

  componentWillUnmount() {
    phone.views.delete(this);
  }

  private load() {
    this.setState({ phase: phone.isOnline ? 'shown' : 'error' });
  }

  reload() {
    if (this.state.phase !== ('white' as string)) this.load();
  }

  endProcess() {
    this.setState({ phase: 'white' });
    this.props.onContentProcessDidTerminate?.({ nativeEvent: {} });
  }

  private start = () => {
    const page = this.frame.current!.contentWindow as Page;
    const url = 'about:blank';
    page.ReactNativeWebView = {
      postMessage: (data: string) => this.props.onMessage?.({ nativeEvent: { data, url } }),
    };
    const finish = () => {
      if (this.props.injectedJavaScript) page.eval(`(function() {\n${this.props.injectedJavaScript};\n})();`);
      this.props.onNavigationStateChange?.({ title: page.document.title, url });
    };
    if (!page.document.querySelector('meta[name=viewport]')) {
      this.frame.current!.style.cssText = `width: ${deskWidth}px; max-width: none`;
    }
    page.addEventListener('hashchange', finish);
    finish();
  };

  render() {
    const { source, renderError } = this.props;
    const phase: string = this.state.phase;
    return (
      <View style={{ flex: 1 }}>
        {phase === 'loading' && <ActivityIndicator />}
        {phase === 'shown' && (
          <iframe ref={this.frame} title="web" src={source.uri} srcDoc={source.html} onLoad={this.start} />
        )}
        {phase === 'error' &&
          (renderError?.(undefined, -2, 'net::ERR_INTERNET_DISCONNECTED') ?? <Text>Error loading page</Text>)}
      </View>
    );
  }
}
