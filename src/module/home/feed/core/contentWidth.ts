import { Dimens } from 'dovra-design';

/** The width of what the core operation card holds. */
export const contentWidth = Dimens.fill_width - Dimens.p160;
