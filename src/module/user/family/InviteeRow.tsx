import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { colors, look } from '../look';
import { store } from '../store';
import type { InvitationRow } from './FamilyApi';
import { remove } from './FamilyImages';
import './familyModels';
import { isPhoneAvailable, typedMobile } from './invitationRules';
import { Avatar, shortName, TickBox } from './parts';

const { familyInvitationModel: model } = store.dispatch;

export function InviteeRow({ row, index }: { row: InvitationRow; index: number }) {
  const { userId, tagName = '', mobile = '', isSelected, canEditTagName } = row;
  const [isTyping, setIsTyping] = useState(false);
  const isWrong = !isTyping && !isPhoneAvailable(mobile);
  return (
    <View style={[look.row, styles.row]}>
      <TickBox
        label={tagName}
        isTicked={isSelected}
        isFixed={!!userId}
        onPress={() => (isSelected ? model.removeInvitationMember(index) : model.addInvitationMember(index))}
      />
      <Avatar uri={row.familyHeadImg} />
      <View style={look.fill}>
        {tagName && !canEditTagName ? (
          <Text style={look.title}>{tagName}</Text>
        ) : (
          <TextInput
            value={tagName ?? ''}
            maxLength={30}
            placeholder="请输入受邀者"
            placeholderTextColor={colors.faint}
            style={[look.title, styles.field]}
            onChangeText={(text) => model.modifyMemberInfo({ index, tagName: text })}
            onBlur={() => model.modifyMemberInfo({ index, tagName: shortName(tagName ?? '') })}
          />
        )}
        {userId ? (
          <Text style={[look.text, styles.fixedPhone]}>{mobile}</Text>
        ) : (
          <TextInput
            aria-label={`${tagName}的手机号`}
            value={mobile}
            keyboardType="number-pad"
            placeholder="请输入受邀者的手机号码"
            placeholderTextColor={colors.faint}
            style={[
              look.text,
              styles.field,
              styles.phone,
              { width: canEditTagName ? Dimens.p350 : Dimens.p450 },
              isWrong && styles.wrong,
            ]}
            onFocus={() => setIsTyping(true)}
            onChangeText={(text) => model.modifyMemberInfo({ index, mobile: typedMobile(text, mobile) })}
            onBlur={() => setIsTyping(false)}
          />
        )}
        {!userId && isWrong && <Text style={[look.note, look.red]}>手机号不符合规范，请检查后重新填写</Text>}
      </View>
      {row.defaultShowFlag === 0 && (
        <Press guard={500} aria-label="删除" style={styles.remove} onPress={() => model.deleteMember(index)}>
          <Image source={remove} style={styles.removeIcon} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Dimens.p40, paddingVertical: Dimens.p24 },
  field: { height: Dimens.p60, padding: 0 },
  phone: { borderBottomWidth: 1, borderColor: colors.line },
  wrong: { color: colors.red, borderColor: '#FF7875' },
  fixedPhone: { marginTop: Dimens.p12, color: colors.grey },
  remove: { position: 'absolute', top: 0, right: 0, padding: Dimens.p30 },
  removeIcon: { width: Dimens.p36, height: Dimens.p36 },
});
