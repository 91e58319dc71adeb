import { phoneOS } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { useEffect, useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PreloadedProps } from '@/component/load/preloaded';
import { MenuEntries } from '@/component/menu/MenuEntries';
import { useChangingPage, WaitingPage } from '@/component/page/ChangingPage';
import { BarMetrics } from '@/component/title';
import { FunNativeUtils } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import type { MarkData, MenuNode } from '@/services/session/PersonalCenter';
import { FadingBar } from '@/shared/mine/FadingBar';
import background from '@/shared/mine/images/mine_background.png';
import { MineHeader } from '@/shared/mine/MineHeader';
import { look } from '../look';
import { icon_message, icon_message_dark } from '../UserImages';
import { checkLoginStatus } from './openEntry';
import { startPage } from './startPage';
import { emptyHome, loadUserHome, userHomeParts } from './UserHomeService';

interface FunctionGridProps {
  groups: (MenuNode | undefined)[];
  markData: MarkData;
  onEntry(entry: MenuNode): void;
}

const FunctionGridView = ({ groups, markData, onEntry }: FunctionGridProps) =>
  groups.map(
    (group) =>
      group && (
        <View key={group.id} style={styles.group}>
          <View style={[look.row, look.underlined, styles.groupTitle]}>
            <Text style={styles.groupName}>{group.copyWriter}</Text>
          </View>
          <MenuEntries group={group} marks={markData.resourceList} onEntry={onEntry} />
        </View>
      ),
  );

export function preload() {
  const waiting = new WaitingPage(emptyHome);
  const parts = userHomeParts(waiting);
  return { waiting, parts, response: loadUserHome(parts) };
}

/** Milliseconds. */
const closingTime = 500;
const showTabBar = () => FunNativeUtils.hideTabBar(false);

export default function UserHomePage({
  navigation: { addListener },
  preloaded,
}: PreloadedProps<typeof preload>) {
  const [{ waiting, parts }] = useState(() => preloaded ?? preload());
  const page = useChangingPage(emptyHome, waiting);
  const [yOffset] = useState(() => new Animated.Value(0));
  const { data, markData, userInfo, messageCount } = page.state;

  const { scope } = page;
  useEffect(() => {
    const { marks, menu, user, houses } = parts;
    const ends = [
      scope.keepWhole(marks),
      ...[menu, user, houses].map(({ load, failure }) => scope.keepFresh(load, failure)),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [scope, parts]);
  useEffect(() => addListener('didFocus', showTabBar).remove, [addListener]);
  // What another root has shown gives it no focus, and is still closing then.
  useMessage('action_user_bundle_appear', () => {
    scope.after(closingTime, () => scope.isInFront && showTabBar());
  });
  useMessage('refreshUserHome', ({ messageCount = 0 }) => {
    page.setState({ messageCount });
    void loadUserHome(parts);
  });

  const onEntry = (entry: MenuNode) => checkLoginStatus(entry, page.state.house);
  const brands = data.brands?.clientNodes?.length ? [data.brands] : [];
  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => yOffset.setValue(nativeEvent.contentOffset.y)}
      >
        <Image source={background} style={styles.background} />
        <MineHeader userCenter={data.userCenter} markData={markData} userInfo={userInfo} onEntry={onEntry} />
        <FunctionGridView
          groups={[...brands, ...(data.functions?.clientNodes ?? [])]}
          markData={markData}
          onEntry={onEntry}
        />
      </ScrollView>
      <FadingBar
        yOffset={yOffset}
        onSettings={() => startPage('native://user/setting', true)}
        right={(fading) => (
          <Press aria-label="消息" hitSlop={12} onPress={() => startPage('native://user/message', true)}>
            {fading((isDark) => (
              <Image source={isDark ? icon_message_dark : icon_message} style={styles.message} />
            ))}
            {messageCount > 0 && <View testID="unread" style={styles.dot} />}
          </Press>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#EDEDED' },
  content: {
    paddingTop: BarMetrics.titleBarHeight,
    paddingBottom: phoneOS() === 'ios' ? Dimens.p150 : Dimens.p180,
  },
  background: { position: 'absolute', top: 0, width: Dimens.fill_width, height: Dimens.p500 },
  group: { marginTop: Dimens.p20, paddingBottom: Dimens.p40, backgroundColor: 'white' },
  groupTitle: { height: Dimens.p100, paddingLeft: Dimens.p40 },
  groupName: { fontSize: Dimens.p34, color: '#423F3D' },
  message: { width: Dimens.p44, height: Dimens.p40 },
  dot: {
    position: 'absolute',
    top: -Dimens.p4,
    right: -Dimens.p4,
    width: Dimens.p14,
    height: Dimens.p14,
    borderRadius: Dimens.p7,
    borderWidth: Dimens.p2,
    borderColor: 'white',
    backgroundColor: '#FF462B',
  },
});
