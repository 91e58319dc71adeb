import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { Image, StyleSheet, Text, View } from 'react-native';
import { look } from '../look';
import { type FamilyMember, FREE_TAG, OWNER_TAG } from './FamilyApi';
import * as FamilyImages from './FamilyImages';
import { mobileWithSpace } from './invitationRules';
import { Avatar, TickBox, TickSpace } from './parts';

interface MemberRowProps {
  member: FamilyMember;
  isViewedByOwner: boolean;
  isEdit: boolean;
  isSelected: boolean;
  onToggle(): void;
  onRename(): void;
  onHouses(): void;
}

export function MemberRow({
  member,
  isViewedByOwner,
  isEdit,
  isSelected,
  onToggle,
  onRename,
  onHouses,
}: MemberRowProps) {
  const { familyTag, isOneself } = member;
  const [isOwner, isFree] = [familyTag === OWNER_TAG, familyTag === FREE_TAG];
  const name = `${isViewedByOwner || isOwner || isFree ? '' : '户主的'}${member.tagName ?? ''}`;
  return (
    <View style={[look.row, look.underlined, styles.row]}>
      {isEdit &&
        (isOwner ? <TickSpace /> : <TickBox label={name} isTicked={isSelected} onPress={onToggle} />)}
      <Avatar uri={member.familyHeadImg} />
      <View style={look.fill}>
        <View style={[look.row, styles.nameLine]}>
          <Text style={look.title}>{name}</Text>
          {isOneself && !isOwner && (
            <Image aria-label="本人" source={FamilyImages.oneself} style={styles.badge} />
          )}
          {isViewedByOwner && !isOneself && isFree && (
            <Press guard={500} aria-label={`编辑${name}`} style={look.row} onPress={onRename}>
              <Image source={FamilyImages.pencil} style={styles.pencil} />
              <Text style={[look.note, look.orange]}>编辑</Text>
            </Press>
          )}
        </View>
        <Text style={look.note}>{mobileWithSpace(member.mobile)}</Text>
      </View>
      {!isEdit && member.havingHouse && (
        <Press guard={500} onPress={onHouses} hitSlop={12}>
          <Text style={[look.text, look.orange]}>名下房产</Text>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: Dimens.p40, paddingVertical: Dimens.p32 },
  nameLine: { gap: Dimens.p16, marginBottom: Dimens.p8 },
  badge: { width: Dimens.p64, height: Dimens.p32 },
  pencil: { width: Dimens.p24, height: Dimens.p24 },
});
