/*
 * Confirms the texted code, which binds the card, and then moves the user to MyBankPage. The
 * holder is rebuilt from the route params and serves the resend link, the binding and the lookup
 * after a lost response alike. BankCardAction announces the new card before `showCard` navigates,
 * so a MyBankPage that is already open is told to reload. The resend link keeps its own countdown,
 * apart from the form's state.
 */
import { setting } from '@kelvra/platform';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { TwoButtonModal } from '@/component/dialog/TwoButtonModal';
import { Link } from '@/component/form/buttons';
import { FormRow } from '@/component/form/FormRow';
import { hairline, texts } from '@/component/form/looks';
import { Notes } from '@/component/form/Notes';
import { withoutBlanks } from '@/component/form/typedText';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useCountdown } from '@/component/time';
import { Page } from '@/services/tracking';
import { RouteStackHelper } from '@/shell/RouteStackHelper';
import { BankCardAction } from './BankCardAction';
import type { CardHolder } from './BankCardService';
import { BindingStep, dialogContent, showRefusal } from './bindingFlow';

export interface CheckPhoneParams extends Omit<CardHolder, 'name'> {
  userName?: string;
  localFrom?: string;
}

/**
 * In milliseconds: the wait is 60 seconds.
 */
const RESEND_TIME = 60_000;

/**
 * A function, so that the service number is read from the settings when the dialog renders and not
 * once when the module loads.
 */
const noCodeTips = () => [
  '1.请确认银行预留手机号输入是否正确；',
  '2.请检查短信是否被手机安全软件拦截；',
  '3.若预留手机号码已停用，请联系银行客服咨询；',
  `4.希望获取更多帮助，请拨打Kelvra客服热线 ${setting('serviceTel')}`,
];

/**
 * Shows either the remaining seconds or the link, so no new code can be requested from here during
 * the wait.
 */
function ResendLink({ holder }: { holder: CardHolder }) {
  // Starts counting at mount, because the previous page has requested a code just before opening
  // this one.
  const [endsAt, setEndsAt] = useState(() => Date.now() + RESEND_TIME);
  const seconds = useCountdown(endsAt);
  const scope = usePageScope();
  const resend = () =>
    scope.run(() => BankCardAction.checkUserSendSmsCode(holder), {
      // Only a successful request starts a new wait. After a failure `endsAt` stays in the past
      // and the link remains available for another try.
      onSuccess: () => setEndsAt(Date.now() + RESEND_TIME),
      onError: showRefusal,
    });
  return seconds ? (
    <Text style={texts.note}>{seconds}s后重新发送</Text>
  ) : (
    <Link text="重新发送" onPress={resend} />
  );
}

function CheckPhonePage(props: ScreenProps<CheckPhoneParams>) {
  const { navigation } = props;
  const { mobile, userName, cardNo, bankName, cardNumber, localFrom } = paramsOf<CheckPhoneParams>(props);
  // The service expects `name`, while the route param is called `userName`. `mobile` is stripped
  // again, which changes nothing when it comes from CheckInfoPage.
  const holder = { mobile: withoutBlanks(mobile), name: userName, cardNo, bankName, cardNumber };
  const scope = usePageScope();
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [showsTips, setShowsTips] = useState(false);
  const closeTips = () => setShowsTips(false);

  // Returns to an open MyBankPage if there is one. Otherwise the stack is first cut back to
  // AddBankCardPage, which is then replaced: AddBankCardPage, CheckInfoPage, CheckPhonePage ends
  // as MyBankPage alone. Replacing without the cut would leave the earlier forms underneath.
  function showCard(): void {
    const { isPageInStack } = RouteStackHelper;
    if (isPageInStack('MyBankPage')) navigation.navigate('MyBankPage', { localFrom });
    else {
      // The card takes the place of the forms: nothing leads back into them.
      if (isPageInStack('AddBankCardPage')) AppUtils.popToPage(navigation, 'AddBankCardPage');
      navigation.replace('MyBankPage', { localFrom });
    }
  }

  function next() {
    Keyboard.dismiss();
    if (!code) return;
    scope.write(() => BankCardAction.checkPhoneCode(holder, code), {
      once: `bind card ${cardNo}`,
      onBusy: setIsBusy,
      // Covers a request that may have bound the card although its response was lost. findCard
      // compares the last four digits of the bound card with this one's and, on a match, returns
      // an object whose `result` is undefined, as the binding itself yields nothing; a bare
      // undefined means not found.
      find: () => BankCardAction.findCard(holder),
      onError: showRefusal,
      onSuccess: () => scope.leave(showCard),
    });
  }

  return (
    <BindingStep
      navigation={navigation}
      title="验证手机号"
      button="下一步"
      isFilled={Boolean(code)}
      isBusy={isBusy}
      onNext={next}
      onBack={() => leavePage(navigation, {}, props.screenProps)}
    >
      <View style={styles.phone}>
        <Text style={texts.label}>银行预留手机号</Text>
        <Text style={[texts.heading, styles.number]}>{mobile}</Text>
      </View>
      <FormRow
        label="手机验证码"
        placeholder=" 请输入您收到的短信验证码"
        keyboardType="numeric"
        autoFocus
        canClear
        value={code}
        onChangeText={setCode}
      />
      <View style={styles.links}>
        <ResendLink holder={holder} />
        <Link text="收不到验证码？" onPress={() => setShowsTips(true)} />
      </View>
      <TwoButtonModal
        visible={showsTips}
        modalTitle="收不到验证码?"
        contentView={() => <Notes lines={noCodeTips()} />}
        contentViewStyle={dialogContent}
        leftButtonText="确定"
        leftButtonClick={closeTips}
        onOutClose={closeTips}
        onRequestClose={closeTips}
      />
    </BindingStep>
  );
}

const { p8, p24, p30, p42 } = PreDimens;

const styles = StyleSheet.create({
  phone: { ...hairline, gap: p8, paddingBottom: p30 },
  number: { fontSize: p42 },
  links: { ...PreStyles.space_between, paddingVertical: p24 },
});

export default Page({ name: '校验手机号' })(CheckPhonePage);
