export { WebFrame as WebView, type WebFrameProps as WebViewProps } from '@kelvra/platform';
export { Image, type ImageProps } from './Image';
export { ImageBackground, type ImageBackgroundProps } from './ImageBackground';
