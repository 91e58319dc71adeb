/*
 * Provides the dialog pages for soft products: a single product, ready-made or made to measure,
 * and a group with its elements. Each component loads by id and then places a header picture above
 * the name and facts, all inside `OnBackdrop` for light text. A press on a picture passes the list
 * of image addresses to the picture viewer.
 */
import { PreDimens } from 'pre_box';
import { PageLoading, useLoadingPage } from '@/component/page';
import { type Id, sameId } from '@/services';
import { FurnitureType } from '../../../checklist/types';
import { type CustomDetailState, CustomGoodsAction } from '../../../custom/CustomGoodsAction';
import { CustomElements } from '../../../custom/detail/CustomGoodsDetailView';
import type { CustomPicture } from '../../../custom/types';
import { DecorateConst } from '../../../decorate/DecorateConst';
import { DetailText } from '../../../sku/components/DetailLook';
import { skuStyles } from '../../../sku/components/skuStyles';
import { ProductName } from '../../../sku/detail/parts';
import { CustomSkuFacts, SoftSkuFacts } from '../../../sku/detail/SoftSkuDetail';
import { useSoftSkuDetail } from '../../../sku/detail/useSoftSkuDetail';
import { showPictures, titleOnly } from '../../../sku/showPictures';
import { HeaderPicture, LoadingBox, OnBackdrop } from './parts';

const { fill_width, p120, p256, p464 } = PreDimens;

export function DraftContrastSoftSkuDetail({ skuId, furnitureType }: { skuId: Id; furnitureType?: number }) {
  const { status, data: sku, retry } = useSoftSkuDetail(skuId, furnitureType);
  // `retry` goes to the loading view, so that a reload can be started from there.
  if (status === 'loading') {
    return (
      <LoadingBox>
        <PageLoading refreshListener={retry} />
      </LoadingBox>
    );
  }
  // Any other status without a product leaves the page blank.
  if (!sku) return null;
  const isCustom = furnitureType === FurnitureType.madeToMeasure;
  // A made-to-measure product has a single `imageUrl`, wrapped into a list so that header and
  // viewer work alike for both kinds. Missing `images` give an empty list, and the header then
  // gets no address.
  const urls = isCustom ? [sku.imageUrl] : (sku.images ?? []).map(({ url }) => url);
  return (
    <OnBackdrop keyWidth={isCustom ? p120 : p256}>
      <HeaderPicture uri={urls[0]} height={p464} onPress={() => showPictures(urls, { entry: titleOnly })} />
      {isCustom ? (
        <CustomSkuFacts sku={sku} />
      ) : (
        <>
          <ProductName>{sku.lastCategoryName}</ProductName>
          <DetailText style={skuStyles.paragraph}>{sku.productName}</DetailText>
          <SoftSkuFacts sku={sku} />
        </>
      )}
    </OnBackdrop>
  );
}

/**
 * Nothing is filtered out, so `index` means the same picture in the big list as in the list it was
 * pressed in. A missing list counts as empty.
 */
const showBigPictures = (pictures: CustomPicture[] | undefined, index: number) =>
  showPictures(
    (pictures ?? []).map(({ bigImage }) => bigImage),
    { index },
  );

export function DraftContrastGroupDetail({ groupId }: { groupId: Id }) {
  // The action gets the page itself, and its result is read back from `page.state` below.
  const { page, loadingView } = useLoadingPage<CustomDetailState>(
    { indicator: { status: 'loading' } },
    (page) => CustomGoodsAction.queryGroupDetail(page, { groupId }),
  );
  // `lastCategoryId` lies beside the data, not in it, and serves only to hide the brand for one
  // category.
  const { data, lastCategoryId } = page.state;
  // Without data, whether still loading or not delivered, the loading view stays.
  if (!data) return <LoadingBox>{loadingView}</LoadingBox>;
  return (
    <OnBackdrop keyWidth={p256}>
      <HeaderPicture
        uri={data.headImages?.[0]?.smallImage}
        height={fill_width}
        onPress={() => showBigPictures(data.headImages, 0)}
      />
      <ProductName>{data.title}</ProductName>
      <DetailText style={skuStyles.paragraph}>{data.description}</DetailText>
      <CustomElements
        data={data}
        hidesBrand={sameId(lastCategoryId, DecorateConst.NEW_CUSTOMIZED_CURTAINS_ID)}
        onPicture={showBigPictures}
      />
    </OnBackdrop>
  );
}
