import { WebView, type WebViewProps } from 'dovra-design';
import { useMemo, useState } from 'react';
import { FunNativeUtils, UrlDispatcher } from '@/services';

interface HtmlFrameProps extends Omit<WebViewProps, 'source' | 'onMessage'> {
  html: string;
  /** Runs before the content is parsed. */
  script?: string;
  onLink?(url: string): void;
}

/** Frames inside the document, such as a video's, can post messages too, but don't know the nonce. */
const reportLinks = (nonce: string) => `document.addEventListener('click', function (event) {
  var link = event.target.closest('a, area');
  if (!link) return;
  event.preventDefault();
  window.ReactNativeWebView.postMessage('${nonce}' + link.getAttribute('href'));
});`;

const start = /^\s*(<!doctype[^>]*>)?\s*(<html[^>]*>)?\s*(<head[^>]*>)?/i;

function closedHtml(html: string, nonce: string, script: string): string {
  const policy = `script-src 'nonce-${nonce}'; base-uri 'none'; form-action 'none'`;
  // Without a viewport a phone lays the document out for a desk, and shrinks it.
  const head = `<meta http-equiv="Content-Security-Policy" content="${policy}">
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<script nonce="${nonce}">${reportLinks(nonce)}${script}</script>`;
  // Android lets a refresh lead away when the app is too busy to refuse it.
  return html.replace(/http-equiv/gi, 'data-$&').replace(start, (tags) => tags + head);
}

const isLink = (text: string) => /^(?!javascript:)[a-z][a-z\d+.-]*:\/\//i.test(text);

/** The document's own address, which changes by its fragment only, and the frames inside it. */
const isAllowed = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) =>
  isTopFrame === false || url.startsWith('about:');

const phoneNumber = /^tel:(?:\/\/)?(.+)/i;

const openLink = (url: string) => UrlDispatcher.push(url);

/**
 * HTML that the service's staff or a link has written. None of its scripts run, and it stays where it is: its links
 * open as all others do.
 */
export function HtmlFrame({ html, script = '', onLink = openLink, ...props }: HtmlFrameProps) {
  const [nonce] = useState(() => Math.random().toString(36).slice(2));
  const source = useMemo(
    () => ({ html: closedHtml(html, nonce, script), baseUrl: '' }),
    [html, nonce, script],
  );
  return (
    <WebView
      {...props}
      source={source}
      // The library opens what isn't on this list in other apps, without a tap.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={isAllowed}
      onMessage={({ nativeEvent: { data } }) => {
        const url = data.startsWith(nonce) ? data.slice(nonce.length) : '';
        const [, number] = phoneNumber.exec(url) ?? [];
        if (number) FunNativeUtils.phone(number);
        else if (isLink(url)) onLink(url);
      }}
    />
  );
}
