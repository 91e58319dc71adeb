import type { ScreenProps } from 'pre_box';
import { AppUtils } from '../common/utils/AppUtils';

/** A page's params. The bundle's first page may find them among the launch props. */
export const paramsOf = <Params>(props: ScreenProps<Params>): Params => AppUtils.getParams({ props });
