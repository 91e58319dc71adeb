import { WebView } from 'dovra-design';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { originOf } from '@/services/address/isOwnAddress';
import { readJson } from '../common/utils/readJson';

/** A request from a shop page to the app. */
export interface YouZanNotice {
  /** 1: somebody must log in, 2: share this page */
  type: number;
  /** Some phones hand it over as JSON text. */
  response?: string | YouZanShare;
}

export interface YouZanShare {
  link?: string;
  title?: string;
  desc?: string;
  img_url?: string;
  imgurl?: string;
}

interface YouZanWebViewProps {
  /** The shop's start URL. */
  urlStr: string;
  onReceiveNotice: (notice: YouZanNotice) => void;
  /** Each time a page begins to load, and when it has. */
  onLoadingStart: (event: { url?: string; canGoBack?: boolean }) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<YouZanWebView>;
}

export interface YouZanWebView {
  goBack(): void;
  /** Loads the present page again, as whoever is logged in to the shop by now. */
  reloadData(): void;
  /** Returns to the shop's first page. */
  resetYouZanWebView(): void;
}

/** Our shop at the outside mall. Its pages send their notices as JSON text; messages from other pages are ignored. */
export function YouZanWebView({ urlStr, onReceiveNotice, onLoadingStart, style, ref }: YouZanWebViewProps) {
  const page = useRef<WebView>(null);
  const [visit, setVisit] = useState(0);
  useImperativeHandle(ref, () => ({
    goBack: () => page.current?.goBack(),
    reloadData: () => page.current?.reload(),
    resetYouZanWebView: () => setVisit((count) => count + 1),
  }));
  return (
    <WebView
      key={visit}
      ref={page}
      source={{ uri: urlStr }}
      startInLoadingState
      style={style}
      // An iPhone reports a page that the shop shows by `history.pushState` here alone.
      onNavigationStateChange={onLoadingStart}
      onMessage={({ nativeEvent: { url, data } }) => {
        const notice = originOf(url) === originOf(urlStr) ? readJson<YouZanNotice>(data) : undefined;
        if (notice) onReceiveNotice(notice);
      }}
    />
  );
}
