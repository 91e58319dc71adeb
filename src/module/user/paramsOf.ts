import type { ScreenProps } from 'pre_box';
import { AppUtils } from '@/component/common/utils/AppUtils';

/** The bundle's first page gets its params as launch props; a page that was opened above it has its own. */
export const paramsOf = <Params>(props: ScreenProps<Params>): Partial<Params> =>
  AppUtils.getParams({ props });
