import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

interface PdfPageProps {
  page: PDFPageProxy;
  width: number;
  onError(error: unknown): void;
}

/** The library's own `getTextContent` iterates over the stream, which older Safaris can't. */
async function readText(page: PDFPageProxy) {
  const reader = page.streamTextContent().getReader();
  let text = '';
  for (let part = await reader.read(); !part.done; part = await reader.read())
    for (const item of part.value.items) text += item.str ?? '';
  return text;
}

/** Rendered only while in view, so that a long document fits a phone's memory. */
export function PdfPage({ page, width, onError }: PdfPageProps) {
  const element = useRef<HTMLCanvasElement>(null);
  const [isInView, setInView] = useState(false);
  const [text, setText] = useState('');
  const fail = useEffectEvent(onError);
  const size = page.getViewport({ scale: 1 });

  useEffect(() => {
    const observer = new IntersectionObserver((entries) => setInView(entries.at(-1)!.isIntersecting));
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    if (!isInView || !width) return;
    const canvas = element.current!;
    const viewport = page.getViewport({ scale: (width * Math.max(2, devicePixelRatio)) / size.width });
    Object.assign(canvas, { width: viewport.width, height: viewport.height });
    const task = page.render({ canvas, viewport });
    task.promise
      .then(() => readText(page))
      .then(setText)
      .catch((error: Error) => error.name !== 'RenderingCancelledException' && fail(error));
    return () => {
      task.cancel();
      Object.assign(canvas, { width: 0, height: 0 });
    };
  }, [page, width, size.width, isInView]);

  const height = (width * size.height) / size.width;
  return (
    <canvas
      ref={element}
      role="img"
      aria-label={text}
      style={{ width, height, marginBottom: 8, background: '#fff' }}
    />
  );
}
