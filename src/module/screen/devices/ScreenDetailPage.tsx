import { Colors } from 'dovra-design';
import { type Navigation, PreDimens, PreTouchView, type ScreenProps } from 'pre_box';
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { useBackSwiped } from '@/component/useBackSwiped';
import { looks } from '../components/looks';
import { QuestionModal } from '../components/Question';
import { ScreenPage } from '../components/ScreenPage';
import { BottomButton } from '../components/WideButton';
import type { Screen } from '../records';
import { codeOf, isApproved } from '../service/screens';
import { BindStatus, DeviceRow } from './DeviceRow';
import { UNNAMED, useMembers } from './useMembers';

export interface ScreenDetailParams {
  screenInfo: Screen;
  /** Reloads the device list. */
  goback?(): void;
}

interface SettingsProps {
  navigation: Navigation<object>;
  screenInfo: Screen;
  onChange(): void;
  leave(): void;
}

function Settings({ navigation, screenInfo, onChange, leave }: SettingsProps) {
  const { screen, members, ...actions } = useMembers(screenInfo, onChange, leave);
  const showCode = () => navigation.navigate('QRCodeDetailPage', { codeValue: codeOf(screen) });
  return (
    <>
      <ScrollView>
        <DeviceRow screen={screen} pressImage={showCode} pressDetail={showCode} />
        {members.length ? <Text style={[looks.note, styles.header]}>该设备的其他成员</Text> : null}
        {members.map((member) => (
          <View key={member.bindId} style={[styles.member, looks.underlined]}>
            <Text style={[looks.text, looks.fill]}>{member.mobile || UNNAMED}</Text>
            <BindStatus bindState={member.bindState} />
            <PreTouchView
              onPress={() => (isApproved(member) ? actions.unbindMember : actions.approve)(member)}
              style={styles.action}
            >
              <Text style={[looks.note, looks.orange]}>{isApproved(member) ? '解除绑定' : '通过审核'}</Text>
            </PreTouchView>
          </View>
        ))}
      </ScrollView>
      <BottomButton title="解除绑定" onPress={actions.unbindSelf} />
      <QuestionModal question={actions.question} onClose={actions.closeQuestion} />
      <BusyOverlay isBusy={actions.isApproving} />
    </>
  );
}

export default function ScreenDetailPage(props: ScreenProps<ScreenDetailParams>) {
  const { navigation } = props;
  const { screenInfo, goback } = paramsOf(props);
  const hasChanged = useRef(false);
  const back = () => {
    leavePage(navigation);
    callParam(goback);
  };
  useBackSwiped(back);
  // The back key spares the reload, unless the list is out of date.
  const backByKey = () => (hasChanged.current ? back() : leavePage(navigation));
  const noteChange = () => {
    hasChanged.current = true;
  };
  return (
    <ScreenPage navigation={navigation} title="画屏设置" onBack={back} onBackKey={backByKey} isGrey>
      {screenInfo?.facilityId ? (
        <Settings navigation={navigation} screenInfo={screenInfo} onChange={noteChange} leave={back} />
      ) : null}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  header: { padding: PreDimens.p28 },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p30,
    height: PreDimens.p112,
    paddingHorizontal: PreDimens.p28,
    backgroundColor: Colors.White,
  },
  action: {
    paddingHorizontal: PreDimens.p22,
    paddingVertical: PreDimens.p10,
    borderWidth: 1,
    borderColor: Colors.Orange,
    borderRadius: PreDimens.p30,
  },
});
