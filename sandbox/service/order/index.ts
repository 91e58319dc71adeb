import { feature } from '../feature';
import { logistics } from './logistics';
import { payments } from './payments';

export default feature({ handlers: [payments, logistics] });
