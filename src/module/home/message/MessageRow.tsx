import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { CountBadge } from '@/services/chat';

interface MessageRowProps {
  picture: ImageSourcePropType;
  title: string;
  count?: number;
  content: string;
  time?: string;
  onPress: () => void;
}

/** A conversation: who, what they said last and when, and how much of it is unread. */
export const MessageRow = ({ picture, title, count, content, time, onPress }: MessageRowProps) => (
  <Press onPress={onPress} guard={500} pressedStyle={styles.pressed} style={styles.row}>
    <View>
      <Image source={picture} style={styles.picture} />
      <CountBadge count={count} style={styles.badge} />
    </View>
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <Text numberOfLines={1} style={styles.content}>
        {content}
      </Text>
    </View>
  </Press>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: Dimens.p30, backgroundColor: 'white' },
  pressed: { backgroundColor: Colors.Unimportant },
  picture: { width: Dimens.p96, height: Dimens.p96, borderRadius: Dimens.p48 },
  badge: { top: -Dimens.p4 },
  texts: { flex: 1, marginLeft: Dimens.p24 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: Dimens.p32, fontWeight: 'bold', color: Colors.Dark },
  time: { fontSize: Dimens.p24, color: Colors.LightDark },
  content: { marginTop: Dimens.p10, fontSize: Dimens.p26, color: Colors.LightDark },
});
