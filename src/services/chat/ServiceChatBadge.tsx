import { bundleName } from '@kelvra/platform';
import { Dimens, Message, type MessageListener } from 'dovra-design';
import { useEffect, useState } from 'react';
import { type ColorValue, Image, StyleSheet, View } from 'react-native';
import { MessageAction } from '../bus/MessageAction';
import { CountBadge } from './CountBadge';
import { queryUnreadCount } from './ImDB';
import serviceChat from './images/serviceChat.png';

/** The customer-service icon with the number of unread chat messages, which it reads by itself. */
export function ServiceChatBadge({ tintColor }: { tintColor?: ColorValue }) {
  const [count, setCount] = useState(0);

  useEffect(() => {
    const readCount = () =>
      queryUnreadCount().then(
        (unread) => unread !== undefined && setCount(unread),
        () => {},
      );
    const listener: MessageListener = ({ action }) => {
      const isCleared =
        action === MessageAction.ACTION_CLEAR_MESSAGE_NUM ||
        (action === MessageAction.MESSAGE_ACTION_USER_LOGOUT && bundleName() === 'home');
      if (isCleared) setCount(0);
      if (action === MessageAction.MESSAGE_ON_RECEIVE) readCount();
    };
    Message.register(listener);
    readCount();
    return () => Message.unregister(listener);
  }, []);

  return (
    <View style={styles.icon}>
      <Image source={serviceChat} style={styles.icon} resizeMode="contain" tintColor={tintColor} />
      <CountBadge count={count} />
    </View>
  );
}

const styles = StyleSheet.create({ icon: { width: Dimens.p58, height: Dimens.p58 } });
