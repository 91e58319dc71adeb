/*
 * Takes a debit card number as the first step of binding a card, has it checked and passes it on.
 * Typed text is shaped into groups before it is stored, so the state holds the blanks and `next`
 * strips them for the format test and the service. An accepted card opens CheckInfoPage with the
 * bank name from the answer. The holder's name is only displayed and handed on here; it comes in
 * as a param, as does `localFrom`.
 */
import { phoneOS } from '@kelvra/platform';
import { Picture, Press } from 'dovra-design/core';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet, Text, View } from 'react-native';
import { FormRow } from '@/component/form/FormRow';
import { hairline, texts } from '@/component/form/looks';
import { Notes } from '@/component/form/Notes';
import { withoutBlanks } from '@/component/form/typedText';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Page } from '@/services/tracking';
import { staticPicture } from '../info/staticPicture';
import { BankCardAction } from './BankCardAction';
import { BankCardCheckUtils, shapeCardNumber } from './BankCardCheckUtils';
import * as BankCardImages from './BankCardImages';
import { BindingStep, showRefusal, showToast, useRightsEntry } from './bindingFlow';

export interface AddBankCardParams {
  localFrom?: string;
  userName?: string;
  /** The card takes the place of the bound one. */
  replace?: boolean | string;
}

const bindCardRules = [
  '银行卡将用于Tavora订单的退款和权益的结算',
  '银行卡的持卡人姓名必须和Tavora订单客户姓名一致',
  '只可以添加借记卡，不支持信用卡',
];

function AddBankCardPage(props: ScreenProps<AddBankCardParams>) {
  const { navigation } = props;
  // `replace` decides nothing but the title here. It may arrive as a boolean or as text, so the
  // title compares it through String().
  const { localFrom, userName, replace } = paramsOf<AddBankCardParams>(props);
  const scope = usePageScope();
  const [cardNumber, setCardNumber] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [isShowTips, setIsShowTips] = useState(false);
  // Takes effect only when the flow begins at this page: a key that MyBankPage has already stored
  // is kept.
  useRightsEntry(navigation.state.key, localFrom);

  // Every touch hides the tip as it begins, so the name row toggles by what showed before.
  const hadTip = useRef(false);
  // Runs in the capture phase, before the row's press is reported. Returning false leaves the
  // touch to the child under the finger; with true this view would take it and the fields and
  // buttons would not react.
  function hideTip() {
    hadTip.current = isShowTips;
    setIsShowTips(false);
    return false;
  }
  // Reads the ref because the same touch has already set `isShowTips` to false. With the tip open,
  // hideTip stores true and this sets false, so the tip stays closed; with it closed, the ref
  // holds false and the tip opens.
  function toggleTip() {
    Keyboard.dismiss();
    setIsShowTips(!hadTip.current);
  }

  function next() {
    const digits = withoutBlanks(cardNumber);
    if (!digits) return;
    // Passes 16 to 19 digits that do not start with 0. A 15-digit number ends here with a toast,
    // before any request.
    if (!BankCardCheckUtils.isBankCardNumAvailable(digits)) return showToast('银行卡卡号不合法');
    scope.run(() => BankCardAction.checkCard(digits, userName), {
      onBusy: setIsBusy,
      onError: showRefusal,
      // Hands on `cardNumber` with its blanks, since the next page displays it as it is and strips
      // it before sending.
      onSuccess: ({ bankName }) =>
        scope.leave(() => navigation.push('CheckInfoPage', { bankName, cardNumber, userName, localFrom })),
    });
  }

  return (
    <View style={PreStyles.container} onStartShouldSetResponderCapture={hideTip}>
      <BindingStep
        navigation={navigation}
        title={String(replace) === 'true' ? '更换银行卡' : '添加银行卡'}
        button="下一步"
        isFilled={Boolean(cardNumber)}
        isBusy={isBusy}
        onNext={next}
        onBack={() => leavePage(navigation, { to: localFrom ? 'back' : 'host' }, props.screenProps)}
      >
        <Press onPress={toggleTip} style={styles.holder}>
          <Text style={[texts.body, styles.label]}>持卡人</Text>
          <Text style={texts.heading}>{userName}</Text>
          {userName ? (
            <View style={PreStyles.center_horizontal}>
              <Image source={BankCardImages.icon_help} style={styles.help} />
              {isShowTips ? (
                <Picture
                  fallback={null}
                  source={{ uri: staticPicture('bing_card_tip_no_click.png') }}
                  style={styles.tip}
                />
              ) : null}
            </View>
          ) : null}
        </Press>
        <FormRow
          label="借记卡卡号"
          placeholder=" 请输入借记卡卡号"
          keyboardType={phoneOS() === 'ios' ? 'numeric' : 'default'}
          autoFocus
          canClear
          value={cardNumber}
          onChangeText={(text) => setCardNumber(shapeCardNumber(text))}
        />
        <Notes lines={bindCardRules} hasDots />
      </BindingStep>
    </View>
  );
}

const { p12, p30, p36, p100, p152, p214, p420 } = PreDimens;

const styles = StyleSheet.create({
  holder: { ...PreStyles.rowCenter, ...hairline, zIndex: 1, gap: p12, height: p100 },
  label: { width: p152 },
  help: { width: p30, height: p30 },
  tip: { position: 'absolute', top: p36, width: p420, height: p214 },
});

export default Page({ name: '添加银行卡页面' })(AddBankCardPage);
