import { statusBarHeight } from '@kelvra/platform';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import backSimple from '../navigation/images/back_simple.png';
import { Dimens } from '../resources/Dimens';
import { Press, type PressProps } from './Press';

interface Counts {
  arrows: number;
  states: number;
}

type Count = (kind: keyof Counts) => () => void;

const PageParts = createContext<Count | undefined>(undefined);

/** Tells the page that holds the component what it is, while it is mounted. */
export function usePagePart(kind: keyof Counts): void {
  const count = useContext(PageParts);
  useEffect(() => count?.(kind), [count, kind]);
}

export const backLabel = '返回';

/** A back arrow outside of a title bar. */
export function BackPress(props: PressProps) {
  usePagePart('arrows');
  return <Press aria-label={backLabel} {...props} />;
}

/** Milliseconds before the arrow appears, so that it doesn't flash while a page loads quickly. */
const patience = 600;

/**
 * A page that shows a state in place of its content may have no title bar yet, and an iPhone has no back key: then
 * it gets an arrow.
 */
export function WayBack({ onBack, children }: { onBack(): void; children: ReactNode }) {
  const [{ arrows, states }, setCounts] = useState<Counts>({ arrows: 0, states: 0 });
  const count = useCallback<Count>((kind) => {
    const add = (step: number) => setCounts((old) => ({ ...old, [kind]: old[kind] + step }));
    add(1);
    return () => add(-1);
  }, []);
  const isStuck = states > 0 && !arrows;
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (!isStuck) return;
    const timer = setTimeout(() => setIsShown(true), patience);
    return () => {
      clearTimeout(timer);
      setIsShown(false);
    };
  }, [isStuck]);
  return (
    <>
      {useMemo(
        () => (
          <PageParts value={count}>{children}</PageParts>
        ),
        [count, children],
      )}
      {isShown ? (
        <Press aria-label={backLabel} onPress={onBack} style={[styles.area, { top: statusBarHeight() }]}>
          <Image source={backSimple} style={styles.arrow} />
        </Press>
      ) : null}
    </>
  );
}

/** The tabs of a home page: there is nothing to go back to. */
export const NoWayBack = ({ children }: { children: ReactNode }) => (
  <PageParts value={undefined}>{children}</PageParts>
);

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    left: 0,
    width: Dimens.p100,
    height: Dimens.p88,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { width: Dimens.p60, height: Dimens.p60 },
});
