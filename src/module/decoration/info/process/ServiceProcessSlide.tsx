/*
 * Draws one slide of the service process: a picture across the window and, except on the cover,
 * the words of the step laid over it. The cover has a taller picture for tall screens, which is
 * chosen by `isTall`; otherwise the slide shows the first picture of its own record. `StepWords`
 * puts the words on the left or right as the record asks.
 */
import { hasHomeIndicator, phoneOS } from '@kelvra/platform';
import { Picture } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import type { ProcessStep } from '../InfoService';
import { ProportionImage } from '../ProportionImage';
import { staticPicture } from '../staticPicture';
import bubbleLeft from './images/bubble_left.png';
import bubbleRight from './images/bubble_right.png';

/**
 * Worked out once, when the module loads. A home indicator is enough; without one, the window must
 * be higher than 700 on Android or 736 elsewhere.
 */
const isTall = hasHomeIndicator() || PreDimens.fill_height > (phoneOS() === 'android' ? 700 : 736);

/**
 * `a#b` gives two lines. An empty text gives none, whereas splitting it would give one blank line.
 */
const linesOf = (text?: string) => (text ? text.split('#') : []);

/** What a step brings: what people say about it, its name, and what happens. */
function StepWords({ nodeName, copyWriter, attachCopyWriter, textStyle }: ProcessStep) {
  // Only 2 means right; any other value, or none, leaves words and bubble on the left.
  const isRight = textStyle === 2;
  // Takes the style first, so the result can go straight to `map`. The text is the key, so lines
  // within one list should differ.
  const line = (style: object) => (text: string) => (
    <Text key={text} style={style}>
      {text}
    </Text>
  );
  return (
    <View style={[styles.words, isRight && styles.rightWords]}>
      <View style={styles.bubble}>
        <Picture source={isRight ? bubbleRight : bubbleLeft} style={StyleSheet.absoluteFill} />
        {linesOf(attachCopyWriter).map(line(styles.saying))}
      </View>
      <Text style={styles.name}>{nodeName}</Text>
      {linesOf(copyWriter).map(line(styles.line))}
    </View>
  );
}

/**
 * `isCover` is split off so that `StepWords` gets just the step's own fields. The proportion is
 * height by width: at a width of 400 the tall cover is about 605 high, the usual picture about
 * 472.
 */
export const ServiceProcessSlide = ({ isCover, ...slide }: ProcessStep & { isCover: boolean }) => (
  <View style={styles.slide}>
    <View>
      {isCover && isTall ? (
        <ProportionImage
          url={staticPicture('process_cover_tall.png', PreDimens.fill_width)}
          proportion={1.513}
        />
      ) : (
        <ProportionImage url={slide.images?.[0]} proportion={1.181} />
      )}
      {isCover ? null : <StepWords {...slide} />}
    </View>
  </View>
);

/**
 * `rightWords` has to clear `left`, for with both sides set the block would stretch between them
 * instead of hugging the right edge.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, justifyContent: 'center', overflow: 'hidden', backgroundColor: '#FFF8EC' },
  words: { position: 'absolute', top: PreDimens.p80, left: PreDimens.p50, alignItems: 'flex-start' },
  rightWords: { left: undefined, right: PreDimens.p50, alignItems: 'flex-end' },
  bubble: {
    width: PreDimens.p260,
    height: PreDimens.p110,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: PreDimens.p16,
  },
  saying: { fontSize: PreDimens.p24, lineHeight: PreDimens.p34, color: '#8D8B8A' },
  name: {
    marginTop: PreDimens.p20,
    marginBottom: PreDimens.p12,
    fontSize: PreDimens.p56,
    fontWeight: 'bold',
    color: '#423F3D',
  },
  line: { fontSize: PreDimens.p28, lineHeight: PreDimens.p44, color: '#797774' },
});
