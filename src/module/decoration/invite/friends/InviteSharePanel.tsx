import { clipboard } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { BottomSheet, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreIcon, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { DebouncedTouchable } from '@/component/press';
import { type ShareTarget, shareTargets } from '@/component/sheet/shareTargets';
import type { InviteCodeInfo } from '../Invitation';
import { InviteShareIcons } from '../InviteImages';
import { shareInvitation } from './shareInvitation';

interface InviteSharePanelProps {
  visible: boolean;
  /** The channels wait until it has loaded. */
  code?: InviteCodeInfo;
  /** The title of the shared card. */
  title: string;
  onClose(): void;
}

const channels: ShareTarget[] = [
  { ...shareTargets[0], icon: InviteShareIcons.wx },
  { ...shareTargets[1], icon: InviteShareIcons.wx_circle },
  { id: ShareUtils.share_type.QQ_SHARE, name: 'QQ', icon: InviteShareIcons.qq },
];

const copy = (text: string) =>
  clipboard.setString(text).then(
    () => Toast.info('复制成功', 1000),
    () => Toast.info('复制失败', 1000),
  );

export function InviteSharePanel({ visible, code, title, onClose }: InviteSharePanelProps) {
  const inviteCode = code?.inviteCode;
  return (
    <BottomSheet visible={visible} onClose={onClose} style={styles.sheet}>
      <Press aria-label="关闭" onPress={onClose} style={styles.close}>
        <PreIcon name="tinyclose" size={PreDimens.p32} color={PreColors.warmGrey} />
      </Press>
      <View style={[styles.channels, !inviteCode && styles.waiting]}>
        {channels.map(({ id, name, icon }) => (
          <DebouncedTouchable
            key={id}
            disabled={!inviteCode}
            onPress={() => code && shareInvitation(id, code, title, onClose)}
          >
            <Image source={icon} style={styles.icon} />
            <Text style={styles.name}>{name}</Text>
          </DebouncedTouchable>
        ))}
      </View>
      <DebouncedTouchable
        disabled={!inviteCode}
        onPress={() => inviteCode && copy(inviteCode)}
        style={styles.block}
      >
        <Text style={styles.hint}>我的邀请码</Text>
        <Text style={styles.code}>{inviteCode}</Text>
        <Text style={styles.hint}>点击邀请码可以复制</Text>
      </DebouncedTouchable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: PreDimens.p518, backgroundColor: PreColors.white },
  close: { ...PreStyles.center, alignSelf: 'flex-end', width: PreDimens.p96, height: PreDimens.p76 },
  channels: { flexDirection: 'row', justifyContent: 'space-evenly' },
  waiting: { opacity: 0.4 },
  icon: { width: PreDimens.p128, height: PreDimens.p128 },
  name: { marginTop: PreDimens.p12, fontSize: PreDimens.p26, textAlign: 'center', color: PreColors.tvBlack4 },
  block: {
    ...PreStyles.center,
    flex: 1,
    marginTop: PreDimens.p36,
    backgroundColor: PreColors.Orange.orange_17,
  },
  hint: { fontSize: PreDimens.p24, color: PreColors.warmGrey },
  code: {
    height: PreDimens.p80,
    fontSize: PreDimens.p56,
    lineHeight: PreDimens.p80,
    fontWeight: 'bold',
    letterSpacing: PreDimens.p6,
    color: PreColors.tvBlack4,
  },
});
