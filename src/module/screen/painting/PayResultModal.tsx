/*
 * Shows how a payment stands in a full-height sheet, with picture, texts and button looked up by
 * the result. The page decides what the button does: push the painting after 'paid', pay again
 * after 'failed'. While the result is 'processing' the sheet holds the user: the bar has no finish
 * button, swiping is off, and a request to close only brings a toast.
 */
import { Colors, Toast } from 'dovra-design';
import { BottomSheet } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Title } from '@/component/title/Title';
import { looks } from '../components/looks';
import type { Closable } from '../components/Sheet';
import { WideButton } from '../components/WideButton';
import { ScreenImages } from '../ScreenImages';
import type { PayResult } from './pollOrder';

/**
 * The keys must match the PayResult values, because the modal destructures the entry it looks up
 * without a fallback.
 */
const faces = {
  processing: {
    picture: ScreenImages.pay_loading,
    title: '处理中',
    text: '支付状态同步中，请稍后~~~',
    button: '',
  },
  paid: {
    picture: ScreenImages.success,
    title: '恭喜您，支付成功',
    text: '您可以在“我的画屏-已购”中查看此次购买的画作',
    button: '立即推屏',
  },
  failed: {
    picture: ScreenImages.error,
    title: '支付失败',
    text: '支付遇到问题，您可尝试重新支付',
    button: '重新支付',
  },
};

export function PayResultModal({
  visible,
  onClose,
  result,
  action,
}: Closable & { result: PayResult; action(): void }) {
  const { picture, title, text, button } = faces[result];
  // 'failed' counts as known although a late "paid" may still replace it, so the user can leave or
  // retry without waiting for the poll to end.
  const isKnown = result !== 'processing';
  // The sheet's own close request passes through here; the bar's finish button calls onClose
  // directly, as it shows only when the result is known.
  const back = () => (isKnown ? onClose() : Toast.info('支付结果处理中，请稍后'));
  return (
    <BottomSheet visible={visible} onClose={back} swipeToClose={false} style={styles.sheet}>
      <Title
        title="支付结果"
        isLeftShow={false}
        noLine
        style={styles.bar}
        isRightShow={isKnown}
        rightShowType="text"
        rightText="完成"
        onRightClick={onClose}
      />
      <View style={styles.body}>
        <Image source={picture} style={styles.picture} />
        <Text style={[looks.name, styles.title]}>{title}</Text>
        <Text style={looks.note}>{text}</Text>
        {button ? <WideButton title={button} onPress={action} style={styles.button} /> : null}
      </View>
      {result === 'failed' ? (
        <Text style={[looks.note, styles.help]}>如对此支付有其他疑问，请联系在线客服</Text>
      ) : null}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '100%' },
  bar: { backgroundColor: Colors.White },
  body: { flex: 1, alignItems: 'center', gap: PreDimens.p20, paddingTop: PreDimens.p160 },
  picture: { width: PreDimens.p160, height: PreDimens.p160, marginBottom: PreDimens.p20 },
  title: { fontSize: PreDimens.p38 },
  button: { marginTop: PreDimens.p70 },
  help: { marginBottom: PreDimens.p80, textAlign: 'center' },
});
