/*
 * Draws the float that tells how a picture rendering is going, and turns a status record into its
 * text and icon. `progressOf` gives undefined for codes it doesn't know, so a caller can keep what
 * it already shows. SolutionDetailPage shows the float with the fixed `unknownProgress`.
 */
import { PreColors } from 'pre_box';
import { Image, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { RenderStatus } from '@/services/bus/RenderStatus';
import done from '../images/render_done.png';
import background from '../images/render_float.png';
import queued from '../images/render_queued.png';
import running from '../images/render_running.png';

export interface RenderProgress {
  text: string;
  icon?: number;
}

export const unknownProgress: RenderProgress = { text: '出图', icon: running };

/** Nothing for a record that leaves the float as it is. */
export function progressOf({ code, message }: Partial<RenderStatus> = {}): RenderProgress | undefined {
  // An `expectRatio` of 45 gives "45%"; without a message the text is "0%".
  if (code === 1) return { text: `${message?.expectRatio ?? 0}%`, icon: running };
  if (code === 2) return { text: '完成', icon: done };
  // The number is the remaining queue: a count of 3 gives "3人".
  if (code === 3) return { text: `${message?.remainQueueCount ?? 0}人`, icon: queued };
}

export const RenderFloat = (props: RenderProgress & { onPress(): void; style: StyleProp<ViewStyle> }) => (
  <DebouncedTouchable aria-label="出图进度" onPress={props.onPress} style={[styles.float, props.style]}>
    <Image source={background} style={styles.background} />
    {props.icon ? <Image source={props.icon} style={styles.icon} /> : null}
    <Text style={styles.text}>{props.text}</Text>
  </DebouncedTouchable>
);

/**
 * Shared by the float and its background, so the picture, which is positioned absolutely, covers
 * the box exactly behind the icon and text.
 */
const size = { width: 70, height: 32 };

const styles = StyleSheet.create({
  float: { ...size, position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center' },
  background: { ...size, position: 'absolute' },
  icon: { width: 22, height: 22, marginLeft: 6 },
  text: { flex: 1, fontSize: 14, textAlign: 'center', color: PreColors.white },
});
