/*
 * Lays out an outcome screen: a scrolling column with the picture, headings and bullet lines, a
 * row of buttons beneath it, and a bubble floating over both. It keeps no state, so a page decides
 * which parts appear by passing or leaving out props. The column and the button row are siblings,
 * so the buttons stay in place while a long text scrolls. The bubble is positioned absolutely, and
 * its distance from the bottom edge grows with the inset of the device.
 */
import { bottomInset } from '@kelvra/platform';
import { FootBar, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import successTick from './images/success_tick.png';
import bubbleArrow from './images/timing_hint_bubble_arrow.png';

interface ResultAction {
  /**
   * Also the React key of the button, so the texts within one row must differ.
   */
  text: string;
  onPress?(): void;
  /**
   * Gives the button the orange fill and the white label. Nothing limits this to one action.
   */
  primary?: boolean;
}

export interface ResultViewProps {
  /**
   * Left out, it becomes the success tick, so a page for another outcome has to pass its own
   * picture.
   */
  picture?: ImageSourcePropType;
  /**
   * Comes after the default size in the style list, so a width or height given here wins.
   */
  pictureStyle?: StyleProp<ImageStyle>;
  /**
   * An empty string counts as absent, here as for subTitle and hint, so no blank text takes up
   * room.
   */
  title?: string;
  subTitle?: string;
  /** Bullet lines. */
  desc?: readonly string[] | null;
  /** The buttons of the bottom row. */
  actions?: readonly ResultAction[];
  /** A bubble that points at the left half of the bottom row. */
  hint?: string;
  /** Replaces the bullet lines: other texts, or buttons of the page's own. */
  children?: ReactNode;
}

/** The body of a result page, below the page's own title bar. */
export function ResultView(props: ResultViewProps) {
  // Missing actions become an empty list, which leaves out the whole bottom row. Only null or
  // undefined children fall back to the bullets: a child of false counts as given, and then
  // neither shows.
  const { picture = successTick, title, subTitle, desc, actions = [], hint, children } = props;
  return (
    <View style={styles.body}>
      <ScrollView contentContainerStyle={styles.column}>
        <Image source={picture} resizeMode="contain" style={[styles.picture, props.pictureStyle]} />
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
        {children ?? <Bullets lines={desc ?? []} />}
      </ScrollView>
      {actions.length > 0 && (
        <FootBar style={styles.actions}>
          {actions.map(({ text, onPress, primary }) => (
            <Press key={text} onPress={onPress} style={[styles.action, primary && styles.primary]}>
              <Text style={[styles.label, primary && styles.primaryLabel]}>{text}</Text>
            </Press>
          ))}
        </FootBar>
      )}
      {hint ? (
        <View style={[styles.hint, { bottom: PreDimens.p74 + bottomInset() }]}>
          <Text style={styles.bubble}>{hint}</Text>
          <Image source={bubbleArrow} style={styles.arrow} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The text of a line is its key, so lines must be unique. An empty list still draws the outer view
 * with its top margin.
 */
const Bullets = ({ lines }: { lines: readonly string[] }) => (
  <View style={styles.bullets}>
    {lines.map((line) => (
      <View key={line} style={styles.bullet}>
        <View style={styles.dot} />
        <Text style={styles.line}>{line}</Text>
      </View>
    ))}
  </View>
);

const gold = '#A29174';
const grey = '#8D8B8A';
const { p10, p16, p20, p24, p28, p40, p60, p100 } = PreDimens;

/**
 * Each action has flex 1, so the buttons share the row equally. The hint covers half the width and
 * centres its content, which puts the arrow a quarter of the way across, over the middle of the
 * first of two buttons. Its pointerEvents value lets taps through to what lies below.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: PreColors.white },
  column: { alignItems: 'center', paddingHorizontal: p60, paddingVertical: p100 },
  picture: { width: PreDimens.p136, height: PreDimens.p136 },
  title: { marginTop: p40, fontSize: p40, fontWeight: 'bold', textAlign: 'center', color: '#423F3D' },
  subTitle: { marginTop: p16, fontSize: p28, textAlign: 'center', color: grey },
  bullets: { alignSelf: 'stretch', marginTop: p60, gap: p16 },
  bullet: { flexDirection: 'row', gap: p16 },
  dot: { width: p10, height: p10, marginTop: p16, borderRadius: p10, backgroundColor: gold },
  line: { flex: 1, fontSize: p24, lineHeight: p40, color: grey },
  actions: { flexDirection: 'row' },
  action: {
    flex: 1,
    height: p100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ECE9E6',
  },
  primary: { backgroundColor: '#ED7100' },
  label: { fontSize: PreDimens.p34, color: gold },
  primaryLabel: { color: PreColors.white },
  hint: {
    position: 'absolute',
    width: '50%',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  bubble: {
    paddingHorizontal: p20,
    paddingVertical: p10,
    borderRadius: p10,
    overflow: 'hidden',
    fontSize: p28,
    color: PreColors.white,
    backgroundColor: '#494645',
  },
  arrow: { width: p20, height: p10 },
});
