import { worldPart } from '../World';

/** The card to which refunds go, by the id of its owner. */
export const boundCards = worldPart(
  ({ people: { resident } }) =>
    new Map([[resident.id, { cardNumber: '6222021001122334455', bankName: '工商银行' }]]),
);
