import { NavigationBar } from 'dovra-design';
import { Press } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { useLayoutEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { loadingToast, usePageScope } from '@/component/page';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { look } from '../look';
import { useStore, useVisitStore } from '../store';
import type { FamilyMember } from './FamilyApi';
import './familyModels';
import { MemberRow } from './MemberRow';
import { MemberHouseListModal, RenameDialog } from './memberDialogs';
import { AddEntry, clicksOf, Footer, Question, Sentence, WideButton } from './parts';

const track = clicksOf('1000029');

type Dialog = { kind: 'removal' } | { kind: 'rename' | 'houses'; member: FamilyMember };

function FamilyListPage(props: ScreenProps<{ localFrom?: string }>) {
  const { navigation } = props;
  const { familyListModel } = useVisitStore().dispatch;
  const { familyList, isOneSelf, isEdit, selectedMembers } = useStore((state) => state.familyListModel);
  const [dialog, setDialog] = useState<Dialog>();
  const scope = usePageScope();
  const back = useBack(props, { to: 'host' });
  useLayoutEffect(() => void familyListModel.clearModel(), [familyListModel]);
  const family = useLoad(() => familyListModel.queryDetail(), [], {
    onSuccess: ({ familyId }) =>
      familyId ||
      scope.leave(() => navigation.replace('WhyInvitationFamilyPage', { localFrom: 'UserHomePage' })),
  });
  const isLoaded = family.status === 'success';

  const close = () => setDialog(undefined);
  const open = (next: Dialog, name: string, id: string) => {
    track(name, id);
    setDialog(next);
  };

  function onRightClick() {
    if (!isOneSelf) return open({ kind: 'removal' }, '退出家庭', 'action_user_quit_family');
    if (!isEdit) track('编辑家庭账号', 'action_user_edit_family_account');
    familyListModel.setIsEdit(!isEdit);
  }

  function confirmRemoval() {
    close();
    if (isOneSelf)
      void scope.write(() => familyListModel.removeMember(), {
        once: `remove members ${selectedMembers.map(({ userId }) => userId)}`,
        onBusy: loadingToast,
      });
    else
      void scope.write(() => familyListModel.exit(), {
        once: 'leave family',
        onBusy: loadingToast,
        find: () => familyListModel.findExit(),
        onSuccess: back,
      });
  }

  function invite() {
    track('邀请家人', 'action_user_invite_family');
    navigation.navigate('FamilyInvitationListPage', { localFrom: '' });
  }

  function explain() {
    track('查看家庭账号介绍', 'action_user_family_account_introduction');
    navigation.navigate('FamilyAccountInstructionsPage', { localFrom: '' });
  }

  const editText = isEdit ? '完成编辑' : '编辑';
  return (
    <View style={look.page}>
      <NavigationBar
        title="家庭成员列表"
        onLeftClick={back}
        isRightShow={isLoaded}
        rightShowType="text"
        rightText={isOneSelf ? editText : '退出家庭'}
        onRightClick={onRightClick}
      />
      <LoadView {...family}>
        {() => (
          <ScrollView>
            {familyList.map((member) => (
              <MemberRow
                key={`${member.userId}${member.mobile}`}
                member={member}
                isViewedByOwner={isOneSelf}
                isEdit={isEdit}
                isSelected={selectedMembers.includes(member)}
                onToggle={() => familyListModel.updateFamilyListItem(member)}
                onRename={() =>
                  open({ kind: 'rename', member }, '编辑成员信息', 'action_user_edit_member_information')
                }
                onHouses={() =>
                  open({ kind: 'houses', member }, '查看名下房产', 'action_user_view_real_estate')
                }
              />
            ))}
            {isOneSelf && !isEdit && <AddEntry text="邀请家人" onPress={invite} />}
          </ScrollView>
        )}
      </LoadView>
      {isOneSelf && (
        <Footer>
          {isEdit && selectedMembers.length > 0 && (
            <WideButton
              text=" 移除家庭 "
              onPress={() => open({ kind: 'removal' }, '移除家庭', 'action_user_remove_family')}
            />
          )}
          {!isEdit && (
            <Press guard={500} style={look.centred} hitSlop={12} onPress={explain}>
              <Text style={[look.text, look.orange]}>为什么要邀请家人？</Text>
            </Press>
          )}
        </Footer>
      )}
      <Question visible={dialog?.kind === 'removal'} onCancel={close} onConfirm={confirmRemoval}>
        {isOneSelf ? (
          <Sentence>
            你的<Text style={look.orange}>{selectedMembers.map(({ tagName }) => tagName).join('、')}</Text>
            {'已共享家庭权限，移出家庭后，TA将无法继续查看与操作订单相关内容\n是否确定移除？'}
          </Sentence>
        ) : (
          <Sentence>
            {'你已共享家庭权限\n退出家庭后，你将无法继续查看与操作订单相关内容\n是否确定退出？'}
          </Sentence>
        )}
      </Question>
      {dialog?.kind === 'rename' && (
        <RenameDialog
          name={dialog.member.tagName}
          close={close}
          onRename={(tagName) =>
            scope.write(() => familyListModel.modifyMemberTag({ familyItem: dialog.member, tagName }), {
              once: `rename member ${dialog.member.userId}`,
              onBusy: loadingToast,
              onSuccess: close,
            })
          }
        />
      )}
      {dialog?.kind === 'houses' && (
        <MemberHouseListModal houseList={dialog.member.houseList ?? []} close={close} />
      )}
    </View>
  );
}

export default Page({ name: '家庭成员列表' })(FamilyListPage);
