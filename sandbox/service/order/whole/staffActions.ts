/*
 * Offers staff the actions that fit an order's current stage and traits. Conditions are checked
 * when the list is built, so it has to be built again after an action has run.
 */
import { pushNews } from '../../feed/push';
import type { StaffActions } from '../../staffActions';
import { book, INTEREST } from '../ledger';
import type { Order } from '../orders';
import { canMove, hasReached, moveOrder } from '../stages';
import type { OrderTraits } from '../traits';
import { stateOf } from './facts';
import { cancelAndRefund } from './moves';

/**
 * Replaces the traits object: the given traits win and the others stay. Copies taken earlier keep
 * the old values.
 */
function mark(order: Order, traits: OrderTraits) {
  order.traits = { ...order.traits, ...traits };
}

export const wholeOrderActions: StaffActions = ({ world, order }) => {
  if (!order) return [];
  const { stage, traits = {} } = order;
  const noteInterest = () => {
    book(world, { ...INTEREST, orderId: order.orderId, userId: order.ownerId });
    moveOrder(order, 'showInterest');
  };
  const cancel = () => {
    cancelAndRefund(world, order);
    pushNews(world, order, 1);
  };
  // An action that does not apply leaves false in its place.
  return [
    stateOf(order) === 0 && {
      label: 'Contact the customer',
      isNext: true,
      // Moves the displayed state from 0 to 1 without changing the stage, which stays created.
      run: () => mark(order, { isUncontacted: false }),
    },
    stateOf(order) === 1 && {
      label: 'Record the customer’s interest',
      run: noteInterest,
    },
    hasReached(stage, 'signed') &&
      !traits.hasIncrements && {
        label: 'Add and remove items',
        // Setting the trait also withdraws this action from the next list.
        run: () => mark(order, { hasIncrements: true }),
      },
    canMove(stage, 'cancel') && { label: 'Cancel the order and refund it', run: cancel },
    {
      label: 'Placed by staff',
      isOn: Boolean(traits.isValet),
      run: () => mark(order, { isValet: !traits.isValet }),
    },
  ];
};
