import { Press } from 'dovra-design/core';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';
import { PlayStatus, TransformStatus } from '../ChatMessage';
import { chatColors, MIN_BUBBLE_HEIGHT } from '../chatLayout';
import left1 from '../images/icon_im_voice_left_1.png';
import left2 from '../images/icon_im_voice_left_2.png';
import left3 from '../images/icon_im_voice_left_3.png';
import right1 from '../images/icon_im_voice_right_1.png';
import right2 from '../images/icon_im_voice_right_2.png';
import right3 from '../images/icon_im_voice_right_3.png';
import finishMark from '../images/icon_im_voice_transform_finish.png';
import { MessageUtils } from '../MessageUtils';
import type { ContentProps } from './MessageActions';
import { textOf, voiceWidth } from './messageLooks';

const FRAME_TIME = 300;

function Loudspeaker({ isOwn, isPlaying }: { isOwn: boolean; isPlaying: boolean }) {
  const [tick, setTick] = useState(0);
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => setTick((count) => count + 1), FRAME_TIME);
    return () => clearInterval(timer);
  }, [isPlaying]);
  const frames = isOwn ? [right1, right2, right3] : [left1, left2, left3];
  return <Image source={frames[isPlaying ? tick % 3 : 2]} fadeDuration={0} style={styles.icon} />;
}

function Transcript({ message: { isTransforming, content } }: Pick<ContentProps, 'message'>) {
  if (isTransforming === TransformStatus.LOADING) {
    return <ActivityIndicator color={chatColors.rightBubbleBackground} style={styles.transcript} />;
  }
  if (isTransforming !== TransformStatus.END || !content) return null;
  return (
    <View style={styles.transcript}>
      <Text style={styles.text}>{textOf(content)}</Text>
      <View style={styles.finish}>
        <Image source={finishMark} style={styles.icon} />
        <Text style={styles.finishText}>转换完成</Text>
      </View>
    </View>
  );
}

export function MessageVoice({ message, isOwn, actions, menuTrigger }: ContentProps) {
  const length = message.extras?.voicelength;
  const isPlaying = message.playStatus === PlayStatus.PLAYING;
  return (
    <View style={{ alignItems: isOwn ? 'flex-end' : 'flex-start' }}>
      <Press
        {...menuTrigger}
        aria-label={isPlaying ? '停止播放' : '播放语音'}
        style={[styles.bubble, isOwn && styles.ownBubble, { width: voiceWidth(length) }]}
        onPress={() => actions.onPlayAudio(message)}
      >
        <Loudspeaker isOwn={isOwn} isPlaying={isPlaying} />
        <Text selectable={false} style={[styles.text, isOwn && styles.ownText]}>
          {MessageUtils.timeFormat(length)}
        </Text>
      </Press>
      <Transcript message={message} />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    height: MIN_BUBBLE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: chatColors.leftBubbleBackground,
  },
  ownBubble: { flexDirection: 'row-reverse', backgroundColor: chatColors.rightBubbleBackground },
  icon: { width: 14, height: 14 },
  text: { fontSize: 15, lineHeight: 21, color: chatColors.contentColor },
  ownText: { color: chatColors.white },
  transcript: {
    maxWidth: 210,
    marginTop: 4,
    padding: 10,
    borderRadius: 6,
    backgroundColor: chatColors.white,
  },
  finish: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 6 },
  finishText: { fontSize: 11, color: chatColors.defaultColor },
});
