/*
 * Lists the winners' phone numbers, formatted for display, above a note about the prizes.
 */
import { FormatUtils, PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { CardStyles } from '../CardStyles';

/**
 * `String` keeps the formatter working should a number arrive as a numeric value despite the type.
 */
export const CardWinnersView = ({ mobileList }: { mobileList: string[] }) => (
  <View style={[CardStyles.view_rules, styles.block]}>
    <View style={styles.numbers}>
      {mobileList.map((mobile, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two masked numbers can be equal
        <Text key={index} style={styles.number}>
          {FormatUtils.formatPhone(String(mobile))}
        </Text>
      ))}
    </View>
    <Text style={CardStyles.tv_line3}>
      亲爱的用户，Kelvra生活会联系你们并将奖品寄出。您的梦想充满美好，我们一起圆梦！
    </Text>
  </View>
);

/**
 * At least p240 wide in a p600 block, the numbers stand at most two to a line: a third would need
 * p720.
 */
const styles = StyleSheet.create({
  block: { width: PreDimens.p600 },
  numbers: { ...PreStyles.space_between, flexWrap: 'wrap' },
  number: {
    marginBottom: PreDimens.p30,
    minWidth: PreDimens.p240,
    fontSize: PreDimens.p36,
    color: PreColors.tvBlack4,
  },
});
