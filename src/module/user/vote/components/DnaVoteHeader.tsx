import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { Image, StyleSheet, Text, View } from 'react-native';
import { colors, look } from '../../look';
import * as UserImages from '../../UserImages';
import { VoteTab } from '../DnaVoteAction';
import type { DnaVoteInfo } from '../DnaVoteService';

interface DnaVoteHeaderProps {
  /** Without them their places stay empty. */
  dnaVoteInfo?: DnaVoteInfo;
  tabType: VoteTab;
  changeType(type: VoteTab): void;
}

const tabs = [
  [VoteTab.all, '全部作品'],
  [VoteTab.ranking, '当前排名'],
  [VoteTab.rules, '活动规则'],
] as const;

export const DnaVoteBanner = () => <Image source={UserImages.vote_banner} style={styles.banner} />;

const Figure = ({ name, count, unit }: { name: string; count?: number; unit: string }) => (
  <View style={[look.fill, look.centred]}>
    <Text style={look.note}>{name}</Text>
    <Text style={look.text}>
      <Text style={styles.count}>{count ?? ' '}</Text>
      {count !== undefined && unit}
    </Text>
  </View>
);

export const DnaVoteHeader = ({ dnaVoteInfo, tabType, changeType }: DnaVoteHeaderProps) => (
  <View>
    <View style={[look.row, styles.figures]}>
      <Figure name="设计作品数" count={dnaVoteInfo && (dnaVoteInfo.dnaCount ?? 0)} unit="个" />
      <Figure name="总投票数" count={dnaVoteInfo && (dnaVoteInfo.voteTotalCount ?? 0)} unit="票" />
    </View>
    <View style={[look.row, look.centred, styles.dates]}>
      <Image source={UserImages.line} style={styles.line} />
      <Text style={look.note}>
        {dnaVoteInfo ? `投票日期：${dnaVoteInfo.startTime}-${dnaVoteInfo.endTime}` : ' '}
      </Text>
      <Image source={UserImages.line} style={styles.line} />
    </View>
    <View style={styles.spacer} />
    <View role="tablist" style={[look.row, look.underlined]}>
      {tabs.map(([type, name]) => (
        <Press
          key={type}
          role="tab"
          aria-selected={type === tabType}
          onPress={() => changeType(type)}
          style={[look.fill, look.centred, styles.tab]}
        >
          <Text style={[look.text, type === tabType && styles.openTab]}>{name}</Text>
          {type === tabType && <View style={styles.underline} />}
        </Press>
      ))}
    </View>
    {tabType === VoteTab.ranking && (
      <View style={[look.row, styles.columns]}>
        <Text style={look.note}>排名</Text>
        <Text style={[look.note, look.fill]}>作品</Text>
        <Text style={look.note}>票数</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  banner: { width: '100%', height: Dimens.p276 },
  figures: { paddingTop: Dimens.p32 },
  count: { fontSize: Dimens.p48, fontWeight: 'bold', color: colors.orange },
  dates: { gap: Dimens.p16, paddingVertical: Dimens.p24 },
  line: { width: Dimens.p60, height: Dimens.p4 },
  spacer: { height: Dimens.p20, backgroundColor: '#F5F5F5' },
  tab: { height: Dimens.p92 },
  openTab: { fontWeight: 'bold', color: colors.orange },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: Dimens.p56,
    height: Dimens.p6,
    borderRadius: Dimens.p3,
    backgroundColor: colors.amber,
  },
  columns: {
    gap: Dimens.p32,
    height: Dimens.p72,
    paddingHorizontal: Dimens.p40,
    backgroundColor: colors.pale,
  },
});
