/*
 * Collects a card number, a name and an identity number and pays the given sum with them. Leaving
 * a field looks the card up early and shows a failure under the form. Pressing the button checks
 * the sum against the order's dues, then hands the payment, the card data and a last check of the
 * card's limit to usePayment. Order data, the user's known identity and the state of the sum come
 * from hooks, and one message state serves the look-up, the checks and the payment.
 */
import { phoneOS } from '@kelvra/platform';
import { AlertModal, NavigationBar, Toast } from 'dovra-design';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';
import { MainButton } from '@/component/form/buttons';
import { FormRow } from '@/component/form/FormRow';
import { texts } from '@/component/form/looks';
import { Notes } from '@/component/form/Notes';
import { group, withoutBlanks } from '@/component/form/typedText';
import { useLoad } from '@/component/load';
import { newestOnly } from '@/component/load/newestOnly';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { failText, type Id, ServiceError } from '@/services';
import { Page } from '@/services/tracking';
import { constructShowData } from '../cashier/cashierRules';
import { type OrderRef, PayAction } from '../PayAction';
import { paymentFault } from '../paymentFault';
import { usePayInfo } from '../usePayInfo';
import { usePayment } from '../usePayment';
import { useSum } from '../useSum';

export interface AddBankParams extends OrderRef {
  inputMoney?: Id;
  /** What the order had received when the cashier asked for this sum. */
  paidBefore?: number;
  unpaidMoney?: Id | null;
  /** 1 for a deposit. */
  type?: Id;
  orderState?: Id;
  gradeId?: Id | null;
  /** Replaces the house's minimum deposit. */
  depositMoneyDefalut?: Id | null;
  localFrom?: string;
}

const notes = [
  '只可以添加借记卡，不支持信用卡',
  '该银行卡只将用于Tavora订单的支付',
  '如果银行限额不足以一次性支付订单额，您可以调整金额，进行分笔支付',
];

/** Pays with a debit card that is typed in on the spot. */
function AddBankPage(props: ScreenProps<AddBankParams>) {
  const { navigation } = props;
  const params = paramsOf<AddBankParams>(props);
  const { customerHouseId, gradeId, orderState, paidBefore } = params;
  // From here on the order's id is the one that this hook reports, not the one in params.
  const order = usePayInfo(params);
  const { orderId } = order;
  // Receives what the order has now received beside what it had received when the cashier set the
  // sum; sum.isSpent then drives the hint to go back and check.
  const sum = useSum(order.data?.paidAmount, { text: String(params.inputMoney), paidBefore });
  const { data: identity } = useLoad(PayAction.getIdCardByUserId);
  const [cardNo, setCardNo] = useState('');
  // Stays undefined until something is typed, so that the known name can arrive later and still
  // fill the field.
  const [typedName, setTypedName] = useState<string>();
  const [typedIdCard, setTypedIdCard] = useState<string>();
  const [message, setMessage] = useState({ text: '', isDialog: false });
  // The initializer runs once, so one counter of look-ups lasts as long as the page.
  const [lookups] = useState(newestOnly);

  const amount = sum.text ?? '';
  const name = typedName ?? identity?.userName ?? '';
  // An emptied field gives '' and not the known number, because ?? falls back for undefined and
  // null alone. While nothing is typed the field shows idCardDesc if there is one, yet the check
  // and the payment use idCard.
  const idCard = typedIdCard ?? identity?.idCard ?? '';
  // The card number is counted without blanks and needs at least 13 digits.
  const isFilled = Boolean(amount && name && idCard) && cardNo.length > 12;
  // Takes the place of the message in the form while it applies, and a spent sum goes before the
  // loading text.
  const hint = sum.isSpent ? '订单已付金额有变化，请返回核对' : order.status === 'loading' && order.message;
  const tell = (text = '') => setMessage({ text, isDialog: false });
  const back = useBack({ navigation }, { to: 'pop' });

  const payByCard = usePayment(
    { navigation, orderId, localFrom: params.localFrom },
    {
      pageName: 'AddBankPage',
      // A cancelled payment gets a passing toast, a refused one a text in the form, and other
      // faults a dialog.
      onFault(fault, text) {
        if (fault === 'cancelled') Toast.info(text);
        else setMessage({ text, isDialog: fault !== 'refused' });
      },
    },
  );

  /** The cashier opens this page once the contract is ticked. */
  const faultOf = (singleLimit?: number) =>
    paymentFault({
      amount,
      dues: order.data && constructShowData(order.data, params.depositMoneyDefalut),
      isAgreed: true,
      singleLimit,
      idCard,
    });

  // Asks early so that an unusable card shows before the button is pressed. The limit in the
  // answer isn't kept; checkCard asks for it again. A failure is shown if no later look-up, typing
  // or press has begun since.
  function lookUpCard() {
    if (!cardNo) return;
    const isNewest = lookups.begin();
    PayAction.getCardInfo(cardNo).catch((error) => {
      const text = failText(error, '');
      if (text && isNewest()) tell(text);
    });
  }

  // Handed to payByCard as its check. Throwing the fault lets it end the same way as a failed
  // request. A card for which no limit is named yields 0, which stops every amount.
  async function checkCard() {
    const fault = faultOf(await PayAction.getCardInfo(cardNo));
    if (fault) throw new ServiceError({ code: 0 }, fault);
  }

  function next() {
    Keyboard.dismiss();
    // What the payment says must outlast the answer to an older look-up.
    lookups.begin();
    // Checked without a card limit, which takes a request and is left to checkCard.
    const fault = faultOf();
    tell(fault);
    // Stands before the return, so that a press while the order data are missing asks for them
    // again even when a fault is found.
    if (!order.data) void order.refresh();
    if (fault) return;
    sum.use();
    // The amount received so far is the base for recognising the payment later: with 1000 here and
    // an amount of '500', isBookedIn takes 1500 received as booked.
    const { paidAmount = 0 } = order.data ?? {};
    const page = navigation.state.key;
    const payment = { orderId, customerHouseId, amount, paidAmount, orderState, gradeId, page };
    payByCard(payment, { cardNo, acctName: name, idNo: idCard }, checkCard);
  }

  // Begins a new turn first, so that a late failure for the former number can't appear beside the
  // new one. The state holds the number without the blanks that the field shows.
  function typeCard(text: string) {
    lookups.begin();
    setCardNo(withoutBlanks(text));
    tell();
  }

  function openLimits(): void {
    Keyboard.dismiss();
    navigation.navigate('LimitInfoPage');
  }

  // Shared by the three rows. The card row sets its own maxLength after the spread: 19 digits in
  // groups of four need four blanks, which makes 23.
  const field = { maxLength: 25, onBlur: lookUpCard };
  return (
    <View style={PreStyles.container}>
      <NavigationBar
        title="添加银行卡付款"
        textStyle={texts.bold}
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="银行及限额说明"
        rightTextStyle={texts.link}
        onRightClick={openLimits}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <FormRow
          {...field}
          label="银行卡号"
          placeholder="请输入本人银行卡号，暂不支持信用卡"
          keyboardType="numeric"
          maxLength={23}
          value={group(cardNo, [4])}
          onChangeText={typeCard}
        />
        <FormRow
          {...field}
          label="姓        名"
          placeholder="请输入持卡人姓名"
          // A controlled value would break the composing of Chinese text on iOS.
          value={phoneOS() === 'ios' ? undefined : name}
          onChangeText={setTypedName}
        />
        <FormRow
          {...field}
          label="身份证号"
          placeholder="请输入持卡人身份证号"
          value={typedIdCard ?? (identity?.idCardDesc || idCard)}
          onChangeText={setTypedIdCard}
        />
        <Text role="alert" style={[texts.note, styles.message]}>
          {hint || message.text}
        </Text>
        <MainButton text="下一步" disabled={!isFilled || order.status === 'loading'} onPress={next} />
        <Notes lines={notes} hasDots />
      </ScrollView>
      <AlertModal
        visible={message.isDialog}
        contain={message.text}
        bottom={[{ title: '去修改', onPress: () => tell() }]}
        close={() => tell()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: PreDimens.p30 },
  message: { minHeight: PreDimens.p80, paddingVertical: PreDimens.p20, color: PreColors.Red.red_1 },
});

export default Page({ name: '添加银行卡' })(AddBankPage);
