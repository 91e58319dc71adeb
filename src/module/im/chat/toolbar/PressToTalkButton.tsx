import { freeGesture } from '@kelvra/platform';
import { KeepMicrophone } from '@kelvra/platform/sound';
import { overlay, PageInFront } from 'dovra-design/core';
import { useContext, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Image, StyleSheet, Text, View } from 'react-native';
import type { MessageDraft } from '../ChatMessage';
import { chatColors, MIN_TEXT_INPUT_HEIGHT, MIN_TEXT_INPUT_MARGIN_V } from '../chatLayout';
import microphone from '../images/icon_im_recording.png';
import { usePressToTalk } from './usePressToTalk';

const CANCEL_DISTANCE = 50;
const labels = { idle: '按住 说话', recording: '松开 发送', cancelling: '松开 取消' };

function RecordingHint({ isCancelling }: { isCancelling: boolean }) {
  return (
    <View style={styles.hintLayer}>
      <View style={styles.hint}>
        <Image source={microphone} style={styles.microphone} />
        <Text style={[styles.hintText, isCancelling && styles.warning]}>
          {isCancelling ? '松开手指，取消发送' : '手指上滑，取消发送'}
        </Text>
      </View>
    </View>
  );
}

export function PressToTalkButton({ onSend }: { onSend(draft: MessageDraft): void }) {
  const { phase, start, aim, finish, cancel } = usePressToTalk(onSend);
  const isInFront = useContext(PageInFront);
  const startY = useRef(0);
  const isAway = ({ nativeEvent }: GestureResponderEvent) =>
    startY.current - nativeEvent.pageY > CANCEL_DISTANCE;

  useEffect(() => {
    if (phase === 'idle') return;
    const key = overlay.show(<RecordingHint isCancelling={phase === 'cancelling'} />);
    return () => overlay.hide(key);
  }, [phase]);

  return (
    <View
      aria-label="按住说话"
      style={[styles.button, freeGesture, phase !== 'idle' && styles.held]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        startY.current = nativeEvent.pageY;
        start();
      }}
      onResponderMove={(event) => aim(isAway(event))}
      onResponderRelease={(event) => (isAway(event) ? cancel() : finish())}
      onResponderTerminate={cancel}
    >
      <Text selectable={false} style={styles.label}>
        {labels[phase]}
      </Text>
      {isInFront && <KeepMicrophone />}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: MIN_TEXT_INPUT_HEIGHT,
    marginVertical: MIN_TEXT_INPUT_MARGIN_V,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: chatColors.white,
  },
  held: { backgroundColor: chatColors.line },
  label: { fontSize: 15, fontWeight: '600', color: chatColors.contentColor },
  hintLayer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  hint: {
    alignItems: 'center',
    gap: 14,
    padding: 18,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  microphone: { width: 64, height: 64 },
  hintText: {
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 4,
    fontSize: 13,
    color: chatColors.white,
  },
  warning: { backgroundColor: '#D9463E' },
});
