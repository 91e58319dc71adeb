import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { housesOf } from '../house/houses';
import { worldPart } from '../World';

/** Cards by the ids of their owners. */
const cards = worldPart(
  ({ people: { resident } }) =>
    new Map([[resident.id, { cardNumber: '6222021001122334455', bankName: '工商银行' }]]),
);

const handlers: Handlers = {
  /** Without a card it tells whose name the card must bear: that of the contract. */
  '/bankCard/getBankCardDetail': (_, call) => ({
    name: housesOf(call)[0]?.customerName ?? '',
    cardNumber: '',
    bankName: undefined,
    ...cards(call.world).get(call.user.id),
  }),
};

export default feature({ handlers });
