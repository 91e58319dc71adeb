/** Behind the address of a world: where the shop at the outside mall begins. */
export const shopHome = 'shop/v2/home/kelvra?kdt_id=2068&scan=3&from=kdt&shopAutoEnter=1&redirect_count=1';
export const shopOrders = 'shop/wsctrade/order/list?kdt_id=2068&type=all';
