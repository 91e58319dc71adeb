import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type ReactNode, type RefObject, useContext, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { WebViewAutoHeight } from '@/component/web/WebViewAutoHeight';
import { DecorateImages } from '../../res/DecorateImages';
import { SkuPicture } from '../components/ChoiceRow';
import { DetailLook, DetailText } from '../components/DetailLook';
import { SectionHeading } from '../components/SectionHeading';
import { skuStyles } from '../components/skuStyles';
import { showPictures, titleOnly } from '../showPictures';

export const showSkuPictures = (urls: (string | undefined)[], index: number, openFrom?: string) =>
  showPictures(urls, { index, entry: titleOnly, openFrom });

/** A square as wide as the window. */
export const HeadPicture = ({ uri, onPress }: { uri?: string; onPress(): void }) => (
  <Press aria-label="查看大图" guard={500} onPress={onPress}>
    <SkuPicture uri={uri} style={styles.head} />
  </Press>
);

export const ProductName = ({ children }: { children?: string }) =>
  children ? <DetailText style={styles.productName}>{children}</DetailText> : null;

export function AttributeRow({ name, children }: { name?: string; children?: ReactNode }) {
  const look = useContext(DetailLook);
  return (
    <View style={[styles.attribute, look.attribute]}>
      <DetailText style={[styles.key, look.attributeKey]}>{name}</DetailText>
      {typeof children === 'object' && children ? (
        children
      ) : (
        <DetailText style={skuStyles.name}>{children || '-'}</DetailText>
      )}
    </View>
  );
}

/** The service sends whole documents as well as fragments. */
export const HtmlView = ({ html }: { html: string }) => (
  <WebViewAutoHeight
    minHeight={100}
    source={{ html: /<\/\s*body>/.test(html) ? html : `<html><body>${html}</body></html>` }}
    style={styles.html}
  />
);

export const SkuDetailHtml = ({ html }: { html?: string }) =>
  html ? (
    <>
      <SectionHeading title="详情" look="quiet" />
      <HtmlView html={html} />
    </>
  ) : null;

interface ScrollTopButtonProps {
  visible: boolean;
  scrollView?: RefObject<ScrollView | null>;
}

export const ScrollTopButton = ({ visible, scrollView }: ScrollTopButtonProps) =>
  visible ? (
    <Press
      aria-label="回到顶部"
      onPress={() => scrollView?.current?.scrollTo({ x: 0, y: 0, animated: true })}
      style={styles.toTop}
    >
      <Image source={DecorateImages.to_top} style={styles.toTopPicture} />
    </Press>
  ) : null;

export function DetailScroll({ children }: { children: ReactNode }) {
  const scrollView = useRef<ScrollView>(null);
  const [isFarDown, setIsFarDown] = useState(false);
  return (
    <View style={skuStyles.page}>
      <ScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }) => setIsFarDown(nativeEvent.contentOffset.y > PreDimens.fill_height)}
      >
        {children}
        <View style={skuStyles.end} />
      </ScrollView>
      <ScrollTopButton visible={isFarDown} scrollView={scrollView} />
    </View>
  );
}

const { fill_width, p10, p28, p30, p38, p40, p80, p88, p170 } = PreDimens;

const styles = StyleSheet.create({
  head: { width: fill_width, height: fill_width },
  productName: {
    marginTop: p30,
    marginHorizontal: p30,
    fontSize: p38,
    fontWeight: 'bold',
    color: PreColors.tvBlack4,
  },
  attribute: { flexDirection: 'row', marginHorizontal: p30, marginVertical: p10 },
  key: { width: p170, fontSize: p28, lineHeight: p40, color: PreColors.warmGrey },
  html: { backgroundColor: 'transparent' },
  toTop: { position: 'absolute', right: p30, bottom: p80 },
  toTopPicture: { width: p88, height: p88 },
});
