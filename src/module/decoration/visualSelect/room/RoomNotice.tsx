import { PreColors } from 'pre_box';
import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';
import { PillButton } from '../stage/PillButton';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';

const notUpdated = '暂不支持查看\n实时搭配效果\n效果图不会更新\n请知悉';

const texts = {
  loading: '正在努力更换\n请稍后...',
  failed: '出图失败\n请尝试其他家具',
  undrawable: `该家具${notUpdated}`,
  partlyUndrawable: `部分家具${notUpdated}`,
};

export type NoticeKind = keyof typeof texts;

export function RoomNotice({ kind, left, onDismiss }: { kind: NoticeKind; left: number; onDismiss(): void }) {
  return (
    <View style={[styles.area, { left }]}>
      <View role="alert" style={styles.box}>
        {kind === 'loading' ? (
          <ActivityIndicator color={PreColors.white} />
        ) : (
          <Image source={Images.shelves} style={styles.icon} />
        )}
        <Text style={styles.text}>{texts[kind]}</Text>
      </View>
      {kind !== 'loading' && kind !== 'failed' && (
        <PillButton label="我知道了" style={styles.button} onPress={onDismiss} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 60,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    pointerEvents: 'box-none',
  },
  box: { alignItems: 'center', gap: 10, padding: 18, borderRadius: 10, backgroundColor: visualColors.bubble },
  icon: { width: 28, height: 28 },
  text: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: PreColors.white },
  button: { width: 120 },
});
