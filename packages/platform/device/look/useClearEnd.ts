import { type RefObject, useCallback, useContext, useLayoutEffect, useState } from 'react';
import type { Dimensions, ScrollViewProps, StyleSheet } from 'react-native';
import { AbovePhoneBar } from './AbovePhoneBar';
import { bottomInset } from './bottomInset';
import { insetBelow } from './insetBelow';

interface Toolkit {
  Dimensions: Pick<Dimensions, 'get'>;
  StyleSheet: Pick<typeof StyleSheet, 'flatten'>;
}

/**
 * Props of a list that reaches below the phone's own bar: its end can be scrolled clear of that. The toolkit comes as
 * an argument, as its lists call this.
 */
export function useClearEnd(
  { Dimensions, StyleSheet }: Toolkit,
  view: RefObject<unknown>,
  { horizontal, pagingEnabled, contentContainerStyle, onLayout }: ScrollViewProps,
): ScrollViewProps {
  const isAbove = useContext(AbovePhoneBar);
  const inset = isAbove || horizontal || pagingEnabled ? 0 : bottomInset();
  const [covered, setCovered] = useState(0);
  const measure = useCallback(() => {
    if (!inset || !view.current) return;
    const { bottom } = (view.current as Element).getBoundingClientRect();
    const above = Math.round(Dimensions.get('window').height - bottom);
    setCovered(Math.max(0, Math.min(inset, inset - above)));
  }, [inset, view, Dimensions]);
  // Before the first frame is drawn, as a short content may stand in the middle.
  useLayoutEffect(measure, [measure]);
  if (!inset) return {};
  return {
    contentContainerStyle: [
      contentContainerStyle,
      insetBelow(StyleSheet.flatten(contentContainerStyle), covered),
    ],
    onLayout(event) {
      onLayout?.(event);
      measure();
    },
  };
}
