import { Colors, Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { looks, red } from '../components/looks';
import { ScreenImages } from '../ScreenImages';

interface UsageBarProps {
  used?: number;
  sum?: number;
  isEdit: boolean;
  showTips: boolean;
  onToggleEdit(): void;
  onToggleTips(): void;
}

const tips = [
  '1、上传空间用于帮助您存储已推屏的个人图片',
  '2、图片免费存储数量有限，但可循环使用',
  '3、空间已满后如想继续推屏可选择删除部分图片',
];

export function UsageBar({ used, sum, isEdit, showTips, onToggleEdit, onToggleTips }: UsageBarProps) {
  const [tipsWidth, setTipsWidth] = useState(0);
  return (
    <>
      <View style={styles.bar}>
        <Text onLayout={({ nativeEvent }) => setTipsWidth(nativeEvent.layout.width)} style={looks.text}>
          上传空间已用（<Text style={used === sum && styles.full}>{used}</Text>/{sum}）
        </Text>
        <Press aria-label="上传空间说明" onPress={onToggleTips} style={styles.explain}>
          <Icon name="assist_explain" size={PreDimens.p32} color={Colors.Orange} />
        </Press>
        <Press onPress={onToggleEdit} style={styles.edit}>
          <Text style={looks.text}>{isEdit ? '取消' : '编辑'}</Text>
        </Press>
      </View>
      {showTips ? (
        <View style={[styles.bubble, { left: tipsWidth - PreDimens.p196 }]}>
          <Image source={ScreenImages.path} style={styles.arrow} />
          <Text style={[looks.white, styles.tips]}>{tips.join('\n')}</Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PreDimens.p100,
    paddingLeft: PreDimens.p28,
    backgroundColor: Colors.White,
  },
  full: { color: red },
  explain: { paddingVertical: PreDimens.p20, paddingRight: PreDimens.p30 },
  edit: { marginLeft: 'auto', padding: PreDimens.p28 },
  bubble: { position: 'absolute', top: PreDimens.p70, zIndex: 1 },
  arrow: { width: PreDimens.p28, height: PreDimens.p14, marginLeft: PreDimens.p226 },
  tips: {
    padding: PreDimens.p20,
    lineHeight: PreDimens.p40,
    borderRadius: PreDimens.p8,
    overflow: 'hidden',
    backgroundColor: '#494645',
  },
});
