/*
 * Asks for a phone number in a window at the bottom of the screen and passes it on once it is
 * logged. The owner holds the window's visibility, while the typed number belongs to the entry
 * inside. Done runs two checks and then the log action, whose callback alone reports success, so
 * the window stays open for another try after a failure.
 */
import { DialogWindow } from 'dovra-design/core';
import { CheckUtils, PreColors, PreDimens, PreTextInput, PreToast } from 'pre_box';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { usePageScope } from '@/component/page';
import { ActivityAction } from '../../activity/ActivityAction';
import { CardStyles } from '../CardStyles';
import { GreetingCardConst } from '../GreetingCardConst';
import { DoneButton } from './CardButton';

interface LotteryPhoneModalProps {
  modalVisible: boolean;
  /**
   * Called for a press on the shade and for the back action alike. The modal does not hide itself,
   * so the owner has to turn `modalVisible` off.
   */
  onPressOutWindow(): void;
  /** Gets the number once the service has logged it. */
  onInputSuccess(phone: string): void;
}

/** The web build has no signed-in user, so a visitor enters the lottery with a phone number. */
export function LotteryPhoneModal({
  modalVisible,
  onPressOutWindow,
  onInputSuccess,
}: LotteryPhoneModalProps) {
  return (
    <DialogWindow
      visible={modalVisible}
      shade="rgba(0, 0, 0, 0.8)"
      onShadePress={onPressOutWindow}
      onBack={onPressOutWindow}
      label="参与抽奖"
      style={styles.window}
    >
      <PhoneEntry onInputSuccess={onInputSuccess} />
    </DialogWindow>
  );
}

/** Mounts with the modal, so that the typed number never outlives its field. */
function PhoneEntry({ onInputSuccess }: Pick<LotteryPhoneModalProps, 'onInputSuccess'>) {
  const scope = usePageScope();
  const toast = useRef<PreToast>(null);
  // Follows the field and does not control it, as the input gets no `value`: setting this
  // elsewhere would not change the text shown.
  const [mobileNum, setMobileNum] = useState('');

  function submit() {
    if (!mobileNum) return toast.current?.show('请输入您的手机号码');
    // `12345` ends here with a toast and is never logged.
    if (!CheckUtils.isPhone(mobileNum)) return toast.current?.show('请输入正确的手机号');
    // The callback keeps the number as it was submitted, so typing on during the request does not
    // change what the owner gets.
    ActivityAction.addLog({ scope }, mobileNum, () => onInputSuccess(mobileNum));
  }

  return (
    <>
      <View style={styles.entry}>
        <PreTextInput
          placeholder="请输入您的手机号码"
          maxLength={11}
          onChangeText={setMobileNum}
          minHeight={PreDimens.p126}
          initialHeight={PreDimens.p126}
          style={CardStyles.input}
        />
        <Text style={CardStyles.tv_small_gray}>请留下您的手机号码参与抽奖</Text>
        <Text
          style={CardStyles.tv_small_gray}
        >{`我们将于2017年${GreetingCardConst.winner_date}在APP内公布结果`}</Text>
        <DoneButton onPress={submit} />
      </View>
      <PreToast ref={toast} position="top" />
    </>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end' },
  entry: { alignSelf: 'stretch', height: PreDimens.p260, backgroundColor: PreColors.white },
});
