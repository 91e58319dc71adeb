/*
 * Shows the detail of a customised cabinet on a page of its own. The queryList from the navigation
 * params goes to useCabinetDetail, whose loadingView fills the page until showLoading turns false;
 * a query that brings no data leaves it true, so that view stays.
 */
import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { skuStyles } from '../../sku/components/skuStyles';
import { DetailScroll } from '../../sku/detail/parts';
import type { CabinetQueryItem } from '../types';
import { CabinetDetail, useCabinetDetail } from './CabinetDetail';

export interface CustomAmbryDetailParams {
  queryList?: CabinetQueryItem[] | null;
  title?: string | null;
  headerImage?: string | null;
  /**
   * Second choice for the product name, used when title is null or empty; a fixed text follows as
   * the last.
   */
  skuName?: string | null;
}

export default function CustomAmbryDetailPage(props: ScreenProps<CustomAmbryDetailParams>) {
  // The initializer runs on the first render, so later changes to the params have no effect.
  const [{ queryList, title, headerImage, skuName }] = useState(() => paramsOf(props));
  const { page, loadingView } = useCabinetDetail(queryList);
  const back = useBack(props);
  return (
    <View style={skuStyles.page}>
      <Title title="商品详情" onLeftClick={back} />
      {page.state.showLoading ? (
        loadingView
      ) : (
        <DetailScroll>
          <CabinetDetail
            title={title || skuName || '定制柜'}
            headerImage={headerImage}
            cabinetTypes={page.state.data}
          />
        </DetailScroll>
      )}
    </View>
  );
}
