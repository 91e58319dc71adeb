import { phoneOS } from '@kelvra/platform';
import { Colors, Dimens } from 'dovra-design';
import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { useCountdown } from '@/component/time';
import { looks } from '../../components/demandLooks';
import { CommitRequestImages } from '../../opinion/CommitRequestImages';

interface PhoneVerifyDialogProps {
  /** It keeps what was typed while it is hidden. */
  visible?: boolean;
  /** Without it the person types a number. */
  mobile?: string;
  color?: string;
  /** The owner starts the wait with the request, whether or not the code gets sent. */
  getCodeCallback(mobile: string, startCount: () => void): void;
  submitCallback(mobile: string, authCode: string): void;
  closeCallback(): void;
}

const WAIT = 60_000;

/** Proves a phone number by an SMS code. */
export function PhoneVerifyDialog(props: PhoneVerifyDialogProps) {
  const { visible = true, color = Colors.Orange, getCodeCallback, submitCallback, closeCallback } = props;
  const [typedMobile, setTypedMobile] = useState('');
  const [authCode, setAuthCode] = useState('');
  const [waitEnd, setWaitEnd] = useState<number>();
  const lastCount = useCountdown(waitEnd);
  const mobile = props.mobile ?? typedMobile;

  const getCode = () => getCodeCallback(mobile, () => setWaitEnd(Date.now() + WAIT));

  return (
    <DialogWindow
      visible={visible}
      shade={PreColors.modal_transparent}
      onBack={closeCallback}
      label="手机验证"
    >
      <View style={styles.box}>
        <Text style={[looks.heading, styles.title]}>手机验证</Text>
        <View style={[looks.row, styles.field]}>
          <Image source={CommitRequestImages.check_box_phone} style={styles.icon} />
          {props.mobile === undefined ? (
            <DigitsInput value={mobile} onChange={setTypedMobile} maxLength={11} placeholder="请输入手机号" />
          ) : (
            <Text style={looks.text}>{mobile}</Text>
          )}
        </View>
        <View style={[looks.row, styles.field, styles.codeField]}>
          <Image source={CommitRequestImages.check_box_code} style={styles.icon} />
          <DigitsInput value={authCode} onChange={setAuthCode} maxLength={10} placeholder="请输入验证码" />
          <Press disabled={lastCount > 0} onPress={getCode}>
            <Text style={[looks.text, { color: lastCount ? pale : color }]}>
              {lastCount ? `${lastCount}s` : '获取验证码'}
            </Text>
          </Press>
        </View>
        <Press
          disabled={!authCode}
          onPress={() => submitCallback(mobile, authCode)}
          style={[looks.centered, styles.field, { backgroundColor: authCode ? color : pale }]}
        >
          <Text style={PreStyles.tv_big_white}>提交</Text>
        </Press>
        <Press aria-label="关闭" onPress={closeCallback} style={styles.close}>
          <Image source={CommitRequestImages.check_box_close} style={styles.icon} />
        </Press>
      </View>
    </DialogWindow>
  );
}

interface DigitsInputProps {
  value: string;
  maxLength: number;
  placeholder: string;
  onChange(digits: string): void;
}

const DigitsInput = ({ onChange, ...input }: DigitsInputProps) => (
  <TextInput
    {...input}
    onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
    keyboardType={phoneOS() === 'ios' ? 'numeric' : 'default'}
    placeholderTextColor={PreColors.gray_three}
    style={[looks.text, styles.input]}
  />
);

const pale = PreColors.Orange.orange_19;

const styles = StyleSheet.create({
  box: {
    width: Dimens.p620,
    padding: Dimens.p40,
    gap: Dimens.p28,
    borderRadius: Dimens.p24,
    backgroundColor: Colors.White,
  },
  title: { textAlign: 'center' },
  field: {
    height: Dimens.p88,
    paddingHorizontal: Dimens.p20,
    gap: Dimens.p14,
    borderRadius: Dimens.p12,
    backgroundColor: PreColors.gray_five,
  },
  codeField: { borderWidth: 1, borderColor: Colors.Thin, backgroundColor: Colors.White },
  icon: { width: Dimens.p36, height: Dimens.p36 },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0 },
  close: { position: 'absolute', top: 0, right: 0, padding: Dimens.p28 },
});
