/*
 * Lays out the campaign's rules as the last block of the gallery's row. The dates are plain text
 * here, so a change to `GreetingCardConst.winner_date` does not reach them and has to be made in
 * both places.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { CardStyles } from '../CardStyles';

export const CardRulesView = () => (
  <View style={CardStyles.view_rules}>
    <Text style={CardStyles.tv_title}>活动规则</Text>
    <Text style={CardStyles.tv_line2}>1.亲手写上一份祝福，将它定制成“独一无二”的艺术贺卡，送给最爱的人</Text>
    <Text style={CardStyles.tv_line3}>
      2.分享祝福至微信好友/朋友圈，我们将抽取12名分享用户，赠送价值
      <Text style={CardStyles.tv_secondary}>580元的艺术版画</Text>
    </Text>
    <Text style={CardStyles.tv_line3}>
      3.活动时间<Text style={CardStyles.tv_secondary}>12月7日-12月25日</Text>（中奖名单于12月26日在APP内公布）
    </Text>
    <Text style={styles.note}>*本活动最终解释权归Kelvra生活所有</Text>
  </View>
);

const styles = StyleSheet.create({
  note: { marginTop: PreDimens.p80, fontSize: PreDimens.p22, color: PreColors.warmGrey },
});
