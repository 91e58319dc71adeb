import { PreDimens } from 'pre_box';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkuPicture } from '../components/ChoiceRow';
import { DetailLook, DetailText } from '../components/DetailLook';
import { SectionHeading } from '../components/SectionHeading';
import { skuStyles } from '../components/skuStyles';
import type { SkuDetailRecord } from '../types';
import { Carousel } from './Carousel';
import { AttributeRow, ProductName, SkuDetailHtml } from './parts';

export const HardSkuDetail = ({ sku }: { sku: SkuDetailRecord }) => (
  <>
    <Carousel urls={(sku.images ?? []).map(({ url }) => url)} height={PreDimens.fill_width} />
    <HardSkuFacts sku={sku} />
    <SkuDetailHtml html={sku.detailContent} />
  </>
);

export function HardSkuFacts({ sku }: { sku: SkuDetailRecord }) {
  const { craftPicture } = useContext(DetailLook);
  return (
    <>
      <ProductName>{sku.categoryName}</ProductName>
      <DetailText style={skuStyles.paragraph}>{sku.productName}</DetailText>
      {sku.desc ? (
        <>
          <SectionHeading title="亮点" />
          <DetailText style={skuStyles.paragraph}>{sku.desc}</DetailText>
        </>
      ) : null}
      {sku.craftVoList?.length ? <SectionHeading title="工艺" /> : null}
      {sku.craftVoList?.map(({ craftName, url, desc }) => (
        <View key={craftName} style={styles.craft}>
          <DetailText style={[skuStyles.name, skuStyles.bold]}>{craftName}</DetailText>
          <View style={skuStyles.row}>
            <SkuPicture uri={url} style={[styles.picture, craftPicture]} />
            <DetailText style={[skuStyles.note, skuStyles.fill]}>{desc}</DetailText>
          </View>
        </View>
      ))}
      {sku.attributes?.length ? <SectionHeading title="属性" /> : null}
      {sku.attributes?.map(({ key, value }) => (
        <AttributeRow key={`${key}:${value}`} name={key}>
          {value}
        </AttributeRow>
      ))}
    </>
  );
}

const { p12, p24, p30, p160 } = PreDimens;

const styles = StyleSheet.create({
  craft: { gap: p12, marginHorizontal: p30, marginBottom: p24 },
  picture: { width: p160, height: p160, marginRight: p24 },
});
