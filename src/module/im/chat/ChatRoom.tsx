import { PageInFront, StateFace, stateFaces } from 'dovra-design/core';
import { Activity, useContext, useEffect } from 'react';
import { ActivityIndicator, BackHandler, StyleSheet, Text, View } from 'react-native';
import { asPreloaded, type PreloadedProps } from '@/component/load/preloaded';
import { useRecovery } from '@/component/page/useRecovery';
import { Title } from '@/component/title/Title';
import { useStore } from '../store';
import { LoadStatus } from './ChatMessage';
import { chatColors } from './chatLayout';
import './imModel';
import { Conversation } from './room/Conversation';
import { enterAgain, hideRoom, joinRoom, noteTouch } from './room/joinRoom';

export interface ChatRoomParams {
  /** The app's log-in token. The page takes the session's own instead. */
  token?: string;
}

/** The connection takes its time, so it begins before the page renders. */
export const preload = () => asPreloaded(Promise.resolve(joinRoom()));

const faceOf = (refusal?: string) =>
  refusal ? { ...stateFaces.business_error, title: refusal, hint: undefined } : stateFaces.network_error;

export default function ChatRoom({ navigation, preloaded }: PreloadedProps<typeof preload, ChatRoomParams>) {
  const status = useStore(({ imModel }) => ({ loadStatus: imModel.loadStatus, refusal: imModel.refusal }));
  const { loadStatus, refusal } = status;
  // Without a refusal the network is to blame.
  const failure = loadStatus === LoadStatus.ERROR && !refusal ? status : undefined;
  useRecovery(enterAgain, () => failure);
  useEffect(() => preloaded?.take()?.data ?? joinRoom(), [preloaded]);
  const isInFront = useContext(PageInFront);
  useEffect(() => (isInFront ? undefined : hideRoom()), [isInFront]);
  useEffect(() => {
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      noteTouch();
      return false;
    });
    return () => press.remove();
  }, []);

  return (
    <View style={styles.page} onTouchStart={noteTouch}>
      <Title navigation={navigation} title="小Kel" />
      {/* Rendered while the connection takes its time, so that only the messages are left then. */}
      <Activity mode={loadStatus === LoadStatus.SUCCESS ? 'visible' : 'hidden'}>
        <Conversation navigation={navigation} />
      </Activity>
      {loadStatus === LoadStatus.ERROR && <StateFace {...faceOf(refusal)} onPress={enterAgain} />}
      {loadStatus === LoadStatus.LOADING && (
        <View style={styles.loading}>
          <ActivityIndicator color={chatColors.defaultColor} />
          <Text style={styles.loadingText}>正在加载...</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: chatColors.page },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  loadingText: { fontSize: 13, color: chatColors.defaultColor },
});
