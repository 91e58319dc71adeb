import { phoneOS, useKeyboardHeight } from '@kelvra/platform';
import { Dimens, NavigationBar } from 'dovra-design';
import { BottomSheet, Press } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { useLayoutEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { loadingToast, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { colors, look } from '../look';
import { useStore, useVisitStore } from '../store';
import { tip } from './FamilyImages';
import './familyModels';
import type { FamilyPageParams } from './Introduction';
import { InviteeRow } from './InviteeRow';
import { AddEntry, Avatar, clicksOf, Footer, Question, Sentence, WideButton } from './parts';

const track = clicksOf('1000031');

function FamilyInvitationListPage(props: ScreenProps<FamilyPageParams>) {
  const { familyInvitationModel: model } = useVisitStore().dispatch;
  const invitation = useStore(({ familyInvitationModel }) => familyInvitationModel);
  const [isShowAddMembersModel, setIsShowAddMembersModel] = useState(false);
  const keyboardHeight = useKeyboardHeight() ?? 0;
  const scope = usePageScope();
  const back = useBack(props, paramsOf(props).localFrom === 'UserHomePage' ? { to: 'host' } : {});
  useLayoutEffect(() => void model.clearModel(), [model]);
  const roles = useLoad(() => model.queryFamilyTagList().then(() => true), [], { renews: false });

  function invite() {
    track('一键邀请', 'action_user_one_click_invitation');
    void scope.write((step) => model.addMember(step), {
      once: `invite family ${JSON.stringify(invitation.familyTagList)}`,
      onBusy: loadingToast,
      find: () => model.findAdded(),
      onSuccess: (familyList) =>
        familyList &&
        scope.leave(() => props.navigation.replace('FamilyInvitationSuccessPage', { familyList })),
    });
  }

  function openRoles() {
    track('邀请其他角色', 'action_user_invite_other_roles');
    setIsShowAddMembersModel(true);
  }
  const closeRoles = () => setIsShowAddMembersModel(false);

  return (
    <View style={look.page}>
      <NavigationBar title="邀请家人" onLeftClick={back} />
      <View style={[look.row, styles.strip]}>
        <Image source={tip} style={styles.tip} />
        <Text style={look.note}>只需填写想要邀请的家人的手机号即可</Text>
      </View>
      <View style={look.fill}>
        <LoadView {...roles}>
          {() => (
            <ScrollView keyboardShouldPersistTaps="handled">
              {invitation.familyTagList.map((row, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two rows may be of one relation, and their text lives in the model
                <InviteeRow key={index} row={row} index={index} />
              ))}
              <AddEntry text="邀请其他角色" onPress={openRoles} />
            </ScrollView>
          )}
        </LoadView>
      </View>
      {!(phoneOS() === 'android' && keyboardHeight > 10) && (
        <Footer>
          <WideButton text=" 一键邀请 " disabled={!invitation.canInvitation} onPress={invite} />
        </Footer>
      )}
      <BottomSheet
        visible={isShowAddMembersModel}
        swipeToClose={false}
        onClose={closeRoles}
        style={styles.sheet}
      >
        <ScrollView>
          {invitation.familyAddMemberList.map((role) => (
            <Press
              key={role.familyTag}
              guard={500}
              style={[look.row, styles.role]}
              onPress={() => {
                closeRoles();
                model.addOtherMember(role);
              }}
            >
              <Avatar uri={role.familyHeadImg} />
              <Text style={look.title}>{role.tagName}</Text>
            </Press>
          ))}
        </ScrollView>
        <Press style={[look.centred, styles.cancel]} onPress={closeRoles}>
          <Text style={look.text}>取消</Text>
        </Press>
      </BottomSheet>
      <Question visible={invitation.failureVisible} onConfirm={() => model.setFailureVisible(false)}>
        <Sentence>
          邀请<Text style={look.red}>{invitation.failureMembers}</Text>
          已加入其它家庭，请检查手机号之后重新邀请
        </Sentence>
      </Question>
    </View>
  );
}

export default Page({ name: '邀请家人' })(FamilyInvitationListPage);

const styles = StyleSheet.create({
  strip: { height: Dimens.p72, gap: Dimens.p12, paddingHorizontal: Dimens.p40, backgroundColor: '#EAF4FF' },
  tip: { width: Dimens.p28, height: Dimens.p28 },
  sheet: { maxHeight: Dimens.fill_height * 0.6, paddingTop: Dimens.p16, backgroundColor: 'white' },
  role: { paddingHorizontal: Dimens.p40, paddingVertical: Dimens.p16 },
  cancel: { height: Dimens.p112, backgroundColor: colors.pale },
});
