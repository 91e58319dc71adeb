/*
 * Takes a customer from a choice of designs to an order: saving a version, previewing the
 * contract, signing, and ordering mixed rooms from a draft. Saving and signing both compare the
 * posted price with the one computed here before they change anything. The preview and the signing
 * share `versionToSign`, so both refuse for the same reasons. The draft route has no saved version
 * and passes its rooms and changes straight to `orderSolution`.
 */
import { type Call, Refusal } from '../endpoint';
import type { BodyOf, Handlers } from '../handlers';
import { askedHouse } from '../house/houses';
import { askedOrder, orderOf } from '../order/orders';
import { moveOrder } from '../order/stages';
import { isPaidInFull } from '../order/whole/moves';
import { checkOrderable, orderSolution, PROTECTED_DAYS } from './orderSolution';
import { checkPostedPrice } from './prices';
import { idsOf, readDraftChanges, readVersionRooms } from './requests';
import { upgradeRightsFor } from './upgradeRights';
import { askedVersion, keepVersion, nextVersion } from './versions';
import { canStillChange } from './views/detail';
import { contractTemplate } from './views/documents';

const ALREADY_CHOSEN = 1048580;

function versionToSign(body: BodyOf<'/solutionVersionOrder/createFamilyOrder'>, call: Call) {
  const order = askedOrder(call, body.orderNum);
  const version = askedVersion(call, body.solutionId, body.solutionVersionId, order);
  // This comes before the price check, so a version that cannot be ordered is refused for that
  // reason even if its price is wrong too.
  checkOrderable(call.world, order, version);
  checkPostedPrice(body.solutionVersionPrice, version.price);
  return { order, version };
}

export const signingHandlers: Handlers = {
  '/solutionVersion/addSolutionVersion': (body, call) => {
    const { world, user } = call;
    const order = askedOrder(call, body.orderNum);
    if (!canStillChange(order)) throw new Refusal('当前订单已不能修改方案');
    const { solutionId, rooms, ...parent } = askedVersion(
      call,
      body.solutionId,
      body.solutionVersionId,
      order,
    );
    // The changes are those of this request alone; the parent's are not merged in. Only its heated
    // rooms carry over, when no record posts a room list.
    const { changes, heatedRooms = parent.heatedRooms } = readVersionRooms(world, body.roomList);
    const version = nextVersion(world, order, {
      solutionId,
      rooms,
      changes,
      heatedRooms,
      savedBy: user.nickName,
    });
    // The version is complete but not yet kept, so a refusal here leaves nothing saved.
    checkPostedPrice(body.solutionVersionPrice, version.price);
    keepVersion(world, version);
    return version.versionId;
  },

  '/solutionVersionOrder/queryPreSignInfo': (body, call) => {
    const { order, version } = versionToSign(body, call);
    const { rightAmount } = upgradeRightsFor(order.gradeId, version);
    return {
      contractAmount: version.price,
      serviceContractName: '《置家服务合同》',
      serviceContractUrl: contractTemplate(call.world, order, version),
      preSignInfoList: [
        `提交后方案总价保价${PROTECTED_DAYS}天，请在保价期内完成支付`,
        '已付定金将抵作合同款',
        ...(rightAmount ? [`支付时Kel升级权益将抵扣${rightAmount}元`] : []),
        '如须修改签约方案，请联系专属小Kel管家',
      ],
    };
  },

  '/solutionVersionOrder/createFamilyOrder': (body, call) => {
    const { order, version } = versionToSign(body, call);
    // The order moves on only after this call returns, so a refusal leaves it at its stage.
    orderSolution(call.world, order, version);
    moveOrder(order, 'prepareContract');
    return {
      signInfoList: [
        '置家服务合同已生成，可在“我的合同”中查阅',
        '付清合同款并确认清单后，我们将为您安排开工',
      ],
      downCount: PROTECTED_DAYS,
      allMoney: isPaidInFull(call.world, order) ? 1 : 0,
    };
  },

  '/programOrder/v5/createFamilyOrder': (body, call) => {
    const order = orderOf(call.world, askedHouse(call, body.customerHouseId));
    // An order holds one solution, so a second draft is refused with a code of its own besides the
    // message.
    if (order.solution) throw new Refusal('您已选择方案，请先取消原方案', ALREADY_CHOSEN);
    orderSolution(call.world, order, { rooms: idsOf(body.roomIds), changes: readDraftChanges(body) });
    return { orderId: order.orderId };
  },
};
