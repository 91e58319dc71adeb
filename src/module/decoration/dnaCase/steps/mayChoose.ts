import { Toast } from 'dovra-design';
import { getUserSpecificProgramEazy } from '../actions/customer';
import type { WizardPage } from './WizardPage';

/** Asks at the start of a road, since the service would refuse only its last step. Tells the person why not. */
export async function mayChoose(page: WizardPage): Promise<boolean> {
  const { buildingId, customerHouseId } = page.run.state;
  await getUserSpecificProgramEazy(page, buildingId ?? undefined, customerHouseId ?? undefined);
  const isFree = page.run.state.isCanSelect !== false;
  if (!isFree && page.scope.isOpen) Toast.info('该房屋已选定方案，或尚未支付定金，暂不能选择方案');
  return isFree;
}
