import { WebViewAutoHeight } from '@/component/web/WebViewAutoHeight';

const head =
  '<meta charset="utf-8"><meta name="referrer" content="never"><style>body p{padding:6px 0}body h3{margin:14px 0 2px;font-size:17px}body a{color:#ED7100}img{display:block;margin:8px 0}</style>';

export const HtmlBody = ({ html, onLink }: { html?: string | null; onLink(url: string): void }) => (
  <WebViewAutoHeight
    source={{ html: `<html><head>${head}</head><body>${html ?? ''}</body></html>` }}
    minHeight={100}
    onLink={onLink}
  />
);
