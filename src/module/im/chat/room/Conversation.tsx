import type { Navigation } from 'pre_box';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRecovery } from '@/component/page/useRecovery';
import { useNewest } from '@/services/bus/useNewest';
import { store, useStore } from '../../store';
import { type ChatMessage, ConnectStatus, type MessageDraft } from '../ChatMessage';
import '../imModel';
import { MessageUtils } from '../MessageUtils';
import type { Anchor, MessageActions } from '../message/MessageActions';
import { MessageList, type MessageListHandle } from '../message/MessageList';
import { MessageMenu } from '../message/MessageMenu';
import { type MenuItem, menuItems } from '../message/messageLooks';
import { InputToolbar, type InputToolbarHandle } from '../toolbar/InputToolbar';
import { NoticeBar } from './NoticeBar';
import { onCardPress, openPicture } from './openMessage';
import { onMenuAction } from './pickMedia';
import { onReSend, onSend } from './sendMessage';
import { onPlayVoice, stopVoice, transformVoice } from './voices';

const { getMessageId } = MessageUtils;
const room = () => store.getState().imModel;

const { loadEarlier } = store.dispatch.imModel;

export function Conversation({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) {
  const { messages, user, hasEarlier, isLoadingEarlier, lostPage, connectStatus, entries } = useStore(
    // Without the draft, so that typing renders no message.
    ({ imModel: { draft, ...room } }) => room,
  );
  useRecovery(loadEarlier, () => lostPage);
  const list = useRef<MessageListHandle>(null);
  const toolbar = useRef<InputToolbarHandle>(null);
  const [menu, setMenu] = useState<{ key?: string; items: MenuItem[]; anchor: Anchor }>();
  // Looked up on each render: a message gets its id only once it is delivered.
  const menuMessage = menu && messages.find((message) => getMessageId(message) === menu.key);

  const playVideo = useNewest((url?: string) => {
    stopVoice();
    navigation.navigate('VideoPlay', { url });
  });
  const onOpenFile = useNewest(({ extras }: ChatMessage) =>
    navigation.navigate('FileBrowse', { fileUrl: extras?.fileUrl, fileName: extras?.fileName }),
  );
  const actions = useMemo<MessageActions>(
    () => ({
      onReSend,
      onCardPress,
      onPlayAudio: onPlayVoice,
      onPlayVideo: playVideo,
      onFilePress: onOpenFile,
      onImagePress: (message) => openPicture(message, room().messages),
      onReEditMsg: (text) => toolbar.current?.onReEditMsg(text),
      onReadMessage: (message) => room().inRoom && store.dispatch.imModel.readMessage(message),
      onLongPress(message, isOwn, anchor) {
        const items = menuItems(message, isOwn);
        if (items.length) setMenu({ key: getMessageId(message), items, anchor });
      },
    }),
    [playVideo, onOpenFile],
  );

  const showNewest = () => list.current?.scrollToBottom();
  function send(draft: MessageDraft) {
    void onSend(draft);
    showNewest();
  }

  return (
    <View style={styles.fill}>
      <MessageList
        key={entries}
        ref={list}
        messages={messages}
        user={user}
        actions={actions}
        loadEarlier={hasEarlier}
        isLoadingEarlier={isLoadingEarlier}
        onLoadEarlier={loadEarlier}
      />
      <InputToolbar ref={toolbar} onSend={send} onMenuAction={onMenuAction} onMenuShow={showNewest} />
      <NoticeBar showError={connectStatus !== ConnectStatus.SUCCESS} />
      {menuMessage && (
        <MessageMenu
          message={menuMessage}
          items={menu.items}
          anchor={menu.anchor}
          transformVoice={transformVoice}
          onClose={() => setMenu(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
