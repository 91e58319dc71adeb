import { Colors } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { BarLeft, iconSize } from '@/component/title/BarLeft';
import { TitleFrame } from '@/component/title/TitleFrame';

export const tabNames = ['播放中', '已购', '收藏', '上传'];

interface MyScreenTitleProps {
  page: number;
  jump(page: number): void;
  disable: boolean;
  onLeftClick(): void;
}

export function MyScreenTitle({ page, jump, disable, onLeftClick }: MyScreenTitleProps) {
  const press = (index: number) => {
    LayoutAnimation.easeInEaseOut();
    jump(index);
  };
  const tabs = tabNames.map((name, index) => (
    <Press
      key={name}
      role="tab"
      aria-selected={index === page}
      disabled={disable}
      onPress={() => press(index)}
      style={[styles.tab, index === page && styles.currentTab]}
    >
      <Text style={[styles.name, index === page && styles.currentName]}>{name}</Text>
    </Press>
  ));
  return (
    <TitleFrame
      rowHeight={PreDimens.p88}
      style={styles.bar}
      left={<BarLeft onLeftClick={onLeftClick} />}
      right={<View style={iconSize} />}
      title={
        <View role="tablist" style={styles.tabs}>
          {tabs}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.White },
  tabs: { flexDirection: 'row', justifyContent: 'center', gap: PreDimens.p40 },
  tab: {
    height: PreDimens.p88,
    justifyContent: 'center',
    borderBottomWidth: PreDimens.p4,
    borderBottomColor: 'transparent',
  },
  currentTab: { borderBottomColor: 'black' },
  name: { fontSize: PreDimens.p32, color: Colors.LightDark },
  currentName: { color: Colors.Dark },
});
