/*
 * Shows a bar that suggests binding a bank card, governed by one flag in the home's state. Both
 * buttons clear that flag through `home.update`, so the component keeps no state of its own and
 * the bar returns whenever the flag is set again. The second button then hands over to
 * `HomeMessageHandler`.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { HomeMessageHandler } from '../HomeMessageHandler';
import type { FrameHomeState, HomeView } from '../HomeView';

/** Stays until the owner binds a card or puts the reminder away. */
export function BankCardReminder({ home }: { home: HomeView<FrameHomeState> }) {
  // Returning null leaves no empty bar behind in the layout.
  if (!home.state.isShowBindBankCardModal) return null;
  // Only the page state changes; nothing here remembers the dismissal for a later visit.
  const close = () => home.update({ isShowBindBankCardModal: false });
  return (
    <View style={styles.bar}>
      <Press aria-label="关闭提醒" onPress={close} style={styles.close}>
        <Image source={DecorationHomeImages.icon_rights_close} tintColor="white" style={styles.mark} />
      </Press>
      <View style={styles.body}>
        <Text style={styles.title}>绑定银行卡，权益结算更方便</Text>
        <Text style={styles.text}>持卡人须与订单客户姓名一致</Text>
      </View>
      <Press
        guard={500}
        onPress={() => {
          // Closing comes first and doesn't depend on the outcome, so the bar stays away even if
          // the owner returns without having added a card.
          close();
          HomeMessageHandler.redirectAddBankCard(home);
        }}
        style={styles.button}
      >
        <Text style={styles.label}>去绑定</Text>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: PreDimens.p24,
    paddingVertical: PreDimens.p18,
    paddingRight: PreDimens.p24,
    backgroundColor: PreColors.Brown.brown_9,
  },
  close: { padding: PreDimens.p20 },
  mark: { width: PreDimens.p28, height: PreDimens.p28 },
  body: { flex: 1 },
  title: { fontSize: PreDimens.p28, color: PreColors.white },
  text: { marginTop: PreDimens.p4, fontSize: PreDimens.p22, color: PreColors.Brown.brown_8 },
  button: {
    height: PreDimens.p60,
    justifyContent: 'center',
    borderRadius: PreDimens.p30,
    paddingHorizontal: PreDimens.p28,
    backgroundColor: PreColors.Orange.orange_2,
  },
  label: { fontSize: PreDimens.p26, fontWeight: 'bold', color: PreColors.white },
});
