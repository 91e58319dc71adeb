import { bottomInset } from '@kelvra/platform';
import { DialogWindow, Press } from 'dovra-design/core';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { EventFunc } from '@/services/tracking';
import { chatColors } from '../chatLayout';

const ShareType = { WECHAT: 1, WECHAT_MOMENTS: 2 } as const;

const targets = [
  { type: ShareType.WECHAT, label: '朋友', event: '分享到朋友', icon: ResImages.icon_wechat },
  {
    type: ShareType.WECHAT_MOMENTS,
    label: '朋友圈',
    event: '分享到朋友圈',
    icon: ResImages.icon_friend_circle,
  },
];

export function FileSharePanel({ onCancel, onShare }: { onCancel(): void; onShare(type: number): void }) {
  return (
    <DialogWindow visible shade={chatColors.dim} onBack={onCancel} label="分享到" style={styles.layer}>
      <Press aria-label="取消" style={styles.rest} onPress={onCancel} />
      <View style={styles.body}>
        <Text style={styles.title}>分享到</Text>
        <View style={styles.targets}>
          {targets.map(({ type, label, event, icon }) => (
            <Press
              key={type}
              style={styles.target}
              onPress={() => {
                EventFunc({ name: event, id: 'action_share' })({ page_type: 'IM文件浏览' });
                onShare(type);
              }}
            >
              <Image source={icon} style={styles.icon} />
              <Text style={styles.label}>{label}</Text>
            </Press>
          ))}
        </View>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'stretch' },
  rest: { flex: 1 },
  body: { height: 150 + bottomInset(), backgroundColor: chatColors.white },
  title: { marginVertical: 14, textAlign: 'center', fontSize: 15, color: chatColors.contentColor },
  targets: { flexDirection: 'row', justifyContent: 'space-evenly' },
  target: { alignItems: 'center', gap: 6 },
  icon: { width: 56, height: 56 },
  label: { fontSize: 13, color: chatColors.contentColor },
});
