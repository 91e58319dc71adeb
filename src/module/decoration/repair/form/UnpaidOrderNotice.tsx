import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';

interface UnpaidOrderNoticeProps {
  submitBtnCallBack(): void;
  /** The phone's back button. */
  onBack(): void;
}

export const UnpaidOrderNotice = ({ submitBtnCallBack, onBack }: UnpaidOrderNoticeProps) => (
  <DialogWindow visible shade="rgba(0,0,0,0.6)" onBack={onBack}>
    <View style={styles.box}>
      <Text style={styles.text}>您的订单款项尚未结清，暂时无法正常售后，如需帮助请联系客服</Text>
      <Press guard={1500} onPress={submitBtnCallBack} style={styles.button}>
        <Text style={styles.label}>知道了</Text>
      </Press>
    </View>
  </DialogWindow>
);

const styles = StyleSheet.create({
  box: {
    width: PreDimens.p560,
    borderRadius: PreDimens.p14,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  text: {
    padding: PreDimens.p50,
    textAlign: 'center',
    lineHeight: PreDimens.p46,
    fontSize: PreDimens.p30,
    color: PreColors.tvBlack,
  },
  button: {
    height: PreDimens.p90,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PreColors.light_orange,
  },
  label: { fontSize: PreDimens.p30, color: PreColors.white },
});
