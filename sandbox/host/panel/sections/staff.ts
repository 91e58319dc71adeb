/*
 * Offers what the current person can do on an order. `load` asks the service about the picked
 * order, or else the home's; `render` makes a switch of each action that has an `isOn` and a
 * button of the others. Running one goes through the host by its label and then reloads.
 */
import type { StaffOffer } from '../../../service/staffActions';
import { button, note, select, toggle } from '../controls';
import { section } from '../section';

type Action = StaffOffer['actions'][number];

/** The next step, then the other buttons, then the switches. */
const rank = ({ isNext, isOn }: Action) => (isNext ? 0 : isOn === undefined ? 1 : 2);

/** An order picked here holds until the home chooses another house or the person changes. */
let picked: { orderId: string; over: string } | undefined;

export default section({
  title: 'Staff',
  column: 'right',
  order: 10,
  async load({ phone: { user }, home, service }) {
    // Names the person and the home's order, such as `owner/17`. A pick remembers the pair it was
    // made over and is dropped once that differs.
    const over = `${user}/${home.orderId}`;
    if (picked?.over !== over) picked = undefined;
    return { over, ...(await service.staffOffer({ user, orderId: picked?.orderId ?? home.orderId })) };
  },
  render({ host, loaded: { over, orders, orderId, actions }, reload }) {
    const control = ({ label, isOn, isNext }: Action) => {
      const run = () =>
        host
          .staff(label, orderId)
          .catch((error: Error) => host.screen.toast?.(error.message))
          .then(reload);
      if (isOn !== undefined) return toggle(label, isOn, run);
      return Object.assign(button(label, run), isNext && { className: 'next' });
    };
    const choices = Object.fromEntries(
      orders.map(({ orderId, stage }) => [orderId, `${orderId} · ${stage}`]),
    );
    const pick = (orderId: string) => {
      // Set before the reload, because `load` reads it to choose the order.
      picked = { orderId, over };
      reload();
    };
    return [
      orders.length ? select('Order', choices, String(orderId), pick) : note('This person has no order.'),
      ...actions.toSorted((one, other) => rank(one) - rank(other)).map(control),
    ];
  },
});
