import { DAY } from '../dates';
import { cases } from '../designCase/cases';
import { Refusal } from '../endpoint';
import { houseOf, type Order } from '../order/orders';
import { changePrice } from '../order/payments';
import { canMove, hasReached, moveOrder } from '../order/stages';
import { demandsOf, TaskStatus } from '../submitDesign/demands';
import { type World, worldPart } from '../World';
import { type Change, checkDeliverable, type Selection } from './changes';
import { askedSolution, solutionInStyle } from './designs/solutions';
import { priceOf } from './prices';
import { upgradeRightsFor } from './upgradeRights';
import { type OrderedSolution, toOrdered, type Version, versionIdOf } from './Version';
import { checkRooms, keepVersion, nextVersion, numberedNext, orderedVersion, planOfOrder } from './versions';

export const PROTECTED_DAYS = 7;

/** The ordered price holds to the end of the last day even if the order is not paid. */
export const priceProtectionEnd = ({ orderedAt }: OrderedSolution) =>
  new Date(orderedAt + PROTECTED_DAYS * DAY).setHours(23, 59, 59, 999);

export function checkOrderable(world: World, order: Order, selection: Selection) {
  if (order.stage === 'cancelled') throw new Refusal('订单已取消');
  if (!hasReached(order.stage, 'deposited')) throw new Refusal('请先支付定金');
  if (hasReached(order.stage, 'signing')) throw new Refusal('您已提交签约，如需修改请联系专属小Kel管家');
  checkRooms(world, order, selection.rooms);
  checkDeliverable(world, selection);
}

/** By id. The owner first ordered the draft whose sofa has since left the shelf. */
const everOrdered = worldPart(() => new Set([versionIdOf(2)]));

export const wasOrdered = (world: World, { versionId }: Version) => everOrdered(world).has(versionId);

/** The only way in which an order gets a solution. What is not a saved version yet becomes one. */
export function orderSolution(world: World, order: Order, selection: Selection | Version): OrderedSolution {
  const isSaved = 'versionId' in selection && selection.orderId === order.orderId;
  const version = isSaved ? selection : nextVersion(world, order, selection);
  checkOrderable(world, order, version);
  if (!isSaved) keepVersion(world, version);
  if (canMove(order.stage, 'chooseSolution')) moveOrder(order, 'chooseSolution');
  const rights = upgradeRightsFor(order.gradeId, version);
  if (order.solution) everOrdered(world).add(order.solution.versionId);
  everOrdered(world).add(version.versionId);
  const solution = toOrdered(askedSolution(version.solutionId), version, Date.now(), rights);
  changePrice(world, order, '方案变更退款', () => {
    order.solution = solution;
  });
  return solution;
}

/** What is changed after the signing makes a new version too. What the upgrade rights pay stays as it was signed. */
export function reviseSolution(world: World, order: Order, title: string, added: readonly Change[]): void {
  const signed = orderedVersion(world, order);
  if (!order.solution || !signed) return;
  const { rooms, rights } = order.solution;
  const changes = [...order.solution.changes, ...added];
  const price = priceOf(world, rooms, changes);
  const version = { ...signed, ...numberedNext(world, order, signed.solutionId), changes, price };
  keepVersion(world, version);
  everOrdered(world).add(version.versionId);
  const { upItemAmount } = upgradeRightsFor(order.gradeId, version);
  const solution = { ...order.solution, versionId: version.versionId, changes, price };
  changePrice(world, order, title, () => {
    order.solution = { ...solution, rights: { ...rights, upItemAmount } };
  });
}

/** The styles of the demands that a designer has finished, newest first. */
const demandedStyles = (world: World, order: Order) =>
  demandsOf(world, order)
    .filter(({ status }) => status === TaskStatus.designed)
    .flatMap(
      ({ questions, dnaId }) =>
        questions.global?.dnaStyleId ?? cases.find((design) => design.dnaId === dnaId)?.style.id ?? [],
    )
    .map(Number);

/** What the designer makes for a house: a solution in each style that its owner asked for or likes. */
export function designedFor(world: World, order: Order) {
  const styleIds = [...demandedStyles(world, order), ...houseOf(world, order).styleIds];
  const liked = styleIds.length > 0 ? styleIds : [undefined];
  return [...new Set(liked.map((styleId) => solutionInStyle(planOfOrder(world, order), styleId)))];
}
