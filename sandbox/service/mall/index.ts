/*
 * Joins the mall's handlers and sample links into one feature, with the cart page's requests
 * passed separately as undeclared.
 */
import { feature } from '../feature';
import { browse } from './browse';
import { cart, cartPage } from './cart';
import { details } from './details';
import { links } from './links';

export default feature({ handlers: [browse, details, cart], undeclaredHandlers: cartPage, links });
