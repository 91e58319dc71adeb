import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sameId } from '@/services';
import { DecorateConst } from '../../decorate/DecorateConst';
import { SkuPicture } from '../../sku/components/ChoiceRow';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import { AttributeRow, HeadPicture, HtmlView } from '../../sku/detail/parts';
import { showPictures } from '../../sku/showPictures';
import type { CustomDetailState } from '../CustomGoodsAction';
import type { CustomGoodsDetail, CustomPicture } from '../types';

export function showCustomPictures(
  pictures: CustomPicture[] | undefined,
  index: number,
  openFrom = '商品详情-定制窗帘',
): void {
  showPictures(
    (pictures ?? []).map(({ bigImage }) => bigImage),
    { index, openFrom },
  );
}

interface CustomElementsProps {
  data: CustomGoodsDetail;
  hidesBrand: boolean;
  onPicture(pictures: CustomPicture[], index: number): void;
}

export const CustomElements = ({ data, hidesBrand, onPicture }: CustomElementsProps) =>
  data.elementList?.map(({ title, imageList, attributeList }) => (
    <Fragment key={title}>
      <SectionHeading title={title} look="short" />
      <View style={styles.pictures}>
        {imageList?.map(({ smallImage }, index) => (
          <Press
            key={String(smallImage)}
            aria-label="查看大图"
            guard={500}
            onPress={() => onPicture(imageList, index)}
          >
            <SkuPicture uri={smallImage} style={styles.picture} />
          </Press>
        ))}
      </View>
      {attributeList
        ?.filter(({ attributeName }) => !hidesBrand || attributeName !== '品牌')
        .map(({ attributeName, attributeValue }) => (
          <AttributeRow key={attributeName} name={attributeName}>
            {attributeValue}
          </AttributeRow>
        ))}
    </Fragment>
  ));

export function CustomGoodsDetailView({
  data = {},
  lastCategoryId,
  topCategoryId,
}: Omit<CustomDetailState, 'indicator'>) {
  const hidesBrand = [lastCategoryId, topCategoryId].some((id) =>
    sameId(id, DecorateConst.NEW_CUSTOMIZED_CURTAINS_ID),
  );
  return (
    <>
      <HeadPicture
        uri={data.headImages?.[0]?.smallImage}
        onPress={() => showCustomPictures(data.headImages, 0)}
      />
      <SectionHeading title={data.title} look="short" />
      {data.description ? <Text style={skuStyles.paragraph}>{data.description}</Text> : null}
      <CustomElements data={data} hidesBrand={hidesBrand} onPicture={showCustomPictures} />
      {data.graphicDetail ? (
        <>
          <SectionHeading title="图文详情" look="short" />
          <HtmlView html={data.graphicDetail} />
        </>
      ) : null}
    </>
  );
}

const { p8, p12, p20, p30, p120 } = PreDimens;

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: p20, marginHorizontal: p30, marginBottom: p12 },
  picture: { width: p120, height: p120, borderRadius: p8 },
});
