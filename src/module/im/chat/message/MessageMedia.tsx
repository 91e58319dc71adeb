import { Picture, Press } from 'dovra-design/core';
import { Image, StyleSheet } from 'react-native';
import { chatColors, MAX_IMAGE_WIDTH } from '../chatLayout';
import playMark from '../images/icon_im_video_play.png';
import type { ContentProps } from './MessageActions';
import { textOf, thumbnailSize } from './messageLooks';

const Still = ({ uri }: { uri: string }) => (uri ? <Picture source={{ uri }} style={styles.still} /> : null);

export function MessageImage({ message, actions, menuTrigger }: ContentProps) {
  const { extras } = message;
  const size = thumbnailSize(extras) ?? { width: MAX_IMAGE_WIDTH, height: MAX_IMAGE_WIDTH };
  return (
    <Press
      {...menuTrigger}
      aria-label="图片"
      style={[styles.frame, size]}
      onPress={() => actions.onImagePress(message)}
    >
      <Still uri={textOf(extras?.thumbUrl || extras?.fileUrl)} />
    </Press>
  );
}

export function MessageVideo({ message: { extras }, actions, menuTrigger }: ContentProps) {
  const size = thumbnailSize(extras) ?? { width: MAX_IMAGE_WIDTH, height: 90 };
  return (
    <Press
      {...menuTrigger}
      aria-label="视频"
      style={[styles.frame, size]}
      onPress={() => actions.onPlayVideo(extras?.fileUrl)}
    >
      <Still uri={textOf(extras?.thumbUrl)} />
      <Image source={playMark} style={styles.mark} />
    </Press>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: chatColors.line,
  },
  still: { position: 'absolute', width: '100%', height: '100%' },
  mark: { width: 40, height: 45 },
});
