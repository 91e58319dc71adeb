import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import { isWebAddress } from '../device/web/isWebAddress';
import type { PdfViewProps } from './PdfView.types';

export function PdfView({ source, style, onLoadComplete, onError }: PdfViewProps) {
  const canLoad = isWebAddress(source.uri);
  const refuse = useEffectEvent(() => onError?.(new Error('A PDF needs a web address.')));
  useEffect(() => {
    if (!canLoad) refuse();
  }, [canLoad]);

  return (
    <View style={[styles.fill, style]}>
      {canLoad && (
        <Pdf
          source={source}
          trustAllCerts={false}
          style={styles.fill}
          onLoadComplete={(pageCount, filePath) => onLoadComplete?.(pageCount, filePath)}
          onError={onError}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
