import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { addQuery } from 'pre_box';
import { type Animated, StyleSheet, Text, View } from 'react-native';
import { UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import type { MenuNode, PersonalCenter } from '@/services/session/PersonalCenter';
import { FadingBar } from '@/shared/mine/FadingBar';

function openFamily({ openUrl, familyId }: MenuNode): void {
  const page = familyId ? 'FamilyListPage' : 'WhyInvitationFamilyPage';
  UrlDispatcher.push(addQuery(openUrl || routeLink('user', page), { localFrom: 'UserHomePage' }));
}

interface MineBarProps {
  yOffset: Animated.Value;
  topMenu: PersonalCenter['topMenu'];
}

export function MineBar({ yOffset, topMenu }: MineBarProps) {
  const family = topMenu?.clientNodes?.findLast(({ key }) => key === 'MY_FAMILY');
  return (
    <FadingBar
      yOffset={yOffset}
      onSettings={() => UrlDispatcher.push('native://user/setting')}
      right={(fading) =>
        family && (
          <Press aria-label="我的家庭" onPress={() => openFamily(family)}>
            {fading((isDark) => (
              <View style={[styles.family, isDark && styles.darkFamily]}>
                <Text style={[styles.familyText, isDark && styles.darkFamilyText]}>我的家庭</Text>
              </View>
            ))}
          </Press>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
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
