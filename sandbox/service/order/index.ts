import { feature } from '../feature';
import { logistics } from './logistics';
import { payments, receivePayment } from './payments';

export default feature({
  handlers: payments,
  undeclaredHandlers: [logistics, { '/payments': receivePayment }],
});
