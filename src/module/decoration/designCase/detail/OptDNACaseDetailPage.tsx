/*
 * The detail page of one design case. It asks the shared solution model to load the case named by
 * programId and renders whatever case and rooms that model holds, so data comes back through the
 * store and not from the load call. The scroll view's drag events drive the floating price card,
 * and the share button opens a sheet whose choice goes to the share action. Leaving by the title's
 * arrow or by the system's back runs the same steps.
 */
import '../../decorate/models';
import { events } from '@kelvra/platform';
import { PageContainer } from 'dovra-design';
import { PlatformUtils, PreDimens, PreStyles, PreToast, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import { useRefreshed } from '@/component/load';
import { usePageScope } from '@/component/page';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import type { Id } from '@/services';
import { CaseWizardState } from '../../dnaCase/CaseWizardState';
import { useFloatingCard } from '../../dnaCase/components/useFloatingCard';
import * as DnaModuleImages from '../../dnaCase/DnaModuleImages';
import { useSolution } from '../../solution/solutionStore';
import { useVisitStore } from '../../store';
import { CaseAreaPriceCard } from './CaseAreaPriceCard';
import { CaseDetailHeader } from './CaseDetailHeader';
import { CaseEffectPictures } from './CaseEffectPictures';
import { CaseShareAction } from './CaseShareAction';

/**
 * fromNative tells that the native host opened the page, which decides where going back leads.
 */
export interface CaseDetailParams {
  programId?: Id;
  fromNative?: boolean;
}

export default function OptDNACaseDetailPage({ navigation }: ScreenProps<CaseDetailParams>) {
  const { programId, fromNative } = navigation.state.params ?? {};
  // productData holds the rooms of the case with their pictures, next to the case itself.
  const { solutionData, productData } = useSolution((state) => ({
    solutionData: state.solutionData,
    productData: state.productData,
  }));
  const { solutionDetailModel } = useVisitStore().dispatch;
  const [hasFailed, setHasFailed] = useState(false);
  // The result is kept as hasFailed and also returned to the caller. The error view needs both a
  // failed load and no held case: if just the rooms fail, the case is still held and is shown
  // without them. Until the first result arrives neither branch applies and the area stays empty.
  const load = useRefreshed(async () => {
    const isLoaded = await solutionDetailModel.queryDataForSolutionForWeb({ programId: Number(programId) });
    setHasFailed(!isLoaded);
    return isLoaded;
  }, [programId]);
  const scope = usePageScope();
  const card = useFloatingCard();
  // Scroll offset at which the current drag began. A ref, since it changes with each drag and
  // nothing rendered depends on it.
  const dragStart = useRef(0);
  const shareSheet = useRef<ShareActionSheet>(null);
  const toast = useRef<PreToast>(null);
  // Serves both as the heading and as the title of the shared link. An empty name falls back to
  // the general title too, hence || and not ??.
  const title = solutionData?.solutionName || '方案详情';
  const isWeb = PlatformUtils.isWeb();

  // Both steps run inside scope.leave, and the event goes out before the page is left.
  const back = () =>
    scope.leave(() => {
      events.emit(CaseWizardState.emitDetailToDna, 1);
      // A page opened from the native side returns to the host; otherwise it is popped from the
      // stack.
      leavePage(navigation, { to: fromNative ? 'host' : 'pop' });
    });
  useBackPressed(navigation, back);

  return (
    <View style={styles.page}>
      <Title
        title={title}
        isLeftShow={!isWeb || navigation.state.routeName !== 'WebOptDNACaseDetailPage'}
        onLeftClick={back}
        isRightShow={!isWeb}
        rightShowType="image"
        rightImage={DnaModuleImages.share_icon}
        rightImageLabel="分享"
        rightImageStyle={styles.share}
        onRightClick={() => shareSheet.current?.open()}
      />
      {solutionData ? (
        <>
          <ScrollView
            key={solutionData.solutionId}
            scrollEventThrottle={16}
            onScrollBeginDrag={({ nativeEvent }) => {
              // Each new drag sets the reference that the offsets in onScroll are compared with.
              dragStart.current = nativeEvent.contentOffset.y;
            }}
            onScroll={({ nativeEvent: { contentOffset } }) => {
              // Below the starting offset the card is shown, above it hidden, and at exactly that
              // offset it stays as it is. A drag from 600 to 640 hides it; moving back to 620
              // keeps it hidden, and 560 brings it back.
              if (contentOffset.y !== dragStart.current) card.setShown(contentOffset.y < dragStart.current);
            }}
          >
            <CaseDetailHeader solution={solutionData} />
            <CaseEffectPictures
              rooms={productData}
              onProducts={() => AppUtils.redirectPage(navigation, 'OptDNACaseDetailSkuListPage', {})}
            />
            <View style={PreStyles.bottomPadding} />
          </ScrollView>
          <CaseAreaPriceCard solution={solutionData} card={card} />
        </>
      ) : hasFailed ? (
        <PageContainer indicator="network_error" onIndicatorPress={load} />
      ) : null}
      <ShareActionSheet
        ref={shareSheet}
        actionButton={(target) =>
          CaseShareAction.shareAction({ programId, title, toast: toast.current }, target)
        }
      />
      <PreToast ref={toast} position="top" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...PreStyles.container, overflow: 'hidden' },
  share: { width: PreDimens.p40, height: PreDimens.p40 },
});
