import { Dimens } from 'dovra-design';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { listOf } from '@/services';
import { look } from '../../look';
import type { DnaVoteWinnerInfo } from '../DnaVoteService';

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={[look.title, styles.heading]}>
    {children}
  </Text>
);

export function DnaVoteRuleView({ introduce, rule, openLottery, list, reminder }: DnaVoteWinnerInfo) {
  if (!introduce) return null;
  const groups = openLottery ? listOf(list) : [];
  return (
    <View style={styles.column}>
      <Heading>活动规则</Heading>
      <Text style={[look.text, styles.text]}>{introduce}</Text>
      <Heading>投票规则</Heading>
      <Text style={[look.text, styles.text]}>{rule}</Text>
      <Heading>获奖名单</Heading>
      {groups.map(({ awards, list: winners }) => (
        <Fragment key={awards}>
          <Text style={[look.text, look.orange]}>[{awards}]</Text>
          {listOf(winners).map(({ mobile, name, houseName }) => (
            <View key={mobile} style={look.row}>
              <Text style={[look.text, look.fill]}>
                {mobile} {name}
              </Text>
              <Text style={look.note}>{houseName}</Text>
            </View>
          ))}
        </Fragment>
      ))}
      <Text style={[look.note, styles.text]}>{reminder}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Dimens.p16, paddingHorizontal: Dimens.p40, paddingBottom: Dimens.p80 },
  heading: { marginTop: Dimens.p32 },
  text: { lineHeight: Dimens.p46 },
});
