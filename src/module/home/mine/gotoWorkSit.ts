import { warn } from 'pre_box';
import { UrlDispatcher, UserSession } from '@/services';
import { store } from '../store';

const ofOrder = (page: string, orderId: string | number) =>
  `rn://${page}?localFrom=UserHomePage&orderId=${orderId}`;

/** Opens the work site of the user's only house; who has several chooses one at the given address. */
export async function gotoWorkSit(url: string): Promise<void> {
  const { houseList, orderId } = store.getState().homeModel;
  if (houseList.length !== 1 || !orderId) {
    UrlDispatcher.push(url);
    return;
  }
  try {
    const { startWork, orderSaleType } = await UserSession.getOrderDeliver<{
      startWork: boolean;
      orderSaleType: number;
    }>({ orderId });
    const progress = orderSaleType === 1 ? 'decoration/SoftProgressPage' : 'decoration/HardProgressPage';
    UrlDispatcher.push(ofOrder(startWork ? progress : 'user/MyPlantPage', orderId));
  } catch (error) {
    warn('The work site was not opened:', error);
  }
}
