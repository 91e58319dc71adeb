export { WebView as WebFrame, type WebViewProps as WebFrameProps } from 'react-native-webview';
