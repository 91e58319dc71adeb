/*
 * Binds a bank card to a user in steps: the card is checked, a code is sent, and the right code
 * stores the card. Sending and confirming both run checkHolder, whose target ties the code to the
 * mobile, the purpose and the card number. Cards are stored by user id, so a later binding
 * replaces the earlier one.
 */
import { type SmsTarget, sendSms, verifySms } from '../account/sms';
import { type Call, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { BodyOf, Handlers } from '../handlers';
import { boundCards } from './cards';
import { bankOf, checkIdNumber, checkName, holderName } from './checks';
import { links } from './links';

/** A code binds only the card that it was sent for. */
function checkHolder(body: BodyOf<'/bankCard/checkUserSendSmsCode'>, call: Call): SmsTarget {
  bankOf(body.cardNumber);
  checkName(call, body.name);
  checkIdNumber(call, body.cardNo);
  if (text(body.mobile) !== call.user.mobile) throw new Refusal('该手机号与Tavora订单预留的手机号不一致');
  return { mobile: call.user.mobile, kind: 'bankCard', subject: text(body.cardNumber) };
}

/**
 * The stored card is spread last in getBankCardDetail, so its number and bank replace the blank
 * defaults.
 */
const handlers: Handlers = {
  '/bankCard/getBankCardDetail': (_, call) => ({
    name: holderName(call),
    cardNumber: '',
    bankName: undefined,
    ...boundCards(call.world).get(call.user.id),
  }),
  '/bankCard/checkCard': ({ cardNumber, name }, call) => {
    checkName(call, name);
    return { bankName: bankOf(cardNumber).bankName };
  },
  '/bankCard/checkUserSendSmsCode': (body, call) => {
    sendSms(call.world, checkHolder(body, call));
  },
  '/bankCard/checkPhoneCode': (body, call) => {
    // The client sends the whole form again, and it is checked again. Another card number than the
    // code was sent for makes another subject.
    verifySms(call.world, checkHolder(body, call), body.code);
    const { bankName } = bankOf(body.cardNumber);
    boundCards(call.world).set(call.user.id, { cardNumber: text(body.cardNumber), bankName });
  },
};

export default feature({ handlers, links });
