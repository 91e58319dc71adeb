/*
 * Heads a mine page with a row for the user and a row of menu entries below. `isLogin` chooses
 * between the profile with its points and a single picture that leads to the login. All data comes
 * in as props and none is kept here. The profile and login pages are opened directly by native
 * links, whereas a pressed menu entry is left to `onEntry`.
 */
import { Colors, Dimens, Image } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { Image as Picture, StyleSheet, Text, View } from 'react-native';
import { getPhoneNumber } from '@/component/common/utils/phoneNumber';
import { MenuEntries } from '@/component/menu/MenuEntries';
import { phoneNumberOf, UrlDispatcher, type UserInfo } from '@/services';
import type { MarkData, MenuNode } from '@/services/session/PersonalCenter';
import avatarDefault from './images/icon_avatar_default.png';
import loginRegister from './images/icon_login_register.png';
import { PointsPill } from './PointsPill';

interface MineHeaderProps {
  userCenter?: MenuNode;
  markData: MarkData;
  /**
   * Partial, so any field may be missing; without `isLogin` the user counts as logged out.
   */
  userInfo: Partial<UserInfo>;
  onEntry(node: MenuNode): void;
}

const openUser = () => UrlDispatcher.push('native://user/info');

/**
 * Returns a fragment, so that the profile and the pill are direct children of the header's row;
 * the profile then stretches over the width the pill leaves. The second line depends on
 * `markData.userNickName`, not on the `nickName` above it: when it is set the phone number is
 * shown, formatted by `getPhoneNumber`, otherwise the invitation to edit the profile.
 */
function User({ userInfo, markData }: Pick<MineHeaderProps, 'userInfo' | 'markData'>) {
  // An empty address counts as none and gives the bundled picture.
  const avatar = userInfo.avatar ? { uri: userInfo.avatar } : avatarDefault;
  return (
    <>
      <Press aria-label="个人资料" onPress={openUser} style={styles.person}>
        <Image source={avatar} defaultSource={avatarDefault} roundAsCircle style={styles.avatar} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {userInfo.nickName || '完善昵称'}
          </Text>
          <Text style={styles.second}>
            {markData.userNickName ? getPhoneNumber(phoneNumberOf(userInfo)) : '查看编辑个人资料'}
          </Text>
        </View>
      </Press>
      <PointsPill points={markData.kelIntegral} />
    </>
  );
}

export function MineHeader({ userCenter, markData, userInfo, onEntry }: MineHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.user}>
        {userInfo.isLogin ? (
          <User userInfo={userInfo} markData={markData} />
        ) : (
          <Press aria-label="登录/注册" onPress={() => UrlDispatcher.push('native://user/login')}>
            <Picture source={loginRegister} style={styles.logIn} />
          </Press>
        )}
      </View>
      <MenuEntries
        isOneRow
        group={userCenter}
        marks={markData.resourceList}
        onEntry={onEntry}
        style={styles.entries}
      />
    </View>
  );
}

/**
 * The user row has a fixed height, so the menu below stays in place on login or logout. The
 * header's side padding is undone by a negative margin in `PointsPill`; the two have to change
 * together.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: Dimens.p24 },
  user: { flexDirection: 'row', alignItems: 'center', height: Dimens.p180 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: Dimens.p16 },
  avatar: {
    width: Dimens.p128,
    height: Dimens.p128,
    borderWidth: Dimens.p4,
    borderColor: 'white',
  },
  texts: { flex: 1, marginHorizontal: Dimens.p24 },
  name: { fontSize: Dimens.p40, fontWeight: 'bold', color: Colors.Dark },
  second: { marginTop: Dimens.p8, fontSize: Dimens.p26, color: '#7A5A36' },
  logIn: { width: Dimens.p320, height: Dimens.p88, marginLeft: Dimens.p16 },
  entries: {
    paddingVertical: Dimens.p10,
    borderRadius: Dimens.p24,
    backgroundColor: 'white',
  },
});
