import { Press } from 'dovra-design/core';
import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { ImNotify } from '@/services/chat';
import { chatColors } from '../chatLayout';
import { chatLog } from '../chatLog';
import { readCancelNotification, saveCancelNotification } from '../chatStorage';
import closeIcon from '../images/icon_im_close.png';
import liveIcon from '../images/icon_im_live.png';
import warningIcon from '../images/icon_im_warning.png';

interface RowProps {
  icon: ImageSourcePropType;
  text: string;
  height?: number;
  button?: { text: string; onPress?(): void };
  onClose(): void;
}

const Row = ({ icon, text, height = 37, button, onClose }: RowProps) => (
  <View style={[styles.row, { height }]}>
    <Press aria-label="关闭提示" style={styles.close} onPress={onClose}>
      <Image source={icon} style={styles.icon} />
    </Press>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    {button && (
      <Press style={styles.button} onPress={button.onPress}>
        <Text style={styles.buttonText}>{button.text}</Text>
      </Press>
    )}
  </View>
);

interface NoticeBarProps {
  showError: boolean;
  showLive?: boolean;
  openLive?(): void;
}

/** At most one notice over the top of the conversation. */
export function NoticeBar({ showError, showLive, openLive }: NoticeBarProps) {
  const [showNotify, setShowNotify] = useState(false);
  const [showNotifyLIVE, setShowNotifyLIVE] = useState(true);

  useEffect(() => {
    Promise.all([ImNotify.areNotificationsEnabled(), readCancelNotification()]).then(
      ([enabled, wasClosed]) => setShowNotify(enabled?.value === false && !wasClosed),
      (error) => chatLog.error('areNotificationsEnabled ', error),
    );
  }, []);

  function decline() {
    void saveCancelNotification();
    setShowNotify(false);
  }

  function openSettings() {
    ImNotify.openNotification();
    setShowNotify(false);
  }

  if (showNotify) {
    const button = { text: '开启', onPress: openSettings };
    return (
      <Row icon={closeIcon} text="开启通知权限，让小Kel为你更及时地服务" button={button} onClose={decline} />
    );
  }
  if (showError)
    return <Row icon={warningIcon} text="当前网络未连接，无法收发消息，请检查一下" onClose={decline} />;
  if (!showLive || !showNotifyLIVE) return null;
  return (
    <Row
      icon={liveIcon}
      text="你有一个直播正在进行中"
      height={50}
      button={{ text: '加入', onPress: openLive }}
      onClose={() => setShowNotifyLIVE(false)}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    backgroundColor: '#FFF3E0',
  },
  close: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 12 },
  icon: { width: 16, height: 16 },
  text: { flex: 1, fontSize: 13, color: '#B3620A' },
  button: {
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: chatColors.rightBubbleBackground,
  },
  buttonText: { fontSize: 12, color: chatColors.white },
});
