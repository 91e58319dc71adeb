import { useNavigation } from 'pre_box';
import { useLayoutEffect, useState } from 'react';
import { PageScope } from './PageScope';

/** A scope that ends when the calling component unmounts or its page closes. */
export function usePageScope(own?: PageScope): PageScope {
  const navigation = useNavigation();
  // The navigation object changes with every param, but its route and listeners stay.
  const [held] = useState(() => ({ scope: own ?? new PageScope(), navigation }));
  useLayoutEffect(() => held.scope.attach(held.navigation), [held]);
  return held.scope;
}
