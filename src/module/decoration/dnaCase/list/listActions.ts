import { webPage } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { PlatformUtils } from 'pre_box';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { ApiConfigs, failText } from '@/services';
import { brandThumbnail } from '../../info/staticPicture';
import type { HouseTypeInfo } from '../actions/HouseTypeInfoAction';
import type { DetailState, HardStandardState } from '../actions/schemeDetails';
import { getProgramDetailById, queryHardStandardDetail, type SchemeListState } from '../actions/schemeLoads';
import { CaseWizardState } from '../CaseWizardState';
import { ActionDNACaseRouter, move } from '../steps/ActionDNACaseRouter';
import { ActionLogic } from '../steps/ActionLogic';
import type { CaseListParams } from '../steps/CaseStepAction';
import { chooseCase } from '../steps/chosenCase';
import { mayChoose } from '../steps/mayChoose';
import type { WizardPage } from '../steps/WizardPage';
import type { CaseEntry, Scheme } from '../types';

export interface CaseListState extends SchemeListState, DetailState, HardStandardState {
  /** The scheme last looked at, which the bottom bar offers. */
  offered?: CaseEntry;
  houseInfoObj?: HouseTypeInfo;
}

export function openCase(page: WizardPage, entry: CaseEntry): void {
  const scheme = entry.programListModel ?? {};
  if (PlatformUtils.isWeb())
    webPage.setAddress(
      `${ApiConfigs.activityHostWeb}/#/WebOptDNACaseDetailPage?programId=${scheme.programId}`,
    );
  chooseCase(page.run, entry);
  ActionLogic.redirectDNACaseDetail(page, scheme);
}

/** Starts the wizard with a whole scheme. */
export const takeScheme = (
  page: WizardPage<CaseListState>,
  { programId, orderId }: Scheme = {},
): Promise<void> =>
  move(page, async () => {
    if (!(await mayChoose(page))) return;
    page.run.update({ orderType: CaseWizardState.ORDER_CASE, caseDetailModel: null, hardStandardList: null });
    const [{ failure, detail }] = await Promise.all([
      getProgramDetailById(page, orderId, CaseWizardState.ORDER_CASE, programId),
      queryHardStandardDetail(page, programId, orderId),
    ]);
    if (failure) Toast.info(failText(failure));
    else if (detail && page.scope.isOpen)
      await ActionDNACaseRouter.chargeSpaceCollocation(page, { caseDetailModel: detail });
  });

export function shareAction(
  shareType: number,
  { buildingId, customerHouseId }: CaseListParams,
  house: HouseTypeInfo = {},
): void {
  // Whoever gets the link would be signed in as the sender, so its token stays empty.
  const link = `${ApiConfigs.activityHostWeb}/#/WebDNACasePage?houseProjectId=${buildingId ?? ''}&customerHouseId=${customerHouseId ?? ''}&accessToken=`;
  const content = {
    title: `${house.buildingName || 'Kelvra'}・${house.houseTypeName || '专属方案'}`,
    desc: ' Kelvra生活为您定制了专属设计方案，一生很长，要住的舒服一点～',
    url: brandThumbnail(),
  };
  ShareUtils.share(shareType, link, content, (isShared) => isShared && Toast.info('分享成功~'));
}
