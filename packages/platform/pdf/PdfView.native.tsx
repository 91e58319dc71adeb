import SHA1 from 'crypto-js/sha1';
import { useEffect, useEffectEvent, useRef } from 'react';
import { PixelRatio, Platform, StyleSheet, View } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import { isWebAddress } from '../device/web/isWebAddress';
import type { PdfViewProps } from './PdfView.types';

export function PdfView({ source, style, onLoadComplete, onScaleChanged, onError }: PdfViewProps) {
  const canLoad = isWebAddress(source.uri);
  const refuse = useEffectEvent(() => onError?.(new Error('A PDF needs a web address.')));
  useEffect(() => {
    if (!canLoad) refuse();
  }, [canLoad]);

  /** In pixels. */
  const width = useRef({ view: 0, firstPage: 0 }).current;
  // Android compares the page in front with the first one, so a wider page would count as enlarged.
  const scaleOf = (scale: number) => (Platform.OS === 'ios' ? scale : (scale * width.firstPage) / width.view);

  const cacheFileName = `${SHA1(source.uri)}.pdf`;
  async function fail(error: unknown) {
    // The library takes a saved file without a look at it, so a damaged one would come again for ever.
    const { dirs, unlink } = ReactNativeBlobUtil.fs;
    await unlink(`${dirs.CacheDir}/${cacheFileName}`).catch(() => {});
    onError?.(error);
  }

  return (
    <View
      style={[styles.fill, style]}
      onLayout={({ nativeEvent: { layout } }) => {
        width.view = PixelRatio.getPixelSizeForLayoutSize(layout.width);
      }}
    >
      {canLoad && (
        <Pdf
          source={{ ...source, cacheFileName }}
          trustAllCerts={false}
          style={styles.fill}
          onLoadComplete={(pageCount, filePath, page) => {
            width.firstPage = page.width;
            onLoadComplete?.(pageCount, filePath);
          }}
          onScaleChanged={(scale) => onScaleChanged?.(scaleOf(scale))}
          onError={fail}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
