import { hidden } from '@kelvra/platform';
import { DialogLayer, WayBack } from 'dovra-design/core';
import { NavigatorStack, type Params } from 'pre_box';
import { useEffect, useMemo, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { BackController } from '@/component/BackController';
import { SwipeActions } from '@/component/useBackSwiped';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import type { RouteEntry } from '../routeTable';
import type { OpenRoutes } from './OpenRoutes';
import { PageFrame } from './PageFrame';
import { toRoute } from './PageLink';
import type { StackRoute } from './reduceStack';
import { outside, slidePage, type Way } from './slidePage';
import { useSwipeBack } from './useSwipeBack';

export interface PageProps {
  entry: RouteEntry;
  route: StackRoute;
  stack: OpenRoutes;
  /** Number of open pages below; the screen keeps the value that it mounted with. */
  index: number;
  screenProps?: Params;
  preloaded?: unknown;
  isFocused: boolean;
  isHidden: boolean;
  /** Slides in from the right, or out there. */
  move?: Way;
  endMove(key: string): void;
  canSwipeBack: boolean;
  onHold(isHeld: boolean): void;
}

/** One page of a bundle's stack. */
export function Page({ entry, route, stack, isFocused, isHidden, move, endMove, ...props }: PageProps) {
  const { key } = route;
  const [index] = useState(props.index);
  const [store] = useState(() => stack.storeOf(key));
  const screenProps = useMemo(() => ({ ...props.screenProps, index }), [props.screenProps, index]);

  const [offset] = useState(() => new Animated.Value(move === 'in' ? outside() : 0));
  useEffect(() => {
    // Not cancelled when another page starts to move: this one must not stop half way.
    if (move) slidePage(offset, move, () => endMove(key));
  }, [move, offset, endMove, key]);
  const { backPressed } = route.params ?? {};
  const [swipeActions] = useState<(() => void)[]>([]);
  const swipe = useSwipeBack(offset, {
    // What covers the page lies outside of its content, so no finger swipes below it.
    isAllowed: () => props.canSwipeBack,
    onHold: props.onHold,
    // To the page that the finger uncovers: `backPressed` may lead elsewhere.
    goBack() {
      const navigation = { state: toRoute(route), goBack: () => stack.goBack(key) };
      const own = swipeActions.at(-1);
      if (own) own();
      else {
        const params: Params = { ...props.screenProps, ...route.params, index: props.index };
        // An iPhone's mine page hides the host's tab bar for what it opens.
        if (props.index === 0 && params.localFrom === 'UserHomePage') FunNativeUtils.hideTabBar(false);
        BackController.back(navigation, params);
      }
      return !stack.isOpen(key);
    },
  });
  const goBack = () => {
    if (typeof backPressed === 'function') backPressed();
    else if (index) stack.goBack(key);
    else NavigatorStack.goBackHomePage();
  };

  const content = (
    // The finger that drags the page back must be on the content: a dialog above it stays where it is.
    <DialogLayer {...swipe}>
      <WayBack onBack={goBack}>
        <PageFrame
          entry={entry}
          route={route}
          stack={stack}
          isFocused={isFocused}
          screenProps={screenProps}
          preloaded={props.preloaded}
        />
      </WayBack>
    </DialogLayer>
  );
  return (
    <Animated.View
      aria-hidden={!isFocused}
      style={[styles.page, isHidden && hidden, { transform: [{ translateX: offset }] }]}
    >
      <SwipeActions value={swipeActions}>
        {store ? <Provider store={store as never}>{content}</Provider> : content}
      </SwipeActions>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: '#FFFFFF' },
});
