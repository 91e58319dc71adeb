import { isWebAddress } from '@kelvra/platform';
import { WebView, type WebViewProps } from 'dovra-design';
import { StateFace } from 'dovra-design/core';
import { useEffect, useState } from 'react';
import { isOwnAddress, readBaseRequest, UrlDispatcher } from '@/services';
import { isStaffApp } from '@/services/session/isStaffApp';

interface SiteFrameProps extends Omit<WebViewProps, 'source'> {
  url?: string;
  headers?: Record<string, string>;
}

/** On Android each page in a frame of ours may film as soon as the app may, so a foreign one belongs to the host. */
function ForeignSite({ url }: { url: string }) {
  const open = () => UrlDispatcher.push(url);
  useEffect(open, [url]);
  return <StateFace title="网页已在新页面中打开" hint="点击再次打开" onPress={open} />;
}

/** One of our web pages; in the apps of staff, any. Whoever opens a link chooses its address. */
export function SiteFrame({ url = '', headers, ...props }: SiteFrameProps) {
  const [isStaff, setIsStaff] = useState<boolean>();
  useEffect(() => {
    readBaseRequest().then(
      (app) => setIsStaff(isStaffApp(app)),
      () => setIsStaff(false),
    );
  }, []);
  if (!isWebAddress(url)) return null;
  if (isStaff || isOwnAddress(url))
    return <WebView {...props} source={{ uri: url, headers }} javaScriptEnabled startInLoadingState />;
  return isStaff === undefined ? null : <ForeignSite url={url} />;
}
