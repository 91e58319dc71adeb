/*
 * Draws the scrollable page of a single node and links its scrolling to the home. Scroll offsets
 * go to `panelScrolled` and, through `finger`, to `handleMoveAction`, which receives the header
 * height. If the home's data has no content, an effect fetches it for this node and puts it into
 * the home, which renders the panel again. The stage card and bank card reminder are drawn at
 * once, the sections once `isLater` is true.
 */
import { RefreshLayout } from 'dovra-design';
import { useLater } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type Ref, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ArrayHelper } from '@/component/common/utils/ArrayHelper';
import { afterFinger } from '@/component/list/afterFinger';
import type { ScrollKey } from '../../mainFrame/HomeFrameConst';
import type { FrameNode } from '../../mainFrame/MainFrame';
import { headerHeight } from '../core/headerMotion';
import { handleRefreshTimer, panelScrolled } from '../core/refreshing';
import { HomeMessageHandler } from '../HomeMessageHandler';
import type { FrameHomeState, HomeView } from '../HomeView';
import { NewHomeService } from '../NewHomeService';
import { BankCardReminder } from './BankCardReminder';
import { StageCard } from './StageCard';
import { Sections } from './sections';

interface NodePanelProps {
  home: HomeView<FrameHomeState>;
  node: FrameNode;
  scrollKey: ScrollKey;
  ref?: Ref<ScrollView>;
}

/** Everything about one stage; pulling it down reloads the home. */
export function NodePanel({ home, node, scrollKey, ref }: NodePanelProps) {
  const { data, isRefreash, isCanRefresh, orderId } = home.state;
  const isLater = useLater();
  // `afterFinger` is passed uncalled, so React runs it once on mounting and the drag handlers and
  // `run` share one object across renders.
  const [finger] = useState(afterFinger);
  const isBare = ArrayHelper.isJsonObjNull(data?.contentResponse);

  // A frame may come with its nodes alone.
  useEffect(() => {
    // Filling in the content makes `isBare` false, which stops the effect from asking again.
    // Without an order there is nothing to ask for.
    if (!isBare || !orderId) return;
    NewHomeService.getNodeContent(home, { orderId, nodeId: node.nodeId }, (content) =>
      NewHomeService.fillMainFrameModel(home, content),
    );
  }, [home, isBare, node.nodeId, orderId]);

  const pull = () => {
    finger.release();
    // The refresh control is driven by this flag, so it is set before the reload starts.
    home.update({ isRefreash: true });
    handleRefreshTimer(home);
    HomeMessageHandler.refreshHomeDataAction(home);
  };
  return (
    <ScrollView
      ref={ref}
      scrollEventThrottle={16}
      onScrollBeginDrag={finger.hold}
      onScrollEndDrag={finger.release}
      onScroll={({ nativeEvent }) => {
        const { y } = nativeEvent.contentOffset;
        panelScrolled(home, scrollKey, y);
        // The sign is turned: an offset of 120 is passed on as -120. The second argument tells
        // `run` whether the panel is at its top or pulled beyond it.
        finger.run(() => HomeMessageHandler.handleMoveAction(home, headerHeight, -y), y <= 0);
      }}
      refreshControl={<RefreshLayout refreshing={isRefreash} enabled={isCanRefresh} onRefresh={pull} />}
      style={styles.panel}
      contentContainerStyle={styles.content}
    >
      <StageCard home={home} node={node} />
      <BankCardReminder home={home} />
      {isLater && <Sections nodeId={node.nodeId} home={home} content={data?.contentResponse ?? {}} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  // High enough to be scrolled also when the header has made room for it, or the header would come back.
  content: {
    gap: PreDimens.p30,
    minHeight: PreDimens.fill_height,
    paddingTop: PreDimens.p16,
    paddingHorizontal: PreDimens.p30,
    paddingBottom: PreDimens.p80,
  },
});
