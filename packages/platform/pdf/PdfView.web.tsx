import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { isWebAddress } from '../device/web/isWebAddress';
import { PdfPage } from './PdfPage.web';
import type { PdfViewProps } from './PdfView.types';

/** The document and its local copy last until `signal` aborts. */
async function load(uri: string, signal: AbortSignal) {
  if (!isWebAddress(uri)) throw new Error('A PDF needs a web address.');
  const library = import('./openPdf.web').then(({ loadOpener }) => loadOpener());
  const [response, openPdf] = await Promise.all([fetch(uri, { signal }), library]);
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const bytes = await response.arrayBuffer();
  signal.throwIfAborted();
  // We set the MIME type, not the server: a blob address has the app's origin, and must never open as a page.
  const filePath = URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
  const task = openPdf(bytes);
  signal.addEventListener('abort', () => {
    URL.revokeObjectURL(filePath);
    void task.destroy();
  });
  const pdf = await task.promise;
  const pages = await Promise.all(Array.from({ length: pdf.numPages }, (_, index) => pdf.getPage(index + 1)));
  signal.throwIfAborted();
  return { pages, filePath };
}

export function PdfView({ source: { uri }, style, onLoadComplete, onError }: PdfViewProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>();
  const [width, setWidth] = useState(0);
  const reportLoad = useEffectEvent((count: number, filePath: string) => onLoadComplete?.(count, filePath));
  function fail(error: unknown) {
    setPages([]);
    onError?.(error);
  }
  const reportError = useEffectEvent(fail);

  useEffect(() => {
    const loading = new AbortController();
    setPages(undefined);
    load(uri, loading.signal).then(
      (loaded) => {
        setPages(loaded.pages);
        reportLoad(loaded.pages.length, loaded.filePath);
      },
      (error) => loading.signal.aborted || reportError(error),
    );
    return () => loading.abort();
  }, [uri]);

  return (
    <View style={[styles.view, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {pages ? (
        <ScrollView style={StyleSheet.absoluteFill}>
          {pages.map((page) => (
            <PdfPage key={page.pageNumber} page={page} width={width} onError={fail} />
          ))}
        </ScrollView>
      ) : (
        <ActivityIndicator color="#999" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, justifyContent: 'center', backgroundColor: '#EEE' } });
