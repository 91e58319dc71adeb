/*
 * Shows the furniture list in the shared web view and sends its title to the tracker as a path,
 * again only when the title changes.
 */
import type { ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import WebViewPage, { type WebViewParams } from '@/component/web/WebViewPage';
import { FunNativeUtils } from '@/services';

/** The furniture list of a case. */
export default function SoftListWebViewPage(props: ScreenProps<WebViewParams>) {
  const title = props.navigation.state.params?.title;
  useEffect(() => FunNativeUtils.sendTracker(`/${title}`), [title]);
  return <WebViewPage {...props} />;
}
