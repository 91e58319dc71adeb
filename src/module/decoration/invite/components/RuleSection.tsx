import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { InviteImages } from '../InviteImages';

interface RuleSectionProps {
  /** The letter or word in the circle. */
  badge: string;
  heading: string;
  bullets?: string[];
  paragraphs?: string[];
}

export const RulesHeading = () => (
  <Image aria-label="活动规则" source={InviteImages.rule_title} style={styles.picture} />
);

export const RuleSection = ({ badge, heading, bullets = [], paragraphs = [] }: RuleSectionProps) => (
  <View style={styles.section}>
    <View style={PreStyles.rowCenter}>
      <View style={styles.badge}>
        <Text style={[styles.letter, badge.length > 1 && styles.word]}>{badge}</Text>
      </View>
      <Text style={styles.heading}>{heading}</Text>
    </View>
    {[...bullets, ...paragraphs].map((text, index) => (
      <View key={text} style={styles.row}>
        <View style={[styles.dot, index < bullets.length && styles.orange]} />
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  picture: {
    alignSelf: 'center',
    width: PreDimens.p140,
    height: PreDimens.p36,
    marginTop: PreDimens.p56,
    marginBottom: PreDimens.p30,
  },
  section: { marginBottom: 20, paddingHorizontal: PreDimens.p40 },
  badge: {
    ...PreStyles.center,
    width: PreDimens.p88,
    height: PreDimens.p88,
    borderRadius: PreDimens.p44,
    backgroundColor: PreColors.Orange.orange_12,
  },
  letter: { fontSize: PreDimens.p48, fontWeight: 'bold', color: PreColors.Orange.orange_4 },
  word: { fontSize: PreDimens.p26 },
  heading: {
    marginLeft: PreDimens.p20,
    fontSize: PreDimens.p32,
    fontWeight: 'bold',
    color: PreColors.tvBlack4,
  },
  row: { flexDirection: 'row', marginTop: PreDimens.p14, paddingLeft: PreDimens.p38 },
  dot: {
    width: PreDimens.p12,
    height: PreDimens.p12,
    marginTop: PreDimens.p15,
    marginRight: PreDimens.p58,
    borderRadius: PreDimens.p6,
  },
  orange: { backgroundColor: PreColors.Orange.orange_4 },
  text: { flex: 1, fontSize: PreDimens.p26, lineHeight: PreDimens.p42, color: PreColors.warmGrey },
});
