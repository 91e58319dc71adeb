import { PreDimens } from 'pre_box';
import { memo } from 'react';
import { View } from 'react-native';
import { WebViewAutoHeight } from '@/component/web/WebViewAutoHeight';

const WEB_VIEW_PADDING = PreDimens.p30;

/** The service's HTML, kept apart from the app in a web view. */
export const HtmlView = memo(({ html, margin = 0 }: { html?: string; margin?: number }) =>
  html ? (
    <View style={{ marginHorizontal: margin - WEB_VIEW_PADDING }}>
      <WebViewAutoHeight
        source={{
          html: `<!doctype html><html><head><meta charset="utf-8"></head><body>${html}</body></html>`,
        }}
        minHeight={0}
        initialHeight={PreDimens.p200}
      />
    </View>
  ) : null,
);
