import { bottomInset } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { assets } from '../assets';
import { colors } from './colors';
import { RouteMap, type Tab } from './RouteConfig';
import { tabs } from './tabs';

interface TabBarProps {
  selected: string;
  select: (tab: Tab) => void;
}

function TabButton({ tab, focused, onPress }: { tab: Tab; focused: boolean; onPress: () => void }) {
  const { label, icon } = RouteMap[tab];
  const OwnIcon = tabs[tab].icon;
  return (
    <Pressable role="tab" aria-selected={focused} aria-label={label} onPress={onPress} style={styles.tab}>
      {OwnIcon ? (
        <OwnIcon focused={focused} />
      ) : (
        <Image source={assets[focused ? icon.selected : icon.default]} style={styles.icon} />
      )}
      <Text style={[styles.label, focused && styles.focused]}>{label}</Text>
    </Pressable>
  );
}

export const TabBar = ({ selected, select }: TabBarProps) => (
  <View role="tablist" style={[styles.bar, { paddingBottom: bottomInset() }]}>
    {(Object.keys(tabs) as Tab[]).map((tab) => (
      <TabButton key={tab} tab={tab} focused={tab === selected} onPress={() => select(tab)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#E8E8E8',
    backgroundColor: '#FFFFFF',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: Dimens.p100 },
  icon: { width: Dimens.p48, height: Dimens.p48 },
  label: { marginTop: Dimens.p4, fontSize: Dimens.p20, color: colors.dark },
  focused: { color: colors.orange },
});
