import { Spinner } from 'dovra-design/core';
import type { Ref } from 'react';
import { PreDimens } from '../resources';

export type AnimLoadingComponent = Spinner;

/** A small spinner that starts on mount. */
export const AnimLoadingComponent = ({ ref }: { ref?: Ref<Spinner> }) => (
  <Spinner ref={ref} size={PreDimens.p34} />
);
