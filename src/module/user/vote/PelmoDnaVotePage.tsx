import { Dimens, PageContainer, RefreshListView } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { listProps } from '@/component/list/listProps';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { look } from '../look';
import { DnaVoteBanner, DnaVoteHeader } from './components/DnaVoteHeader';
import { DnaVoteItem } from './components/DnaVoteItem';
import { DnaVoteRankingItem } from './components/DnaVoteRankingItem';
import { DnaVoteRuleView } from './components/DnaVoteRuleView';
import { VoteTab, voteTitle } from './DnaVoteAction';
import type { VoteDesign } from './DnaVoteService';
import { useVoteCampaign } from './useVoteCampaign';

/** A list can't change its `numColumns` without remounting its header, so each row holds its designs. */
const inRows = (designs: readonly VoteDesign[], size: number) =>
  Array.from({ length: Math.ceil(designs.length / size) }, (_, row) =>
    designs.slice(row * size, (row + 1) * size),
  );

function PelmoDnaVotePage(props: ScreenProps) {
  const { navigate } = props.navigation;
  const campaign = useVoteCampaign();
  const { tabType, designs, content } = campaign;
  const isRanking = tabType === VoteTab.ranking;
  const rows = useMemo(() => inRows(designs.data, isRanking ? 1 : 2), [designs.data, isRanking]);
  // Opening a design hides the tab bar. Showing it any earlier would put it under this page.
  const back = useBack(props, { tabBar: 'before' });

  function open({ id, hasVote }: VoteDesign) {
    FunNativeUtils.hideTabBar(true);
    navigate('PelmoDnaVoteDetailPage', { dnaId: id, hasVote });
  }

  const renderRow = ({ item, index }: { item: VoteDesign[]; index: number }) =>
    isRanking ? (
      <DnaVoteRankingItem design={item[0]} rank={index + 1} />
    ) : (
      <View style={look.row}>
        {item.map((design, column) => (
          <DnaVoteItem
            key={design.id ?? column}
            design={design}
            isLeft={column === 0}
            onOpen={() => open(design)}
            onVote={() => campaign.doVote(design.id)}
          />
        ))}
      </View>
    );

  return (
    <View style={look.page}>
      <Title title={voteTitle} onLeftClick={back} />
      <RefreshListView
        {...listProps(designs)}
        data={rows}
        renderItem={renderRow}
        refreshing={content.isRefreshing}
        onRefresh={campaign.refresh}
        ListHeaderComponent={
          <>
            <DnaVoteBanner />
            <DnaVoteHeader {...campaign} />
          </>
        }
        ListEmptyComponent={
          content.status === 'success' ? (
            <DnaVoteRuleView {...campaign.dnaVoteWinnerInfo} />
          ) : (
            <View style={styles.state}>
              {!campaign.showPreLoading && (
                <PageContainer indicator={content} onIndicatorPress={campaign.refresh} />
              )}
            </View>
          )
        }
      />
      <BusyOverlay isBusy={campaign.showPreLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ state: { height: Dimens.p700 } });

export default Page({ name: voteTitle })(PelmoDnaVotePage);
