/*
 * Provides the dialog pages for hard products: a single product, a cabinet and a group of
 * switches. Each component loads its own data, shows the loading box meanwhile, and then renders
 * the product pages' views inside `OnBackdrop`, which recolours them for the dark dialog. They
 * share no state, so each page of the carousel loads independently.
 */
import { type Navigation, PreDimens } from 'pre_box';
import { useLoadingPage } from '@/component/page';
import type { Id } from '@/services';
import { CabinetDetail, useCabinetDetail } from '../../../custom/cabinet/CabinetDetail';
import { SwitchPieces } from '../../../custom/switches/SwitchCombinationView';
import { querySwitchDetail } from '../../../custom/switches/switchApi';
import type { CabinetQueryItem, SwitchCombinationDetail } from '../../../custom/types';
import { DecorateImages } from '../../../res/DecorateImages';
import { Carousel } from '../../../sku/detail/Carousel';
import { HardSkuFacts } from '../../../sku/detail/HardSkuDetail';
import { HardSkuDetailLoader, type HardSkuDetailState } from '../../../sku/detail/HardSkuDetailLoader';
import { showPictures, titleOnly } from '../../../sku/showPictures';
import { HeaderPicture, LoadingBox, OnBackdrop, SwipeHintBar } from './parts';

const { p180, p420, p700 } = PreDimens;

export function DraftContrastHardSkuDetail({ skuId }: { skuId: Id }) {
  // `showLoading` is set from the start, so the first render shows the loading box and not the
  // blank result below.
  const { page, loadingView } = useLoadingPage<HardSkuDetailState>(
    { skuId, showLoading: true },
    HardSkuDetailLoader.loadHardSkuDetailData,
  );
  const { skuData } = page.state;
  // Once loading has ended without a product, the page stays blank.
  if (!skuData) return page.state.showLoading ? <LoadingBox>{loadingView}</LoadingBox> : null;
  // Missing images become an empty list, which leaves out the header picture; otherwise the first
  // is shown and a press hands over the whole list.
  const urls = (skuData.images ?? []).map(({ url }) => url);
  return (
    <OnBackdrop keyWidth={p180} attributeInset={p180}>
      {urls.length > 0 && (
        <HeaderPicture uri={urls[0]} height={p700} onPress={() => showPictures(urls, { entry: titleOnly })} />
      )}
      <HardSkuFacts sku={skuData} />
    </OnBackdrop>
  );
}

interface CabinetProps {
  queryList?: CabinetQueryItem[];
  headerImage?: string;
}

export function DraftContrastCabinetDetail({ queryList, headerImage }: CabinetProps) {
  const { page, loadingView } = useCabinetDetail(queryList);
  // Only `showLoading` is tested here. What the state holds afterwards goes to `CabinetDetail` as
  // it is.
  if (page.state.showLoading) return <LoadingBox>{loadingView}</LoadingBox>;
  return (
    <OnBackdrop>
      <CabinetDetail
        title="橱柜"
        headerImage={headerImage}
        cabinetTypes={page.state.data}
        hint={<SwipeHintBar />}
      />
    </OnBackdrop>
  );
}

interface SwitchGroupProps {
  skuGroupId: Id;
  /**
   * Used to open the product page of a pressed piece.
   */
  navigation: Pick<Navigation, 'navigate'>;
}

export function DraftContrastSwitchGroupDetail({ skuGroupId, navigation }: SwitchGroupProps) {
  const { page, loadingView } = useLoadingPage<{ hardSwitchDetail?: SwitchCombinationDetail }>(
    {},
    async (page) => {
      const { code, obj } = await querySwitchDetail.send({ skuGroupIdList: [skuGroupId] });
      // One id is sent, so only the first element of the answer matters. The scope is checked
      // after the await because the pop-up may have been closed while the request ran.
      if (code === 1 && obj?.[0] && page.scope.isOpen) page.setState({ hardSwitchDetail: obj[0] });
    },
  );
  const { hardSwitchDetail } = page.state;
  // Covers both the wait and an answer that was not accepted above, as neither sets the state;
  // what the user then sees is up to `loadingView`.
  if (!hardSwitchDetail) return <LoadingBox>{loadingView}</LoadingBox>;
  return (
    <OnBackdrop>
      <Carousel urls={[hardSwitchDetail.headImage]} height={p420} />
      <SwitchPieces
        detail={hardSwitchDetail}
        noteOf={({ propertyValue }) => propertyValue}
        arrow={DecorateImages.ic_decorate_arrow_small_right}
        onOpenSku={(sku) => navigation.navigate('HardSkuDetailPage', sku)}
      />
    </OnBackdrop>
  );
}
