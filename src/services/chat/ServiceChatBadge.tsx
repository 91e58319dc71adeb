import { bundleName } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { useCallback, useEffect, useState } from 'react';
import { type ColorValue, Image, StyleSheet, View } from 'react-native';
import { useMessage } from '../bus/useMessage';
import { CountBadge } from './CountBadge';
import { queryUnreadCount } from './ImDB';
import serviceChat from './images/serviceChat.png';

/** The customer-service icon with the number of unread chat messages, which it reads by itself. */
export function ServiceChatBadge({ tintColor }: { tintColor?: ColorValue }) {
  const [count, setCount] = useState(0);

  const readCount = useCallback(() => {
    queryUnreadCount().then(
      (unread) => unread !== undefined && setCount(unread),
      () => {},
    );
  }, []);
  useEffect(readCount, [readCount]);
  useMessage('message_on_receive', readCount);
  useMessage('action_clear_message_num', () => setCount(0));
  useMessage('action_user_logout', () => {
    if (bundleName() === 'home') setCount(0);
  });

  return (
    <View style={styles.icon}>
      <Image source={serviceChat} style={styles.icon} resizeMode="contain" tintColor={tintColor} />
      <CountBadge count={count} />
    </View>
  );
}

const styles = StyleSheet.create({ icon: { width: Dimens.p58, height: Dimens.p58 } });
