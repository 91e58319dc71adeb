import { PageContainer } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useId, useState } from 'react';
import { Text } from 'react-native';
import { useRefreshed } from '@/component/load';
import { usePageScope } from '@/component/page';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { looks } from '@/shared/mall/looks';
import { MallSheet } from '../common/MallSheet';
import { exitOf, hideTabBar, type Origin, track } from '../common/navigation';
import { loading } from '../common/pageState';
import { SpecSheet } from '../spec/SpecSheet';
import { useCartCount } from '../spec/useCartCount';
import { store, useStore } from '../store';
import { ArtDetailBottomBar } from './ArtDetailBottomBar';
import { DetailFrame } from './DetailFrame';
import { ArtistRow, DetailIntro, DetailPriceBlock } from './parts';
import './artProductDetailModel';

const { artProductDetail } = store.dispatch;

export default function ArtProductDetail({ navigation }: ScreenProps<Origin & { worksId: Id }>) {
  const { worksId, fromRN, fromHomePage } = navigation.state.params ?? {};
  const key = `${worksId}${useId()}`;
  const { record, pageIndicator = loading } = useStore((root) => root.artProductDetail.productMap[key]) ?? {};
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const backPressed = useBack({ navigation }, exitOf(!fromRN));
  useCartCount(navigation);
  const retry = useRefreshed(() => artProductDetail.queryArtProductDetail({ worksId, key }), [worksId, key]);
  const scope = usePageScope();
  useEffect(() => scope.after(300, hideTabBar), [scope]);
  useEffect(() => () => artProductDetail.cleanData(key), [key]);
  if (!record) return <PageContainer indicator={pageIndicator} onIndicatorPress={retry} style={looks.page} />;

  const { worksName, worksPicList, worksSize, styleName, inventoryCount, artistInfo } = record;
  const tracked = { worksId, pageName: 'Kel商城-作品详情' };
  const closeModal = () => setIsSheetOpen(false);
  function showModal() {
    if (!inventoryCount) return;
    track('action_mall_art_detail_buy', '艺术品直接购买');
    setIsSheetOpen(true);
  }
  function customize() {
    navigation.push('CustomizationProduct', { worksId, fromHomePage });
    track('action_mall_art_detail_customized', '艺术定制', tracked);
  }

  return (
    <PageContainer style={looks.page}>
      <DetailFrame
        name={worksName}
        pictures={worksPicList}
        sharedPage={`ArtProductDetailWeb?worksId=${worksId}`}
        tracked={tracked}
        backPressed={backPressed}
        bottomBar={
          isSheetOpen ? null : (
            <ArtDetailBottomBar record={record} showModal={showModal} onCustomize={customize} />
          )
        }
      >
        <DetailPriceBlock name={worksName} price={record.minWorksPrice} visitNum={record.visitNum}>
          {worksSize && styleName ? (
            <Text style={looks.note}>{`${worksSize}/${styleName}/库存${inventoryCount ?? ''}件`}</Text>
          ) : null}
        </DetailPriceBlock>
        <ArtistRow
          artistInfo={artistInfo}
          onPress={() => navigation.push('ArtistDetail', { artistId: artistInfo?.artistId })}
        />
        <DetailIntro html={record.introductionHtml} margin={PreDimens.p20} />
      </DetailFrame>
      <MallSheet isOpen={isSheetOpen} closeModal={closeModal}>
        <SpecSheet
          idField="specificationId"
          goods={{
            name: worksName,
            picture: worksPicList?.[0],
            specialFlag: record.specialFlag,
          }}
          spec={record}
          choice={record.choice}
          onChange={(choice) => artProductDetail.setState({ key, record: { ...record, choice } })}
          onAddCart={() => track('action_mall_art_add_cart', 'Kel商城-艺术品-加入购物车')}
          onBuy={() => track('action_mall_art_buy', 'Kel商城-艺术品-立即购买')}
          onPayComplete={() => {
            closeModal();
            void retry();
          }}
        />
      </MallSheet>
    </PageContainer>
  );
}
