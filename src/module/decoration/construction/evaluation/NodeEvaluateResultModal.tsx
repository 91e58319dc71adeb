import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';

interface NodeEvaluateResultModalProps {
  isShow?: boolean;
  isSatisfaction: boolean;
  click(): void;
}

const thanks = {
  picture: AfterSalesImages.happy_check,
  text: '感谢您的评价认可，我们会继续努力的',
  minHeight: PreDimens.p420,
};
const apology = {
  picture: AfterSalesImages.grieved_check,
  text: '很抱歉，给您带来了不便，我们已将问题反馈至平台，会尽快安排客服与您沟通并帮您解决问题',
  minHeight: PreDimens.p500,
};

export function NodeEvaluateResultModal({ isShow, isSatisfaction, click }: NodeEvaluateResultModalProps) {
  const { picture, text, minHeight } = isSatisfaction ? thanks : apology;
  return (
    <DialogWindow visible={isShow} shade="rgba(0,0,0,0.7)" label="施工评价" onBack={click}>
      <View style={[styles.panel, { minHeight }]}>
        <Text style={styles.title}>施工评价</Text>
        <View style={PreStyles.line} />
        <View style={styles.body}>
          <Image source={picture} style={styles.face} />
          <Text style={styles.text}>{text}</Text>
        </View>
        <Press onPress={click} style={styles.button}>
          <Text style={styles.label}>好的</Text>
        </Press>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: PreDimens.p600,
    borderRadius: PreDimens.p16,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  title: {
    paddingVertical: PreDimens.p24,
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: PreDimens.p32,
    color: PreColors.tvBlack4,
  },
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p20,
    padding: PreDimens.p30,
  },
  face: { width: PreDimens.p96, height: PreDimens.p96 },
  text: {
    textAlign: 'center',
    lineHeight: PreDimens.p42,
    fontSize: PreDimens.p28,
    color: PreColors.tvBlack4,
  },
  button: {
    height: PreDimens.p90,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PreColors.Orange.orange_4,
  },
  label: { fontSize: PreDimens.p32, color: PreColors.white },
});
