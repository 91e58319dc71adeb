import { ledger } from '../order/ledger';
import { jsonLink, type SampleLink, type SampleLinks } from '../sampleLinks';
import type { World } from '../World';

const FINANCED_ORDER = 10012987;

/** After a failure these pages show their loading picture until its time limit. */
const waits = (link: SampleLink['link']): SampleLink => ({ link, allows: ['never ends loading'] });

/** It waits for the booking first, which goes by, and has no way back but its own button. */
const payResult = (query: string): SampleLink => ({
  link: `rn://decoration/OptPayResultPage?${query}`,
  allows: ['never ends loading', '0 ways back', 'recovers by half: without "支付结果确认中'],
});

export function links(world: World): SampleLinks {
  const [, card, loan, refund] = ledger(world).filter(({ orderId }) => orderId === FINANCED_ORDER);
  return [
    'rn://decoration/OptPayOrderPage?orderId=10014210&customerHouseId=7003',
    'rn://decoration/OptPayOrderPage?orderId=10013633',
    { link: 'rn://decoration/OptPayOrderPage?orderId=10015034', user: 'landlord' },
    `rn://decoration/OptPayOrderPage?orderId=${FINANCED_ORDER}`,
    'rn://decoration/AddBankPage?orderId=10014210&inputMoney=10000&type=1&orderState=1&gradeId=0',
    waits('rn://decoration/LimitInfoPage'),
    payResult(`orderId=${FINANCED_ORDER}&isSuccess=true&gradeId=2`),
    payResult('orderId=10013633&isSuccess=true'),
    payResult('orderId=10013633&isSuccess=false'),
    jsonLink('decoration/ComResultPage', {
      title: '申请成功',
      tip: '置家顾问稍后会与您联系，',
      tip2: '您也可以直接联系置家顾问',
      adviserMobileNum: '13900139000',
      orderId: 10013633,
    }),
    `rn://decoration/PayDetailPage?orderId=${FINANCED_ORDER}`,
    ...[card, loan, refund].map(({ id }) => waits(`rn://decoration/PayIndexDetailPage?orderId=${id}`)),
    waits('rn://decoration/PayRecordPage?localFrom=UserHomePage'),
    'rn://decoration/MyEContractPage?localFrom=UserHomePage',
    waits('rn://decoration/MyRightsListPage?localFrom=UserHomePage'),
  ];
}
