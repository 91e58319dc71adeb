import { focusInPlace } from '@kelvra/platform';
import { Colors } from 'dovra-design';
import { type Navigation, PreDimens, type ScreenProps } from 'pre_box';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, TextInput, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBackSwiped } from '@/component/useBackSwiped';
import { looks } from '../components/looks';
import { type Question, QuestionModal } from '../components/Question';
import { ScreenPage } from '../components/ScreenPage';
import { ScreenStatusModal, type StatusBox } from '../components/ScreenStatusModal';
import { toFirstPage } from '../components/toFirstPage';
import { WideButton } from '../components/WideButton';
import { MqttLinkStatus } from '../link/ScreenMqtt';
import { useScreenLink } from '../link/useScreenLink';
import { Binding } from './Binding';
import type { BindRequest } from './DeviceService';

export interface BindScreenParams extends BindRequest {
  deviceName?: string;
  /** Reloads the device list. */
  goback?(): void;
}

const START_DELAY = 500;
const RECONNECT_DELAY = 1000;
const maxLength = 30;

const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={[styles.field, looks.underlined]}>
    <Text style={[looks.text, styles.label]}>{label}</Text>
    {typeof children === 'string' ? (
      <Text numberOfLines={2} style={[looks.text, looks.fill]}>
        {children}
      </Text>
    ) : (
      children
    )}
  </View>
);

function BindForm({
  navigation,
  deviceName,
  ...request
}: BindScreenParams & { navigation: Navigation<object> }) {
  const { isAdmin, macId } = request;
  const scope = usePageScope();
  const input = useRef<TextInput>(null);
  const [name, setName] = useState('');
  const [box, setBox] = useState<StatusBox>();
  const [question, setQuestion] = useState<Question>();
  const [binding] = useState<Binding>(() => {
    const leave = () => binding.leave();
    const text = '请您检查下画屏是否已初始化完成并正常进入主页';
    return new Binding(request, {
      scope,
      show: setBox,
      askAboutScreen: () =>
        setQuestion({
          text,
          buttons: [
            ['没有', leave],
            ['已进入', leave],
          ],
        }),
      toFirstPage: () => toFirstPage(navigation),
    });
  });
  const client = useScreenLink((report) => {
    // Only over this link does the screen say that it is bound.
    if (report.code === MqttLinkStatus.connectionFailed) {
      scope.after(RECONNECT_DELAY, () => client.current?.connectScreen(macId));
    }
    binding.hear(report);
  });

  useEffect(
    () =>
      scope.after(START_DELAY, () => {
        focusInPlace(input.current);
        client.current?.connectScreen(macId);
      }),
    [scope, client, macId],
  );

  const submit = (typed: string) => {
    Keyboard.dismiss();
    binding.submit(typed.slice(0, maxLength));
  };
  return (
    <>
      <View style={styles.form}>
        <Field label="设备id">{macId}</Field>
        {isAdmin ? null : <Field label="设备名称">{deviceName}</Field>}
        <Field label={isAdmin ? '设备' : '用户名称'}>
          <TextInput
            ref={input}
            value={name}
            onChangeText={setName}
            // The keyboard may correct the last word with the same key, which `name` doesn't hold yet.
            onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
            placeholder={isAdmin ? '请输入画屏名称' : '请输入用户名称'}
            placeholderTextColor={Colors.LightDark}
            maxLength={maxLength}
            returnKeyType="done"
            style={[looks.text, styles.input]}
          />
        </Field>
        <Field label="用户类型">{isAdmin ? '管理员' : '成员'}</Field>
      </View>
      <WideButton title="绑定" onPress={() => submit(name)} />
      <ScreenStatusModal box={box} closeModal={() => setBox(undefined)} />
      <QuestionModal question={question} onClose={() => setQuestion(undefined)} />
    </>
  );
}

export default function BindScreenPage(props: ScreenProps<BindScreenParams>) {
  const { navigation } = props;
  const { macId, productId, bindType, isAdmin, deviceName, goback } = paramsOf(props);
  const back = () => {
    leavePage(navigation);
    callParam(goback);
  };
  useBackSwiped(back);
  // A link brings the flag as text.
  const form = { productId, bindType, deviceName, isAdmin: String(isAdmin) === 'true' };
  return (
    <ScreenPage navigation={navigation} title="绑定画屏" onBack={back} isGrey>
      {macId ? <BindForm navigation={navigation} macId={macId} {...form} /> : null}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  form: {
    marginTop: PreDimens.p20,
    marginBottom: PreDimens.p80,
    paddingLeft: PreDimens.p28,
    backgroundColor: Colors.White,
  },
  field: { flexDirection: 'row', alignItems: 'center', height: PreDimens.p108 },
  label: { width: PreDimens.p180, color: Colors.LightDark },
  input: { flex: 1, height: '100%', padding: 0 },
});
