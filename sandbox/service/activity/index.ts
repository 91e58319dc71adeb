import { number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder, orders } from '../order/orders';
import { validPromotions } from '../order/price';
import { stages } from '../order/stages';
import { activityStepsAddress } from '../pictures/address';
import { sizeOf } from '../pictures/sizeOf';
import { localActivities } from '../promotion/localActivities';
import { coverOf, findOffer, joinPromotions } from '../promotion/promotions';
import type { SampleLinks } from '../sampleLinks';

function picturesOf(id: number): string[] {
  const offer = findOffer(id);
  if (offer)
    return [coverOf(offer), activityStepsAddress('确认装修方案', '请专属小Kel管家为订单报名', offer.rule)];
  const local = localActivities.find(({ activityId }) => activityId === id);
  if (!local) throw new Refusal('活动不存在');
  return [
    local.headBanner.imgUrl,
    activityStepsAddress('联系专属小Kel管家预约', `前往${local.cities.join('、')}的门店`, local.rule),
  ];
}

function banner(imgUrl: string) {
  const { width, height } = sizeOf(decodeURIComponent(imgUrl.replace('picture://', '')));
  return { imgUrl, ratioWH: width / height };
}

const handlers: Handlers = {
  '/promotion/queryEffectiveActivityById': ({ activityId }, { world, visitor }) => ({
    activity: {
      banners: picturesOf(number(activityId)).map(banner),
      orders: orders(world)
        .filter(({ ownerId }) => ownerId === visitor?.id)
        .map(({ orderId, stage }) => ({ orderId, state: stages[stage].orderStatus })),
    },
  }),
  '/promotion/participateActivityByOrderId': ({ orderId, activityId }, call) => {
    const order = askedOrder(call, orderId);
    const offer = findOffer(number(activityId));
    if (!offer) throw new Refusal('该活动需到店参加');
    joinPromotions(call.world, order, [...new Set([...(validPromotions(order)?.codes ?? []), offer.code])]);
  },
};

/** A failed request leaves these pages empty under their title. */
const allows = ['blank page'];

const links: SampleLinks = [
  { link: 'rn://decoration/MarketingActivityPage', allows },
  {
    link: 'rn://decoration/MarketingActivityPage?action=availableActivity&orderId=10015004',
    user: 'landlord',
    allows,
  },
  { link: 'rn://decoration/MarketingActivityDetailPage?activityId=311&orderId=10013633', allows },
  'rn://decoration/JoinActivitySuccessPage',
  'rn://decoration/RightsActivityPage',
];

export default feature({ handlers, links });
