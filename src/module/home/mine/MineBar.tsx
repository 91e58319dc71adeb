import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { addQuery } from 'pre_box';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { BarMetrics } from '@/component/title';
import { UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import type { MenuNode, PersonalCenter } from '@/services/session/PersonalCenter';
import setting from './images/icon_setting.png';
import settingDark from './images/icon_setting_dark.png';

function openFamily({ openUrl, familyId }: MenuNode): void {
  const page = familyId ? 'FamilyListPage' : 'WhyInvitationFamilyPage';
  UrlDispatcher.push(addQuery(openUrl || routeLink('user', page), { localFrom: 'UserHomePage' }));
}

function Buttons({ isDark = false, family }: { isDark?: boolean; family?: MenuNode }) {
  return (
    <View style={styles.strip}>
      <Press
        aria-label="设置"
        onPress={() => UrlDispatcher.push('native://user/setting')}
        style={styles.area}
      >
        <Image source={isDark ? settingDark : setting} style={styles.icon} />
      </Press>
      {family ? (
        <Press onPress={() => openFamily(family)} style={[styles.family, isDark && styles.darkFamily]}>
          <Text style={[styles.familyText, isDark && styles.darkFamilyText]}>我的家庭</Text>
        </Press>
      ) : null}
    </View>
  );
}

interface MineBarProps {
  yOffset: Animated.Value;
  topMenu: PersonalCenter['topMenu'];
}

/** Floats over the page and turns white on scroll. The dark buttons take all presses, even while invisible. */
export function MineBar({ yOffset, topMenu }: MineBarProps) {
  const family = topMenu?.clientNodes?.findLast(({ key }) => key === 'MY_FAMILY');
  const fade = <Value extends string | number>(outputRange: Value[]) =>
    yOffset.interpolate({ inputRange: [0, 50], outputRange: outputRange as string[], extrapolate: 'clamp' });
  return (
    <Animated.View
      style={[styles.bar, { backgroundColor: fade(['rgba(255,255,255,0)', 'rgba(255,255,255,1)']) }]}
    >
      <View aria-hidden style={styles.under}>
        <Buttons family={family} />
      </View>
      <Animated.View style={[styles.over, { opacity: fade([0, 1]) }]}>
        <Buttons isDark family={family} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, paddingTop: BarMetrics.statusBarHeight },
  under: { pointerEvents: 'none' },
  over: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: Dimens.p88,
    paddingRight: Dimens.p28,
  },
  area: { height: Dimens.p88, paddingHorizontal: Dimens.p28, justifyContent: 'center' },
  icon: { width: Dimens.p48, height: Dimens.p48 },
  family: {
    height: Dimens.p52,
    paddingHorizontal: Dimens.p24,
    borderRadius: Dimens.p26,
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  darkFamily: { backgroundColor: Colors.Orange },
  familyText: { fontSize: Dimens.p24, fontWeight: '500', color: Colors.Orange },
  darkFamilyText: { color: 'white' },
});
