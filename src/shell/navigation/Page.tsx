import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { NavigationHolder, type Params } from 'pre_box';
import { createContext, useContext, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import type { RouteTable } from '../routeTable';
import { PageGuard } from './PageGuard';
import { PageLink } from './PageLink';
import type { SealedParams } from './reduceStack';
import { useScreen } from './useScreen';

export const StackContext = createContext<{ routes: RouteTable; screenProps?: Params }>({ routes: {} });

/** One open route: loads its screen and hands it the navigation that all screens know. */
export function Page({ navigation: stack, route }: StackScreenProps<Record<string, SealedParams>>) {
  const { routes, screenProps } = useContext(StackContext);
  const Screen = useScreen(routes[route.name]);
  const isFocused = useIsFocused();
  const [link] = useState(() => new PageLink(stack, route.key));
  const navigation = useMemo(() => link.navigation(route), [link, route]);
  const [index] = useState(() => stack.getState().routes.findIndex(({ key }) => key === route.key));
  const ownProps = useMemo(() => ({ ...screenProps, index }), [screenProps, index]);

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
        <Screen navigation={navigation} screenProps={ownProps} />
      </PageGuard>
    </NavigationHolder>
  );
}
