import { AboveKeyboard, DialogContexts, PageInFront, useHasDialog } from 'dovra-design/core';
import { NavigationHolder, type Params } from 'pre_box';
import {
  memo,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteEntry } from '../routeTable';
import { PageGuard } from './PageGuard';
import { PageLink, type PageStack } from './PageLink';
import type { StackRoute } from './reduceStack';
import { useScreen } from './useScreen';

interface PageFrameProps {
  entry: RouteEntry;
  route: StackRoute;
  /** Receives the screen's navigation actions. */
  stack: PageStack;
  isFocused: boolean;
  screenProps?: Params;
  /** What the screen's `preload` returned. */
  preloaded?: unknown;
}

/** Loads the screen of an open route and hands it the navigation that all screens know. */
export const PageFrame = memo((props: PageFrameProps) => {
  const [attempt, setAttempt] = useState(0);
  const retry = useCallback(() => setAttempt((count) => count + 1), []);
  // What was preloaded may be what the page broke on.
  const preloaded = attempt ? undefined : props.preloaded;
  return <PageAttempt key={attempt} {...props} preloaded={preloaded} onRetry={retry} />;
});

function PageAttempt({
  entry,
  route,
  stack,
  isFocused,
  screenProps,
  preloaded,
  onRetry,
}: PageFrameProps & { onRetry(): void }) {
  const [link] = useState(() => new PageLink(stack, route.key));
  const Screen = useScreen(entry, link);
  const navigation = useMemo(() => link.navigation(route), [link, route]);

  useLayoutEffect(() => {
    if (Screen) link.open();
  }, [Screen, link]);
  useEffect(() => {
    if (!Screen || !isFocused) return;
    link.focus();
    return () => link.blur();
  }, [Screen, isFocused, link]);

  // Memoized, so that a change of focus alone doesn't re-render the screen.
  const content = useMemo(
    () =>
      Screen && (
        <NavigationHolder value={navigation}>
          <PageGuard navigation={navigation} onRetry={onRetry}>
            <Screen navigation={navigation} screenProps={screenProps} preloaded={preloaded} />
          </PageGuard>
        </NavigationHolder>
      ),
    [Screen, navigation, screenProps, preloaded, onRetry],
  );
  const isInFront = useContext(PageInFront) && isFocused;
  const hasDialog = useHasDialog();
  const rises = isInFront && !hasDialog && entry.navigationOptions?.risesWithKeyboard !== false;
  const surround = useCallback(
    (dialog: ReactNode) => (
      <NavigationHolder value={navigation}>
        <PageInFront value={isInFront}>
          <PageGuard navigation={navigation} onRetry={onRetry}>
            {dialog}
          </PageGuard>
        </PageInFront>
      </NavigationHolder>
    ),
    [navigation, isInFront, onRetry],
  );
  return (
    <DialogContexts value={surround}>
      <PageInFront value={isInFront}>
        <AboveKeyboard isNeeded={rises} style={styles.frame}>
          {/* What the page places by its edges ignores the room that its parent makes. */}
          <View style={styles.frame}>{content}</View>
        </AboveKeyboard>
      </PageInFront>
    </DialogContexts>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
