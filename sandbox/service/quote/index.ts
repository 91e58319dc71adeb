/*
 * Prices decoration packages for a floor area and counts the quotes given. The area comes from the
 * request or from a house, passes a range check and is then multiplied by the rates of the first
 * few design cases. Each successful quote adds its day to a list kept per world; that list
 * supplies both the quote's id and today's part of the public counter.
 */
import { dayText } from '../dates';
import { cases } from '../designCase/cases';
import { type Call, number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { BodyOf, Handlers } from '../handlers';
import { areaOf, housesOf } from '../house/houses';
import { askedOrder, houseOf } from '../order/orders';
import { posterAddress } from '../pictures/address';
import { worldPart } from '../World';

type QuoteBody = BodyOf<'/decorationQuotation/queryQuotePrice'>;

/** The day of each quote. */
const quotes = worldPart((): string[] => []);

/**
 * Starting value of the counter, to which only today's quotes are added, so with three of them it
 * shows 1289.
 */
const OTHER_OWNERS = 1286;
const PACKAGES = 6;
const SOFT_SHARE = 0.55;
/** Yuan on top of the price by area. */
const roomPrices = { chamber: 2000, hall: 1500, kitchen: 6000, toilet: 5000, balcony: 1200 };

/** Without an area the quote is for the order's house, or else the owner's first. */
function askedArea({ area, orderNum }: QuoteBody, call: Call): number {
  const house = orderNum ? houseOf(call.world, askedOrder(call, orderNum)) : housesOf(call)[0];
  // An area that reads as negative gives way to the house's own. With no house it goes on
  // unchanged to the range check.
  const size = number(area, -1) < 0 && house ? areaOf(house) : number(area);
  // Both limits are allowed values.
  if (size < 10 || size > 2000) throw new Refusal('暂只支持10至2000㎡的房屋报价');
  return size;
}

function packagesFor(area: number, body: QuoteBody) {
  // Three chambers and two toilets add 3 * 2000 + 2 * 5000 = 16000. A negative count adds nothing
  // instead of lowering the price.
  const rooms = Object.entries(roomPrices).reduce(
    (sum, [room, price]) => sum + price * Math.max(0, number(body[room as keyof typeof roomPrices])),
    0,
  );
  return cases
    .slice(0, PACKAGES)
    .map((design, index) => {
      // Among six packages these are indexes 1 and 4. They cost 55% of the price by area and leave
      // out the room surcharge.
      const isSoftOnly = index % 3 === 1;
      const price = isSoftOnly ? design.price * area * SOFT_SHARE : design.price * area + rooms;
      return {
        dnaId: design.dnaId,
        dnaName: design.title.split(' · ')[0],
        styleName: design.style.name,
        headImgUrl: design.pictures[0],
        praiseNum: design.praiseCount,
        dnaType: isSoftOnly ? 1 : 0,
        dnaExpectPrice: Math.round(price / 100) * 100,
      };
    })
    .sort((a, b) => a.dnaExpectPrice - b.dnaExpectPrice);
}

const handlers: Handlers = {
  '/decorationQuotation/queryQuotePriceInfo': (_, { world }) => ({
    quotePriceCount: OTHER_OWNERS + quotes(world).filter((day) => day === dayText(Date.now())).length,
    imageUrl: posterAddress('poster', 'cream-living', '装修要花多少钱', '填好面积和户型#10秒算出你家的预算'),
  }),
  '/decorationQuotation/queryQuotePrice': (body, call) => {
    // Pricing comes before the push, so a refused area is not counted. Since push returns the new
    // length, the first quote gets id 60001, and the ascending sort makes the first package the
    // minimum.
    const quotePriceDetail = packagesFor(askedArea(body, call), body);
    return {
      quotePriceId: 60_000 + quotes(call.world).push(dayText(Date.now())),
      minDnaExpectPrice: quotePriceDetail[0].dnaExpectPrice,
      quotePriceDetail,
    };
  },
};

export default feature({
  handlers,
  links: ['rn://decoration/DecorationQuotePage', 'rn://decoration/QuoteDecorationPage'],
});
