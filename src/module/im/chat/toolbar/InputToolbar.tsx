import { keepsKeyboard, useBottomInset } from '@kelvra/platform';
import { GrowingTextInput, Press, useBackKey } from 'dovra-design/core';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, Keyboard, StyleSheet, Text, View } from 'react-native';
import { store, useStore } from '../../store';
import { CHAT_CMD, IMessageType, type MessageDraft } from '../ChatMessage';
import {
  ACTION_BUTTON_HEIGHT,
  chatColors,
  DEFAULT_PLACEHOLDER,
  MAX_COMPOSER_HEIGHT,
  MIN_COMPOSER_HEIGHT,
  MIN_TEXT_INPUT_HEIGHT,
  MIN_TEXT_INPUT_MARGIN_V,
} from '../chatLayout';
import '../imModel';
import audioIcon from '../images/icon_im_audio.png';
import emojiIcon from '../images/icon_im_emoji.png';
import keyboardIcon from '../images/icon_im_keybord.png';
import moreIcon from '../images/icon_im_more.png';
import { AccessoryPanel, type MenuType } from './AccessoryPanel';
import { PressToTalkButton } from './PressToTalkButton';

export interface InputToolbarHandle {
  /** Puts a withdrawn text back into the composer. */
  onReEditMsg(text: string): void;
}

interface InputToolbarProps {
  onSend(draft: MessageDraft): void;
  onMenuAction(action: number): void;
  onMenuShow(): void;
  ref?: Ref<InputToolbarHandle>;
}

const IconButton = ({
  label,
  icon,
  onPress,
}: {
  label: string;
  icon: ImageSourcePropType;
  onPress(): void;
}) => (
  <Press aria-label={label} style={styles.iconButton} onPress={onPress}>
    <Image source={icon} style={styles.icon} />
  </Press>
);

const { saveDraft } = store.dispatch.imModel;
const addToDraft = (added: string) => saveDraft(store.getState().imModel.draft + added);

export function InputToolbar({ onSend, onMenuAction, onMenuShow, ref }: InputToolbarProps) {
  const text = useStore(({ imModel }) => imModel.draft);
  const [actionType, setActionType] = useState<'keyboard' | 'audio'>('keyboard');
  const [menuType, setMenuType] = useState<MenuType>('none');
  const [shouldFocus, setShouldFocus] = useState(false);
  const input = useRef<GrowingTextInput>(null);
  const content = text.trim();
  const inset = useBottomInset();
  useBackKey(menuType !== 'none', () => setMenuType('none'));

  // The input may mount only with the render that follows the request.
  useEffect(() => {
    if (!shouldFocus) return;
    setShouldFocus(false);
    input.current?.focus();
  }, [shouldFocus]);

  function startTyping() {
    setActionType('keyboard');
    setShouldFocus(true);
  }

  function startTalking() {
    setActionType('audio');
    setMenuType('none');
  }

  function toggle(menu: MenuType) {
    if (menuType === menu) return setMenuType('none');
    setMenuType(menu);
    if (menu === 'emoji') setActionType('keyboard');
    Keyboard.dismiss();
    onMenuShow();
  }

  function send(typed: string) {
    const content = typed.trim();
    if (!content) return;
    saveDraft('');
    input.current?.clear();
    onSend({ content, msgType: IMessageType.TEXT, cmd: CHAT_CMD });
  }

  useImperativeHandle(ref, () => ({
    onReEditMsg(withdrawn) {
      addToDraft(withdrawn);
      startTyping();
    },
  }));

  return (
    <View style={[styles.toolbar, { paddingBottom: inset }]}>
      <View style={styles.line}>
        {actionType === 'audio' ? (
          <>
            <IconButton label="键盘" icon={keyboardIcon} onPress={startTyping} />
            <PressToTalkButton onSend={onSend} />
          </>
        ) : (
          <>
            <IconButton label="语音" icon={audioIcon} onPress={startTalking} />
            <GrowingTextInput
              ref={input}
              aria-label="消息"
              value={text}
              placeholder={DEFAULT_PLACEHOLDER}
              minHeight={MIN_TEXT_INPUT_HEIGHT}
              maxHeight={MAX_COMPOSER_HEIGHT}
              returnKeyType="send"
              submitBehavior="submit"
              enablesReturnKeyAutomatically
              style={styles.input}
              onChangeText={saveDraft}
              onFocus={() => setMenuType('none')}
              // The keyboard may correct the last word with the same key, which `text` doesn't hold yet.
              onSubmitEditing={({ nativeEvent }) => send(nativeEvent.text)}
            />
          </>
        )}
        <IconButton label="表情" icon={emojiIcon} onPress={() => toggle('emoji')} />
        {content ? (
          <Press {...keepsKeyboard} style={styles.send} onPress={() => send(text)}>
            <Text style={styles.sendText}>发送</Text>
          </Press>
        ) : (
          <IconButton label="更多" icon={moreIcon} onPress={() => toggle('more')} />
        )}
      </View>
      <AccessoryPanel menuType={menuType} onEmojiSelected={addToDraft} onMenuAction={onMenuAction} />
    </View>
  );
}

const styles = StyleSheet.create({
  toolbar: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: chatColors.line,
    backgroundColor: chatColors.toolbar,
  },
  line: { minHeight: MIN_COMPOSER_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  iconButton: { height: 52, justifyContent: 'center', paddingHorizontal: 6 },
  icon: { width: ACTION_BUTTON_HEIGHT, height: ACTION_BUTTON_HEIGHT },
  input: {
    flex: 1,
    marginVertical: MIN_TEXT_INPUT_MARGIN_V,
    paddingHorizontal: 12,
    paddingVertical: (MIN_TEXT_INPUT_HEIGHT - 18) / 2,
    borderRadius: 16,
    fontSize: 16,
    lineHeight: 18,
    backgroundColor: chatColors.white,
  },
  send: {
    width: 48,
    height: 32,
    marginHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: chatColors.rightBubbleBackground,
  },
  sendText: { fontSize: 14, fontWeight: '600', color: chatColors.white },
});
