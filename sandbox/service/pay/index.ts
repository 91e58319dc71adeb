import { feature } from '../feature';
import { cardPayments } from './cardPayments';
import { cashier } from './cashier';
import { gateway } from './gateway';
import { houseLists } from './houseLists';
import { links } from './links';
import { records } from './records';
import { staffActions } from './staffActions';

export default feature({
  handlers: [cardPayments, cashier, houseLists, records],
  routes: { '/gateway': gateway },
  links,
  staffActions,
});
