/*
 * Gathers the loads of several modules into one object, to which it adds two of its own. Whatever
 * `customer`, `schemeLoads` and `offers` export becomes a member, and on equal names the later
 * entry replaces the earlier one.
 */
import type { ChangingPage } from '@/component/page';
import { type Id, payloadOf } from '@/services';
import { ProductProgramService } from '../api/ProductProgramService';
import type { FurnitureGroup } from '../types';
import { getLocalAddBagInfo, getLocalSelectCase, getLocalUpdatePatchInfo } from './cachedChoices';
import * as customer from './customer';
import * as offers from './offers';
import { getDesignerDetailById } from './schemeDetails';
import * as loads from './schemeLoads';

/**
 * Every load of the wizard under one name. Each writes into the calling page, the wizard's state or its cache.
 * @public
 */
export const CaseWizardActionService = {
  ...customer,
  ...loads,
  ...offers,
  getDesignerDetailById,
  getLocalSelectCase,
  getLocalAddBagInfo,
  getLocalUpdatePatchInfo,

  async qureyOptionalSoftList(
    page: ChangingPage<{ spaceSoftList?: FurnitureGroup[]; showLoading?: boolean }>,
    roomId?: Id,
    skuId?: Id,
  ) {
    const offer = payloadOf(await ProductProgramService.queryOptionalSoftList.send({ roomId, skuId }));
    // An empty or failed offer keeps the list the page already has. Loading ends in a separate
    // update, so that it ends in those cases too.
    if (offer?.optionalSoftList?.length) page.setState({ spaceSoftList: offer.optionalSoftList });
    page.setState({ showLoading: false });
  },

  judgeSolutionExtraInfo: (page: unknown) =>
    ProductProgramService.judgeSolutionExtraInfo(page, { programId: 0, spaceId: 0 }),
};
