/*
 * Gives sample links into the bank card pages. The three pages for adding a card take their data
 * from the link, each a larger part of the same sample than the one before.
 */
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { idNumbers, testCards } from './banks';

const card = { userName: '沈知远', bankName: '招商银行', cardNumber: testCards.passes };
const allows = ['never ends loading'];

export const links: SampleLinks = [
  { link: 'rn://decoration/MyBankPage?localFrom=UserHomePage', allows },
  { link: 'rn://decoration/MyBankPage', user: 'resident', allows },
  jsonLink('decoration/AddBankCardPage', { userName: card.userName }),
  jsonLink('decoration/CheckInfoPage', card),
  jsonLink('decoration/CheckPhonePage', { ...card, mobile: '13800138001', cardNo: idNumbers.owner }),
];
