import { PreColors, PreDimens, PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import type { ConstructionNode } from '../progress/ConstructionNode';

interface NodeEvaluatePromptProps {
  data: ConstructionNode;
  iNeedEvaluateClick(): void;
}

export const NodeEvaluatePrompt = ({ data, iNeedEvaluateClick }: NodeEvaluatePromptProps) => (
  <View style={styles.card}>
    <Image source={AfterSalesImages.plan_pass_icon} style={styles.picture} />
    <Text style={styles.text}>{data.nodeName}已完工，Kel师傅已验收通过，诚邀您的评价</Text>
    <PreTouchView onPress={iNeedEvaluateClick} style={styles.button}>
      <Text style={styles.label}>我要评价</Text>
    </PreTouchView>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: PreDimens.p16,
    marginHorizontal: PreDimens.p30,
    padding: PreDimens.p24,
    borderRadius: PreDimens.p16,
    backgroundColor: PreColors.Orange.orange_17,
  },
  picture: { width: PreDimens.p160, height: PreDimens.p160 },
  text: { textAlign: 'center', fontSize: PreDimens.p24, color: PreColors.tvBlack4 },
  button: {
    width: PreDimens.p260,
    height: PreDimens.p68,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PreDimens.p34,
    backgroundColor: PreColors.Orange.orange_4,
  },
  label: { fontSize: PreDimens.p28, color: PreColors.white },
});
