/*
 * Draws the title bar of the solution comparison, with a back arrow and three tabs. It keeps no
 * state: the owner passes the chosen `index` and changes it in `onTab`.
 */
import { BackPress, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { BarMetrics } from '@/component/title';
import { gray_back_rn } from '../../dnaCase/DnaModuleImages';
import { compareStyles } from '../compareStyles';

/**
 * `none` has no entry in `tabs`, so with it no tab is marked.
 */
export const Tab = { none: 0, soft: 1, pictures: 2, introduction: 3 };

const tabs = [
  { position: Tab.soft, label: '软装' },
  { position: Tab.pictures, label: '效果图' },
  { position: Tab.introduction, label: '简介' },
];

interface DnaCompareTabBarProps {
  index: number;
  onTab(index: number): void;
  onBack(): void;
}

const { p6, p20, p32, p40, p64, p70, p88, p100 } = PreDimens;

/**
 * "效果图" has three characters and gets the wider minimum of `p100`; the labels of two get `p70`.
 */
export const DnaCompareTabBar = ({ index, onTab, onBack }: DnaCompareTabBarProps) => (
  <View style={[compareStyles.titleBar, compareStyles.underlined, styles.bar]}>
    <BackPress onPress={onBack} style={[compareStyles.centered, styles.back]}>
      <Image source={gray_back_rn} resizeMode="contain" style={styles.arrow} />
    </BackPress>
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ position, label }) => (
        <Press
          key={position}
          role="tab"
          aria-selected={position === index}
          guard={1500}
          onPress={() => onTab(position)}
          style={[
            compareStyles.centered,
            styles.tab,
            { minWidth: label.length > 2 ? p100 : p70 },
            position === index && styles.chosen,
          ]}
        >
          <Text style={[styles.label, position === index && styles.chosenLabel]}>{label}</Text>
        </Press>
      ))}
    </View>
  </View>
);

const ink = '#312f2d';

/**
 * The right margin of 64 + 20 centres the tabs in the bar. 64 balances the back button, and 20
 * makes up for the tabs having 40 on their left but 20 on their right. The transparent border
 * reserves the height of the chosen tab's underline, so that labels do not move when the choice
 * changes.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingTop: BarMetrics.statusBarHeight },
  back: { width: p64, height: p88 },
  arrow: { width: 30, height: 18 },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'center', marginRight: p64 + p20 },
  tab: { marginLeft: p40, marginRight: p20, borderBottomWidth: p6, borderColor: 'transparent' },
  chosen: { borderColor: ink },
  label: { fontSize: p32, color: '#7a7877' },
  chosenLabel: { color: ink },
});
