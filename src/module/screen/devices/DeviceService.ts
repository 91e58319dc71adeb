import { ask, type Id, listOf, orNone } from '@/services';
import { type ScreenCode, UserScreenApi } from '../service/api';

export interface BindRequest extends ScreenCode {
  isAdmin: boolean;
  bindType?: number;
}

export const DeviceService = {
  async queryScreenList() {
    const { list } = await orNone(ask(UserScreenApi.queryScreenList, { pageSize: 100, pageNo: 1 }), {});
    return listOf(list);
  },

  updateScreenAuthor: (bindId: Id) =>
    ask(UserScreenApi.updateScreenAuthor, { bindId, status: 1 }, { mayBeEmpty: true }),

  /** Without `userId` it ends the user's own binding. */
  deleteScreen: (facilityId: Id, userId?: Id) =>
    ask(UserScreenApi.deleteScreen, { facilityId, userId }, { mayBeEmpty: true }),

  /** `name` is the screen's for an administrator, the user's own for a member. */
  async bindScreen({ macId, productId, bindType, isAdmin }: BindRequest, name: string) {
    const body = {
      macId,
      productId,
      bindType,
      ...(isAdmin ? { facilityName: name } : { userNikeName: name }),
    };
    const binding = await ask(UserScreenApi.addOrUpdateScreen, body, { mayBeEmpty: true });
    return binding?.bindState;
  },

  async findBinding(macId: string) {
    const screen = (await DeviceService.queryScreenList()).find((each) => each.macId === macId);
    return screen && { result: screen.bindState };
  },

  queryScreenInfo: (code: ScreenCode) => ask(UserScreenApi.queryScreenInfo, code),

  queryUserDevice: (deviceId: Id) => ask(UserScreenApi.queryUserDevice, { deviceId }),
};
