/*
 * Lays out a dark dialog over its whole parent: a title bar, a pager with one page per draft, and
 * an optional footer. Each page puts the draft's name and badge above whatever the caller's
 * `renderPage` returns for the same index. Page changes are kept in local state, which only
 * decides which dot is drawn wide and orange.
 */
import { Colors } from 'dovra-design';
import { Pager, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { LightStatusBar } from '@/component/page';
import { BarMetrics } from '@/component/title';
import { compareStyles } from '../../compareStyles';
import { DraftContrastImages } from '../../DraftContrastImages';
import { DraftStateBadge } from '../draftState';
import type { CompareDraft } from '../types';

export interface ModalFrameProps {
  title?: string;
  /** The draft to open at. */
  index: number;
  /**
   * Sets the number and order of the pages, so a list that a caller looks up by page index has to
   * run in this same order.
   */
  draftSimpleInfoList: CompareDraft[];
  close(): void;
}

interface CompareModalProps extends ModalFrameProps {
  /**
   * Gets a position in `draftSimpleInfoList`, not a draft's id. The result goes below that draft's
   * head.
   */
  renderPage(index: number): ReactNode;
  /** Under the carousel, which then has page dots too. */
  footer?: ReactNode;
}

const DraftContrastModalTitle = ({ title, close }: Pick<ModalFrameProps, 'title' | 'close'>) => (
  <View style={styles.bar}>
    <Press aria-label="关闭" onPress={close} style={styles.closeArea}>
      <Image source={DraftContrastImages.close} style={styles.close} />
    </Press>
    <Text role="heading" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  </View>
);

const DraftHead = ({ draftName, draftSignStatus }: CompareDraft) => (
  <View style={styles.head}>
    <Text style={styles.label}>所属方案：</Text>
    <View style={styles.draft}>
      <Text numberOfLines={1} style={styles.name}>
        {draftName}
      </Text>
      <DraftStateBadge status={draftSignStatus} />
    </View>
  </View>
);

/** Part of the page rather than of the root overlay, so that a product page opened from it covers it. */
export function CompareModal({
  title,
  index,
  draftSimpleInfoList: drafts,
  close,
  renderPage,
  footer,
}: CompareModalProps) {
  // Starts from the same `index` as the pager's `initialPage`, so the right dot is marked before
  // the first swipe. `useState` takes the value at mount only, so a later change of the prop does
  // not move the dot.
  const [current, setCurrent] = useState(index);
  return (
    <View role="dialog" aria-modal style={[StyleSheet.absoluteFill, styles.backdrop]}>
      <LightStatusBar />
      <DraftContrastModalTitle title={title} close={close} />
      <Pager
        count={drafts.length}
        initialPage={index}
        mountsAll
        onPage={setCurrent}
        style={compareStyles.fill}
        renderPage={(at) => (
          <View style={compareStyles.fill}>
            <DraftHead {...drafts[at]} />
            {renderPage(at)}
          </View>
        )}
      />
      {footer ? (
        <View style={styles.footer}>
          <View style={styles.dots}>
            {[...drafts.keys()].map((at) => (
              <View key={at} style={[styles.dot, at === current && styles.currentDot]} />
            ))}
          </View>
          {footer}
        </View>
      ) : null}
    </View>
  );
}

/**
 * May stand below the components because they read `styles` only when they render, after the whole
 * module has run.
 */
const { p6, p8, p12, p16, p24, p30, p32, p34, p36, p64, p120, p180 } = PreDimens;
const { statusBarHeight } = BarMetrics;

/**
 * The bar is at least p120 high and grows with a tall status bar, so that p64 always remains under
 * the padding. The close area's 25% and the title's 50% leave 25% free at the right, which centres
 * the title on the screen. The current dot overrides only width and colour, and so becomes a pill
 * of the same height.
 */
const styles = StyleSheet.create({
  // Above the title bar, which is raised over its page.
  backdrop: { zIndex: 100, backgroundColor: 'rgba(0,0,0,0.9)' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Math.max(p120, statusBarHeight + p64),
    paddingTop: statusBarHeight,
  },
  closeArea: { width: '25%', alignSelf: 'stretch', justifyContent: 'center', paddingLeft: p30 },
  close: { width: p36, height: p36 },
  title: { width: '50%', textAlign: 'center', fontSize: p34, color: Colors.White },
  head: { alignItems: 'center', gap: p8, padding: p30 },
  label: { fontSize: p24, color: Colors.White },
  draft: { flexDirection: 'row', alignItems: 'center', gap: p16, maxWidth: '100%' },
  name: { flexShrink: 1, fontSize: p32, fontWeight: 'bold', color: Colors.White },
  footer: { height: p180, alignItems: 'center', gap: p30 },
  dots: { flexDirection: 'row', gap: p12 },
  dot: { width: p12, height: p12, borderRadius: p6, backgroundColor: Colors.LightDark },
  currentDot: { width: p32, backgroundColor: Colors.Orange },
});
