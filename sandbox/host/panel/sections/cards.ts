/*
 * Lists the test cards together with the ID and mobile number of the person on the phone. A row
 * without a value is left out, as the mobile number is while there is no session.
 */
import { idNumbers, testCards } from '../../../service/bankCard/banks';
import { h } from '../../page/h';
import { section } from '../section';

const rows = {
  Passes: testCards.passes,
  Declined: testCards.declined,
  'Low limit': testCards.lowLimit,
  Credit: testCards.credit,
};

export default section({
  title: 'Test cards',
  column: 'left',
  order: 90,
  read: ({ phone, session }) => ({ ID: idNumbers[phone.user], Mobile: session?.user.mobile }),
  render: ({ state }) =>
    Object.entries({ ...rows, ...state }).flatMap(([label, value]) =>
      value ? [h('label', {}, label, h('code', {}, value))] : [],
    ),
});
