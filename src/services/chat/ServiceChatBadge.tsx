import { bundleName } from '@kelvra/platform';
import { Colors, Dimens, Message, type MessageListener } from 'dovra-design';
import { useEffect, useState } from 'react';
import { type ColorValue, Image, StyleSheet, Text, View } from 'react-native';
import { MessageAction } from '../MessageAction';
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
      {count > 0 && (
        <View style={[styles.badge, count > 9 && styles.wide]}>
          <Text style={styles.text}>{count > 99 ? '···' : count}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: Dimens.p58, height: Dimens.p58 },
  badge: {
    position: 'absolute',
    top: -Dimens.p10,
    right: -Dimens.p10,
    width: Dimens.p30,
    height: Dimens.p30,
    borderRadius: Dimens.p15,
    borderWidth: Dimens.p1,
    borderColor: Colors.White,
    backgroundColor: '#FF462B',
    alignItems: 'center',
    justifyContent: 'center',
  },
  wide: { right: -Dimens.p15, width: Dimens.p40 },
  text: { color: Colors.White, fontSize: Dimens.p20, fontWeight: 'bold' },
});
