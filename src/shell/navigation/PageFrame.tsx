import { NavigationHolder, type Params } from 'pre_box';
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import type { RouteEntry } from '../routeTable';
import { PageGuard } from './PageGuard';
import { PageLink, type PageStack } from './PageLink';
import type { StackRoute } from './reduceStack';
import { useScreen } from './useScreen';

export interface PageFrameProps {
  entry: RouteEntry;
  route: StackRoute;
  /** Takes the moves that the screen makes. */
  stack: PageStack;
  isFocused: boolean;
  screenProps?: Params;
}

/** Loads the screen of an open route and hands it the navigation that all screens know. */
export function PageFrame({ entry, route, stack, isFocused, screenProps }: PageFrameProps) {
  const Screen = useScreen(entry);
  const [link] = useState(() => new PageLink(stack, route.key));
  const navigation = useMemo(() => link.navigation(route), [link, route]);

  useLayoutEffect(() => {
    if (Screen) link.open();
  }, [Screen, link]);
  useEffect(() => {
    if (!Screen || !isFocused) return;
    link.focus();
    return () => link.blur();
  }, [Screen, isFocused, link]);

  if (!Screen) return null;
  return (
    <NavigationHolder value={navigation}>
      <PageGuard navigation={navigation}>
        <Screen navigation={navigation} screenProps={screenProps} />
      </PageGuard>
    </NavigationHolder>
  );
}
