import { useEffect, useRef } from 'react';
import { PageLoading } from './PageLoading';

interface Props {
  /** The `Code` that picks the picture. */
  code: number;
  text: string;
  /** Milliseconds for which the loading picture shows first. */
  delay?: number;
  /** A press starts the loading picture again, so render this anew when the response has come. */
  onRetry(): void;
}

/** One of the empty views of `PageLoading`, for pages that render their state instead of calling its ref. */
export function EmptyContent({ code, text, delay, onRetry }: Props) {
  const view = useRef<PageLoading>(null);
  useEffect(() => {
    const show = () => view.current?.processContent(code, text);
    if (!delay) return show();
    const timer = setTimeout(show, delay);
    return () => clearTimeout(timer);
  }, [code, text, delay]);
  return <PageLoading ref={view} refreshListener={onRetry} />;
}
