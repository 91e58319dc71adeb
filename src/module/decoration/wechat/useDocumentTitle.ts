import { webPage } from '@kelvra/platform';
import { useEffect } from 'react';

/** Names the browser's page while the caller is mounted, and gives the name of the page below back after it. */
export function useDocumentTitle(title: string): void {
  useEffect(() => {
    const before = webPage.title();
    webPage.setTitle(title);
    return () => webPage.setTitle(before);
  }, [title]);
}
