import { PreColors, PreDimens } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { Page } from '@/services/tracking';
import { campaignRules } from '../campaignRules';
import { InviteBackButton } from '../components/InviteBackButton';
import type { BackParams } from '../Invitation';
import { InviteImages } from '../InviteImages';
import { Backdrop } from './envelopeParts';

const { earning, withdrawal, users, closing } = campaignRules;

/** A line with an empty number is indented under the one above. */
const sections: { heading: string; lines: { number?: string; text: string }[] }[] = [
  {
    heading: '一、如何获得奖励',
    lines: [
      { text: earning.lead },
      ...earning.rules.map((text, index) => ({ number: `${index + 1}.`, text })),
    ],
  },
  { heading: '二、现金提取规则', lines: withdrawal.map((text) => ({ text })) },
  {
    heading: '三、其他注意事项',
    lines: [
      { number: '1.', text: '用户界定' },
      ...users.map((text) => ({ number: '', text })),
      { number: '2.', text: closing },
    ],
  },
];

/** The rules of the red-packet campaign. */
class ActivityRulesPage extends BasePage<BackParams> {
  componentDidMount() {
    this.props.navigation.setParams({ backPressed: this.backPressed });
  }

  private backPressed = () => leavePage(this.props.navigation);

  render() {
    return (
      <View style={styles.page}>
        <Backdrop name="hb_bg" />
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={styles.scroll}
          contentContainerStyle={styles.card}
        >
          {sections.map(({ heading, lines }) => (
            <View key={heading}>
              <Text style={styles.heading}>{heading}</Text>
              {lines.map(({ number, text }) => (
                <View key={text} style={styles.line}>
                  {number !== undefined && <Text style={[styles.text, styles.number]}>{number}</Text>}
                  <Text style={[styles.text, styles.rule]}>{text}</Text>
                </View>
              ))}
            </View>
          ))}
        </ScrollView>
        <Image aria-label="活动规则" source={InviteImages.title_hdgz} style={styles.title} />
        <InviteBackButton backPressed={this.backPressed} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.gray_five },
  scroll: { marginTop: PreDimens.p220 },
  card: {
    marginHorizontal: PreDimens.p30,
    marginBottom: PreDimens.p60,
    paddingHorizontal: PreDimens.p36,
    paddingBottom: PreDimens.p48,
    borderRadius: PreDimens.p22,
    backgroundColor: PreColors.white,
  },
  heading: {
    marginTop: PreDimens.p44,
    marginBottom: PreDimens.p8,
    fontSize: PreDimens.p32,
    fontWeight: 'bold',
    textAlign: 'center',
    color: PreColors.tvBlack4,
  },
  line: { flexDirection: 'row', marginTop: PreDimens.p12 },
  text: { fontSize: PreDimens.p26, lineHeight: PreDimens.p42, color: PreColors.tvGray },
  number: { width: PreDimens.p36 },
  rule: { flex: 1 },
  title: {
    position: 'absolute',
    top: PreDimens.p100,
    alignSelf: 'center',
    width: PreDimens.p400,
    height: PreDimens.p124,
  },
});

export default Page({ name: '红包活动规则' })(ActivityRulesPage);
