/*
 * Collects the holder's ID number and the phone number known to the bank, then asks the service to
 * send a code to that phone. Both values are checked for their format first. Success opens
 * CheckPhonePage with everything the binding request needs, while a refusal stays on this page in
 * a dialog. The bank name, card number and user name come from the previous step and cannot be
 * edited here.
 */
import { PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TwoButtonModal } from '@/component/dialog/TwoButtonModal';
import { FormRow } from '@/component/form/FormRow';
import { hairline, texts } from '@/component/form/looks';
import { Notes } from '@/component/form/Notes';
import { withoutBlanks } from '@/component/form/typedText';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Page } from '@/services/tracking';
import { BankCardAction } from './BankCardAction';
import { BankCardCheckUtils, shapeIdNumber } from './BankCardCheckUtils';
import { BindingStep, dialogContent, refusalText, showToast } from './bindingFlow';

export interface CheckInfoParams {
  bankName?: string;
  /** With its grouping blanks. */
  cardNumber?: string;
  userName?: string;
  localFrom?: string;
}

const notes = [
  '银行预留的手机号是办理该银行卡时所填写的手机号码。为了资金安全，您的Tavora订单预留的手机号须与之一致。',
  '没有预留、手机号忘记或者已停用，请联系银行客服更新处理。',
];

function CheckInfoPage(props: ScreenProps<CheckInfoParams>) {
  const { navigation } = props;
  const { bankName, cardNumber, userName, localFrom } = paramsOf<CheckInfoParams>(props);
  const scope = usePageScope();
  const [idNumber, setIdNumber] = useState('');
  const [phone, setPhone] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  // Doubles as the dialog's visibility: the dialog is open while this text is not empty, and
  // closing it means clearing the text.
  const [responseMsg, setResponseMsg] = useState('');
  // Also makes the button pale in BindingStep, which still reports presses then; `next` therefore
  // tests it again.
  const isFilled = Boolean(idNumber && phone);
  const closeDialog = () => setResponseMsg('');

  // Checks the phone before the ID number, so when both are malformed the toast speaks of the
  // phone. After correcting it, the user learns about the ID at the next press.
  function next() {
    if (!isFilled) return;
    // Holds the values as the service gets them, without blanks. The same object goes to the next
    // page, so the code is requested and later confirmed for identical data.
    const card = {
      mobile: withoutBlanks(phone),
      cardNo: withoutBlanks(idNumber),
      bankName,
      cardNumber: withoutBlanks(cardNumber),
    };
    if (!BankCardCheckUtils.isPhoneAvailable(card.mobile)) return showToast('手机号不合法');
    // Accepts 15 digits, or 17 digits followed by a digit or X in either case. Only the shape is
    // tested, so a mistyped digit still reaches the service.
    if (!BankCardCheckUtils.isUserIdNumAvailable(card.cardNo)) return showToast('身份证号码不合法');
    scope.run(() => BankCardAction.checkUserSendSmsCode({ ...card, name: userName }), {
      onBusy: setIsBusy,
      // Uses a dialog where the other steps use a toast, so the reason stays until the user
      // dismisses it. refusalText has a general network message to fall back on.
      onError: (error) => setResponseMsg(refusalText(error)),
      // The name travels as `userName`, the param that CheckPhonePage reads and turns back into
      // the holder's `name`.
      onSuccess: () => scope.leave(() => navigation.push('CheckPhonePage', { ...card, userName, localFrom })),
    });
  }

  return (
    <BindingStep
      navigation={navigation}
      title="检验信息"
      button="检验信息并发送验证码"
      isFilled={isFilled}
      isBusy={isBusy}
      scrollsToButton
      onNext={next}
      onBack={() => leavePage(navigation, {}, props.screenProps)}
    >
      <View style={styles.card}>
        <Text style={texts.body}>{bankName}</Text>
        <Text style={[texts.heading, styles.number]}>{cardNumber}</Text>
        <Text style={texts.note}>{userName}</Text>
      </View>
      <FormRow
        label="持卡人身份证号"
        placeholder=" 请输入持卡人身份证号"
        autoFocus
        canClear
        value={idNumber}
        onChangeText={(text) => setIdNumber(shapeIdNumber(text))}
      />
      <FormRow
        label="银行预留手机号"
        placeholder=" 请输入银行预留手机号"
        keyboardType="numeric"
        canClear
        value={phone}
        onChangeText={setPhone}
      />
      <Notes lines={notes} />
      <TwoButtonModal
        visible={Boolean(responseMsg)}
        contentView={() => <Text style={texts.body}>{responseMsg}</Text>}
        contentViewStyle={dialogContent}
        leftButtonText="知道了"
        leftButtonClick={closeDialog}
        onOutClose={closeDialog}
        onRequestClose={closeDialog}
      />
    </BindingStep>
  );
}

const styles = StyleSheet.create({
  card: { ...hairline, gap: PreDimens.p8, paddingBottom: PreDimens.p30 },
  number: { fontSize: PreDimens.p42 },
});

export default Page({ name: '校验信息' })(CheckInfoPage);
