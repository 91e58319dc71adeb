import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { SkuPicture } from '../components/ChoiceRow';
import { SectionHeading } from '../components/SectionHeading';
import { skuStyles } from '../components/skuStyles';
import type { SkuDetailRecord } from '../types';
import { Carousel } from './Carousel';
import { AttributeRow, ProductName, SkuDetailHtml } from './parts';

export const HardSkuDetail = ({ sku }: { sku: SkuDetailRecord }) => (
  <>
    <Carousel urls={(sku.images ?? []).map(({ url }) => url)} height={PreDimens.fill_width} />
    <ProductName>{sku.categoryName}</ProductName>
    <Text style={skuStyles.paragraph}>{sku.productName}</Text>
    {sku.desc ? (
      <>
        <SectionHeading title="亮点" />
        <Text style={skuStyles.paragraph}>{sku.desc}</Text>
      </>
    ) : null}
    {sku.craftVoList?.length ? <SectionHeading title="工艺" /> : null}
    {sku.craftVoList?.map(({ craftName, url, desc }) => (
      <View key={craftName} style={styles.craft}>
        <Text style={[skuStyles.name, skuStyles.bold]}>{craftName}</Text>
        <View style={skuStyles.row}>
          <SkuPicture uri={url} style={styles.picture} />
          <Text style={[skuStyles.note, skuStyles.fill]}>{desc}</Text>
        </View>
      </View>
    ))}
    {sku.attributes?.length ? <SectionHeading title="属性" /> : null}
    {sku.attributes?.map(({ key, value }) => (
      <AttributeRow key={`${key}:${value}`} name={key}>
        {value}
      </AttributeRow>
    ))}
    <SkuDetailHtml html={sku.detailContent} />
  </>
);

const { p12, p24, p30, p160 } = PreDimens;

const styles = StyleSheet.create({
  craft: { gap: p12, marginHorizontal: p30, marginBottom: p24 },
  picture: { width: p160, height: p160, marginRight: p24 },
});
