import { PreDimens } from 'pre_box';
import { type ComponentProps, useMemo, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { HtmlFrame } from './HtmlFrame';
import textBone from './images/textBone.png';
import { measure, measuredHtml } from './measuredHtml';

interface WebViewAutoHeightProps extends Omit<ComponentProps<typeof HtmlFrame>, 'html' | 'script'> {
  /** A whole document, with the end of its body. */
  source: { html: string };
  minHeight?: number;
  /** Until the content has been measured. */
  initialHeight?: number;
}

/** A web page as high as its content, for pages that scroll around it. */
export function WebViewAutoHeight({
  source,
  minHeight = 1800,
  initialHeight = minHeight,
  ...props
}: WebViewAutoHeightProps) {
  const [realContentHeight, setRealContentHeight] = useState(initialHeight);
  const html = useMemo(() => measuredHtml(source.html), [source.html]);
  return (
    <View style={[styles.box, { height: Math.max(realContentHeight, minHeight) }]}>
      <HtmlFrame
        {...props}
        html={html}
        script={measure}
        scrollEnabled={false}
        javaScriptEnabled
        startInLoadingState
        renderLoading={() => <Image source={textBone} style={styles.bone} />}
        onNavigationStateChange={({ title }) => {
          const height = Number.parseInt(title, 10);
          if (height) setRealContentHeight(height);
        }}
      />
    </View>
  );
}

const boneWidth = PreDimens.fill_width - PreDimens.p60;

const styles = StyleSheet.create({
  box: { paddingHorizontal: PreDimens.p30 },
  bone: { position: 'absolute', top: PreDimens.p10, width: boneWidth, height: boneWidth * 0.62 },
});
