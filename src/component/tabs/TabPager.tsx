/*
 * Draws a scrolling bar of tabs above a Pager and keeps the two in step. The pager leads: a press
 * on a tab only asks it to turn, and the highlight moves when the pager reports the new index, so
 * a swipe and a press end in the same path. That index also drives the hook that scrolls the bar.
 */
import { Pager, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useCenteredTab } from './useCenteredTab';

interface TabPagerProps {
  /**
   * Its length sets the number of pages. Tabs are known by position, so after a reordering the
   * highlight stays at the same index, not on the same label.
   */
  labels: readonly string[];
  renderPage: (index: number) => ReactNode;
  /** An index without a tab opens the first. */
  initialPage?: number;
  /** Only the tabs turn the page, not a swipe. */
  isLocked?: boolean;
  /** A few tabs share the bar's width. */
  isSpread?: boolean;
  /** "plain" tabs have no underline, and slide to their page. */
  look?: 'underlined' | 'plain';
}

/** Pages side by side under a row of tabs; the current tab stays in sight. */
export function TabPager({ labels, renderPage, initialPage = 0, isLocked, isSpread, look }: TabPagerProps) {
  const isPlain = look === 'plain';
  // Laid over the base styles; for the underlined look it is undefined, which a style array skips.
  const own = isPlain ? plain : undefined;
  // With three labels, -1 and 3 both give 0, and so does any index into an empty list. The state
  // and the pager both start from this value, so they agree.
  const first = labels[initialPage] === undefined ? 0 : initialPage;
  // The start value is read on mount alone; after that only the pager's onPage moves the
  // highlight.
  const [current, setCurrent] = useState(first);
  const pager = useRef<Pager>(null);
  // The hook falls back to PreDimens.fill_width as the bar's width. With a bar 400 wide, a tab 100
  // wide at x 500 scrolls it to 500 + (100 - 400) / 2 = 350.
  const { barRef, onTabLayout } = useCenteredTab(current);

  // The highlight comes from one look or the other, never both, so a current plain tab doesn't
  // turn bold.
  return (
    <View style={styles.page}>
      <View style={[styles.bar, own?.bar]}>
        <ScrollView
          ref={barRef}
          horizontal
          showsHorizontalScrollIndicator={false}
          role="tablist"
          contentContainerStyle={isSpread && styles.spread}
        >
          {labels.map((label, index) => (
            <Press
              // biome-ignore lint/suspicious/noArrayIndexKey: two tabs may have the same label
              key={index}
              role="tab"
              aria-selected={index === current}
              onPress={() => pager.current?.setPage(index, isPlain)}
              onLayout={onTabLayout(index)}
              style={[styles.tab, own?.tab]}
            >
              <Text style={[styles.label, own?.label, index === current && (own ?? styles).currentLabel]}>
                {label}
              </Text>
              {isPlain ? null : <View style={[styles.mark, index === current && styles.currentMark]} />}
            </Press>
          ))}
        </ScrollView>
      </View>
      <Pager
        ref={pager}
        count={labels.length}
        initialPage={first}
        locked={isLocked}
        onPage={setCurrent}
        renderPage={renderPage}
        style={styles.page}
      />
    </View>
  );
}

const markHeight = PreDimens.p4;

/**
 * The mark keeps its height on the other tabs and only lacks a colour there, so labels don't jump
 * when the selection moves.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    height: PreDimens.p88,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
    backgroundColor: 'white',
  },
  spread: { flexGrow: 1, justifyContent: 'space-around' },
  tab: { height: '100%', alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: PreDimens.p26 },
  label: { marginBottom: PreDimens.p20, fontSize: PreDimens.p30, color: PreColors.tvGray },
  currentLabel: { fontWeight: 'bold', color: PreColors.tv_light_orange },
  mark: { alignSelf: 'stretch', height: markHeight, borderRadius: markHeight / 2 },
  currentMark: { backgroundColor: PreColors.tv_light_orange },
});

/**
 * The base label's bottom margin has to be reset to 0, or it would push the text off the middle of
 * these vertically centred tabs.
 */
const plain = StyleSheet.create({
  bar: { height: 50 },
  tab: { justifyContent: 'center', paddingHorizontal: PreDimens.p30 },
  label: { marginBottom: 0, fontSize: PreDimens.p28, color: PreColors.warmGrey },
  currentLabel: { color: PreColors.Orange.orange_4 },
});
