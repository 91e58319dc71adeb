import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { Params } from 'pre_box';
import { createContext, useContext, useMemo, useState } from 'react';
import type { RouteTable } from '../routeTable';
import { PageFrame } from './PageFrame';
import type { SealedParams } from './reduceStack';

export const StackContext = createContext<{ routes: RouteTable; screenProps?: Params }>({ routes: {} });

/** One open route of a bundle's stack. */
export function Page({ navigation: stack, route }: StackScreenProps<Record<string, SealedParams>>) {
  const { routes, screenProps } = useContext(StackContext);
  const [index] = useState(() => stack.getState().routes.findIndex(({ key }) => key === route.key));
  const ownProps = useMemo(() => ({ ...screenProps, index }), [screenProps, index]);
  return (
    <PageFrame
      entry={routes[route.name]}
      route={route}
      stack={stack}
      isFocused={useIsFocused()}
      screenProps={ownProps}
    />
  );
}
