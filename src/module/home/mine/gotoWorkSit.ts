import { Toast } from 'dovra-design';
import { warn } from 'pre_box';
import { failText, UrlDispatcher, UserSession } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { store } from '../store';
import '../feed/model/homeModel';

/** Opens the work site of the user's only house; a user with several chooses one at `url`. */
export async function gotoWorkSit(url: string): Promise<void> {
  const { houseList, orderId } = store.getState().homeModel;
  if (houseList.length !== 1 || !orderId) {
    UrlDispatcher.push(url);
    return;
  }
  try {
    const { startWork, orderSaleType } = await UserSession.getOrderDeliver({ orderId });
    const progress = orderSaleType === 1 ? 'SoftProgressPage' : 'HardProgressPage';
    const params = { localFrom: 'UserHomePage', orderId };
    UrlDispatcher.push(
      startWork ? routeLink('decoration', progress, params) : routeLink('user', 'MyPlantPage', params),
    );
  } catch (error) {
    warn('The work site was not opened:', error);
    Toast.info(failText(error));
  }
}
