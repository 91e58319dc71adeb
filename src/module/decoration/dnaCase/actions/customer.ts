/*
 * Loads the customer, the house and the contract for the wizard's pages. Customer data goes into
 * the page and, as JSON, into the run's cache, from which later pages read it without a request.
 * The house decides two flags of the run: whether its data is still incomplete and, through a
 * second request, whether a scheme may be selected.
 */
import { Toast } from 'dovra-design';
import { DURATION } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import { readJson } from '@/component/common/utils/readJson';
import type { ChangingPage } from '@/component/page';
import { type Id, payloadOf } from '@/services';
import { HouseInfoService } from '../../house/HouseInfoService';
import { ProgramOrderService } from '../../order/ProgramOrderService';
import { ProductProgramService } from '../api/ProductProgramService';
import { CaseWizardCache, readEntry } from '../CaseWizardCache';
import type { CustomerInfo } from '../types';
import type { HouseTypeInfo } from './HouseTypeInfoAction';
import type { RunPage } from './LoadingPage';
import { SELECT_LIMITED } from './schemeLoads';

interface CustomerState {
  userInfo?: CustomerInfo;
  adviserMobileNum?: string;
  adviserMobileName?: string;
}

/**
 * The callback is optional, so a page without a loading display can use the same loads.
 */
interface WaitingPage extends Pick<RunPage, 'run'> {
  updateLoadingStatus?(isLoading: boolean): void;
}

export async function getUserInfo(page: RunPage<CustomerState>, customerHouseId?: Id | null) {
  const { code, obj } = await ProductProgramService.getUserInfo.send({
    customerHouseId: customerHouseId ?? '',
  });
  if (code !== 1) return;
  // The request succeeded but found no customer: the user is told, and both the cache and the page
  // keep what they had.
  if (!obj) return void Toast.info('用户信息为空', DURATION.LENGTH_SHORT);
  CaseWizardCache.saveUserInfo(page.run, JSON.stringify(obj));
  page.setState({
    userInfo: obj,
    adviserMobileNum: obj.adviserMobileNum ?? '',
    adviserMobileName: obj.adviserMobileName ?? '',
  });
}

/**
 * Finds something only after `getUserInfo` has stored a customer in the same run; otherwise the
 * page stays unchanged.
 */
export function getLocalUserInfo(page: RunPage<{ dataUserInfo?: CustomerInfo; customerHouseId?: Id }>) {
  const dataUserInfo = readEntry<CustomerInfo>(CaseWizardCache.getUserInfo, page.run);
  if (dataUserInfo) page.setState({ dataUserInfo, customerHouseId: dataUserInfo.customerHouseId });
}

const TYPED_ADDRESS = 2;
const addressFields = ['province', 'city', 'community', 'buildNo', 'unitNo', 'roomNo', 'area'];

/**
 * A house with a typed address needs just the seven address fields, each non-empty. Any other
 * house is judged by its own fields, where '' and -1 count as unset, as does 0 for `houseTypeId`
 * alone: `roomNo` 0 passes, `houseTypeId` 0 does not.
 */
function isComplete(house: HouseTypeInfo): boolean {
  const typed = readJson<Record<string, unknown>>(house.buildingInfo);
  if (typed?.type === TYPED_ADDRESS) return addressFields.every((field) => typed[field]);
  const { customerName, handoverDate, zoneId, houseTypeId, roomNo, unitNo, buildingNo } = house;
  const isSet = (value: unknown) => !['', '-1'].includes(String(value));
  return (
    [customerName, handoverDate, zoneId, houseTypeId, roomNo, unitNo, buildingNo].every(isSet) &&
    String(houseTypeId) !== '0'
  );
}

export async function getUserSpecificProgramEazy(
  page: WaitingPage,
  houseProjectId?: Id,
  customerHouseId?: Id,
) {
  const { code, obj } = await ProductProgramService.getUserSpecificProgram.send({
    houseProjectId,
    customerHouseId,
  });
  // Selection is barred only by an explicit limit, so a successful answer without a payload allows
  // it. A failed one keeps the former value.
  if (code === 1) page.run.update({ isCanSelect: obj?.selectLimitFlag !== SELECT_LIMITED });
  page.updateLoadingStatus?.(false);
}

export async function queryHouseInfoById(
  page: ChangingPage<{ houseInfoObj?: HouseTypeInfo }> & WaitingPage,
  customerHouseId: Id,
) {
  const { code, obj: house } = await HouseInfoService.queryHouseInfoById.send({ customerHouseId });
  // A successful answer without a house also counts as incomplete, while a failed request leaves
  // the flag alone.
  if (code === 1) page.run.update({ isNeedGoApartment: !house || !isComplete(house) });
  if (code === 1 && house) {
    page.setState({ houseInfoObj: house });
    // A `buildingId` of -1 skips the second request. Otherwise that request ends the loading
    // status itself, which is why this branch returns before the call below.
    if (String(house.buildingId) !== '-1')
      return getUserSpecificProgramEazy(page, house.buildingId ?? undefined, customerHouseId);
  }
  page.updateLoadingStatus?.(false);
}

export async function getPayContract(page: ChangingPage<{ pdfUrl?: string }>) {
  const templates = payloadOf(await ProgramOrderService.queryPayContract.send(null))?.contractTemplateList;
  // The first template of the service contract type is taken; without one the page keeps its
  // `pdfUrl`.
  const contract = templates?.find(({ type }) => type === Code.service_contract);
  if (contract) page.setState({ pdfUrl: contract.filePath });
}
