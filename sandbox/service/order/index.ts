/*
 * Joins the payment and whole-home handlers, links and staff actions into one feature, with
 * `/payments` registered apart as an undeclared handler.
 */
import { feature } from '../feature';
import { payments, receivePayment } from './payments';
import { wholeOrderHandlers } from './whole/handlers';
import { wholeOrderLinks } from './whole/links';
import { wholeOrderActions } from './whole/staffActions';

export default feature({
  handlers: [payments, wholeOrderHandlers],
  links: wholeOrderLinks,
  staffActions: wholeOrderActions,
  undeclaredHandlers: { '/payments': receivePayment },
});
