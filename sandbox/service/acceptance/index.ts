import { number, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import type { SampleLinks } from '../sampleLinks';
import { awaitsReview, reviews } from './reviews';

const complaints = ['工期延误', '做工粗糙', '沟通不及时', '现场脏乱', '与效果图不符'];
const praise = ['准时交付', '做工精细', '师傅很负责', '工地整洁', '效果还原度高', '省心省力'];
const labels = [...complaints, ...praise].map((name, index) => ({
  id: index + 1,
  name,
  kind: index < complaints.length ? 1 : 2,
}));

const handlers: Handlers = {
  '/deliveryComment/labels': ({ orderId }, call) => {
    askedOrder(call, orderId);
    return { labels };
  },
  '/deliveryComment/comment': (body, call) => {
    const order = askedOrder(call, body.orderId);
    const score = number(body.score);
    const comment = text(body.comment);
    if (!awaitsReview(call.world, order)) throw new Refusal('该订单当前不能点评');
    if (!comment || score < 1 || score > 5) throw new Refusal('请填写评分和点评');
    const labelIds = Array.isArray(body.labelIds) ? body.labelIds.map((id) => number(id)) : [];
    reviews(call.world).set(order.orderId, { score, comment, labelIds });
  },
};

const links: SampleLinks = (['CommentPage', 'CommentSuccessPage', 'CommentFalePage'] as const).map(
  (route) => ({
    link: `rn://decoration/${route}?orderId=10009871&urlType=rn`,
    user: 'resident',
  }),
);

export default feature({ handlers, links });
