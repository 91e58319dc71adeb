import { PreColors, PreDimens } from 'pre_box';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sameId } from '@/services';
import { DecorateConst } from '../../decorate/DecorateConst';
import { DetailText } from '../components/DetailLook';
import { SectionHeading } from '../components/SectionHeading';
import { skuStyles } from '../components/skuStyles';
import type { SkuDetailRecord } from '../types';
import { AttributeRow, HeadPicture, ProductName, SkuDetailHtml, showSkuPictures } from './parts';

const Pictures = ({ urls }: { urls: (string | undefined)[] }) => (
  <HeadPicture uri={urls[0]} onPress={() => showSkuPictures(urls, 0, '商品详情-软装')} />
);

export const SoftSkuDetail = ({ sku }: { sku: SkuDetailRecord }) => (
  <>
    <Pictures urls={(sku.images ?? []).map(({ url }) => url)} />
    <ProductName>{sku.productName}</ProductName>
    <SoftSkuFacts sku={sku} />
    <SkuDetailHtml html={sku.detailContent} />
  </>
);

export const CustomSkuDetail = ({ sku }: { sku: SkuDetailRecord }) => (
  <>
    <Pictures urls={[sku.imageUrl]} />
    <CustomSkuFacts sku={sku} />
    <SkuDetailHtml html={sku.detailContent} />
  </>
);

export function SoftSkuFacts({ sku }: { sku: SkuDetailRecord }) {
  const hidesBrand = sameId(sku.lastCategoryId, DecorateConst.CUSTOMIZED_CURTAINS_ID);
  const attributes = sku.attributes ?? [];
  return (
    <>
      {sku.desc ? (
        <>
          <SectionHeading title="商品描述" look="quiet" />
          <DetailText style={skuStyles.paragraph}>{sku.desc}</DetailText>
        </>
      ) : null}
      {attributes.length ? <SectionHeading title="属性" look="quiet" /> : null}
      {attributes
        .filter(({ key }) => !hidesBrand || key !== '品牌')
        .map(({ key, value }) => (
          <AttributeRow key={`${key}:${value}`} name={key}>
            {value}
          </AttributeRow>
        ))}
    </>
  );
}

export const CustomSkuFacts = ({ sku }: { sku: SkuDetailRecord }) => (
  <>
    <ProductName>{sku.spuName}</ProductName>
    <SectionHeading title="属性" look="quiet" />
    <AttributeRow name="尺寸">{sku.measure}</AttributeRow>
    {sku.customItemList?.map(({ title, info }) => (
      <Fragment key={title}>
        <SectionHeading title={title} />
        {info?.map(({ name, value, attrs }) => (
          <Fragment key={name}>
            <AttributeRow name={name}>{value}</AttributeRow>
            {attrs?.map((attr) => (
              <AttributeRow key={attr.info?.[0]?.name}>
                <View style={skuStyles.row}>
                  <Text style={styles.tag}>{attr.info?.[0]?.name}</Text>
                  <DetailText style={skuStyles.name}>{attr.info?.[0]?.value}</DetailText>
                </View>
              </AttributeRow>
            ))}
          </Fragment>
        ))}
      </Fragment>
    ))}
  </>
);

const { p16, p18, p20, p36 } = PreDimens;

const styles = StyleSheet.create({
  tag: {
    marginRight: p16,
    paddingHorizontal: p16,
    borderRadius: p18,
    overflow: 'hidden',
    fontSize: p20,
    lineHeight: p36,
    fontWeight: 'bold',
    color: PreColors.white,
    backgroundColor: PreColors.Orange.orange_2,
  },
});
