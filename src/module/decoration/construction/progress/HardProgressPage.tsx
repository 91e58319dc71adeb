import { PageContainer } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { type LeaveRule, leavePage } from '@/component/leavePage';
import { newestOnly } from '@/component/load/newestOnly';
import { useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils, type Id } from '@/services';
import { ChatEntry } from '@/services/chat';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { DeliveryAction, initialProgress, type ProgressPage } from '../DeliveryAction';
import { NodeEvaluateModal } from '../evaluation/NodeEvaluateModal';
import { NodeEvaluatePrompt } from '../evaluation/NodeEvaluatePrompt';
import { NodeEvaluateResultModal } from '../evaluation/NodeEvaluateResultModal';
import { awaitsVerdict } from './ConstructionNode';
import { ConstructionNodeBar, tipsIconBottom } from './ConstructionNodeBar';
import { HardProgressOverview } from './HardProgressOverview';
import { NodeCheckList } from './NodeCheckList';
import { NodeDetailView } from './NodeDetailView';
import { SiteCameraCard } from './SiteCameraCard';
import { TipsBubble } from './TipsBubble';

export interface HardProgressParams {
  orderId?: Id;
  localFrom?: string;
  fromNative?: boolean;
}

const exits: Record<string, LeaveRule> = {
  [HomeFrameConst.homepage]: { tabBar: 'before' },
  MyPlantListPage: { to: 'host' },
  UserHomePage: { to: 'host', tabBar: 'after' },
};

function HardProgressPage(props: ScreenProps<HardProgressParams>) {
  const { navigation } = props;
  const { orderId, localFrom = '', fromNative } = paramsOf<HardProgressParams>(props);
  const changing = useChangingPage(initialProgress);
  const page: ProgressPage = useMemo(
    () => Object.assign(changing, { orderId, hardRequests: newestOnly() }),
    [changing, orderId],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page object stays when its order changes
  useEffect(() => page.scope.load(() => DeliveryAction.getHardDetail(page)), [page, orderId]);
  useEffect(
    () =>
      page.scope.keepWhole({
        load: () => DeliveryAction.getNodeDetail(page, page.state.nodeIndex),
        failure: () => page.nodeFailure,
      }),
    [page],
  );
  const evaluate = useRef<NodeEvaluateModal>(null);
  const [isShowTips, setIsShowTips] = useState(false);
  const [nodeBarTop, setNodeBarTop] = useState(0);

  const back = () => {
    setIsShowTips(false);
    leavePage(navigation, {
      ...(exits[localFrom] ?? { to: fromNative ? 'host' : 'back' }),
      popsAndroidTracker: true,
    });
  };
  useBackPressed(navigation, back);
  const handleNodePress = useCallback(
    (position: number) => DeliveryAction.selectNode(page, position),
    [page],
  );
  const showTips = useCallback(() => setIsShowTips(true), []);
  const contactService = () => ChatEntry.push('硬装进度');

  const { indicator, hardDetail, nodeStatusVos, nodeIndex, evaluatedIndex, isSatisfaction, isSending } =
    page.state;
  const { hardOrderDetailVo, cameraDetailVo, noticeBoard, solfSimpleInfo } = hardDetail ?? {};
  const hasCameraCard = cameraDetailVo && (cameraDetailVo.bindStatus === 0 || !hardOrderDetailVo?.hardStatus);
  const node = nodeStatusVos?.[nodeIndex];
  const ofOrder = { navigation, orderId };

  return (
    <View style={PreStyles.container}>
      <Title
        title="硬装进度"
        onLeftClick={back}
        isRightShow
        rightShowType="customerService"
        onRightClick={contactService}
      />
      <PageContainer indicator={indicator} onIndicatorPress={() => DeliveryAction.getHardDetail(page)}>
        {noticeBoard?.title ? (
          <NoticeRow
            title={noticeBoard.title}
            onPress={() => navigation.navigate('VirusPage', { localFrom: 'HardProgressPage' })}
          />
        ) : null}
        <ScrollView contentContainerStyle={styles.column}>
          {hasCameraCard ? <SiteCameraCard cameraDetailVo={cameraDetailVo} orderId={orderId} /> : null}
          <HardProgressOverview
            {...ofOrder}
            hardOrderDetailVo={hardOrderDetailVo}
            handlePhoneCall={callSteward}
          />
          {nodeStatusVos && node ? (
            <>
              <View onLayout={({ nativeEvent }) => setNodeBarTop(nativeEvent.layout.y)}>
                <ConstructionNodeBar
                  {...ofOrder}
                  nodeStatusVos={nodeStatusVos}
                  nodeIndex={nodeIndex}
                  handleNodePress={handleNodePress}
                  handleTipsIconPress={showTips}
                />
              </View>
              {awaitsVerdict(node) && (
                <NodeEvaluatePrompt
                  data={node}
                  iNeedEvaluateClick={() =>
                    page.setState({
                      evaluatedIndex: nodeIndex,
                      // A comment that was kept keeps its answer.
                      isSatisfaction: !evaluate.current?.hasContent() || isSatisfaction,
                    })
                  }
                />
              )}
              <NodeCheckList key={nodeIndex} data={node} />
              <NodeDetailView
                {...ofOrder}
                node={node}
                isShowSoft={nodeIndex === 3}
                solfSimpleInfo={solfSimpleInfo}
              />
            </>
          ) : null}
          {isShowTips && (
            <TipsBubble top={nodeBarTop + tipsIconBottom} onClose={() => setIsShowTips(false)} />
          )}
        </ScrollView>
      </PageContainer>
      <NodeEvaluateModal
        ref={evaluate}
        isShowEvaluate={evaluatedIndex !== undefined}
        data={nodeStatusVos?.[evaluatedIndex ?? nodeIndex]}
        isSatisfaction={isSatisfaction}
        clickIcon={(choice) => isSending || page.setState({ isSatisfaction: choice })}
        closeModal={() => isSending || page.setState({ evaluatedIndex: undefined })}
        handleCheckSubmit={(comment) =>
          DeliveryAction.confirmNode(page, comment, () => evaluate.current?.clearContent())
        }
      />
      <NodeEvaluateResultModal
        isShow={page.state.isShowResult}
        isSatisfaction={isSatisfaction}
        click={() => page.setState({ isShowResult: false })}
      />
      <BusyOverlay isBusy={page.state.isLoadingNode} />
    </View>
  );
}

function callSteward(phone: string) {
  if (phone) FunNativeUtils.phone(phone);
}

const NoticeRow = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Press onPress={onPress} style={styles.notice}>
    <Image source={AfterSalesImages.attention} style={styles.icon} />
    <Text numberOfLines={1} style={styles.noticeText}>
      {title}
    </Text>
    <Image source={AfterSalesImages.arrow_right} style={styles.icon} />
  </Press>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, paddingBottom: PreDimens.p60 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p12,
    height: PreDimens.p72,
    paddingHorizontal: PreDimens.p30,
    backgroundColor: PreColors.Orange.orange_12,
  },
  noticeText: { flex: 1, fontSize: PreDimens.p24, color: PreColors.Orange.orange_4 },
  icon: { width: PreDimens.p28, height: PreDimens.p28 },
});

export default Page({ name: '硬装进度' })(HardProgressPage);
