import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** Only http and https addresses load. With `cache` a phone keeps the downloaded file. */
  source: { uri: string; cache?: boolean };
  /** `filePath` is the local copy; in a browser it lasts as long as the view. */
  onLoadComplete?(pageCount: number, filePath: string): void;
  /** Above 1 the page is wider than the view. A browser never enlarges it. */
  onScaleChanged?(scale: number): void;
  onError?(error: unknown): void;
  style?: StyleProp<ViewStyle>;
}
