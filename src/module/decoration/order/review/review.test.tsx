import { events } from '@kelvra/platform';
import { asked, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PageScope } from '@/component/page';
import PublishEvaluation from './PublishEvaluation';
import { publishReview } from './publishReview';
import { changeForm } from './reviewForm';

const CREATE = '/artComment/createArtComment';
const review = {
  orderId: 20010007,
  productId: 630261090,
  userStar: 5,
  userComment: '好',
  toShareOrderTag: false,
};
const picture = { uri: 'data:image/png;base64,iVBORw0KGgo=' };

test.each([{ text: '' }, { pictures: [] }])('the change %j clears the show-my-home option', (change) => {
  const form = { stars: 5, text: '好', pictures: [picture], isShared: true };
  expect(changeForm(form, { stars: 2 }).isShared).toBe(true);
  expect(changeForm(form, change).isShared).toBe(false);
});

test.each([
  ['stays open', Number.POSITIVE_INFINITY, [3]],
  ['closes during the first upload', 2, []],
])('a review with three pictures whose page %s', async (_, closingStep, posted) => {
  await startHost();
  const scope = new PageScope();
  const close = scope.attach();
  let steps = 0;
  await scope.write((step) => {
    const counted: typeof step = (pending) => {
      if (++steps === closingStep) close();
      return step(pending);
    };
    return publishReview(counted, review, [picture, picture, picture]);
  });
  expect((await asked(CREATE)).map(({ images }) => (images as string[]).length)).toEqual(posted);
});

test('a failed review can be sent again, and then reports through the review list', async () => {
  const host = await startHost();
  const [callBack, onRefresh] = [vi.fn(), vi.fn()];
  const listener = events.addListener('refreshOrderDetail', onRefresh);
  const params = {
    orderId: 20010007,
    data: [{ fidProduct: 630261090 }],
    fromName: 'OrderDetail-Evaluation',
    callBack,
  };
  await host.answers({ path: CREATE, status: 500, text: '' });
  const routes = await openScreen(PublishEvaluation, { params, others: ['EvaluationSuccess'] });
  const publish = () => page.getByRole('button', { name: '发表', exact: true }).click();
  await page.getByPlaceholder('你喜欢吗？').fill('好');
  await publish();
  await shows('发表失败');
  await publish();
  await eventually(() => expect(routes().map(({ routeName }) => routeName)).toEqual(['EvaluationSuccess']));
  expect(callBack).toHaveBeenCalledExactlyOnceWith(630261090);
  expect(onRefresh).toHaveBeenCalledOnce();
  listener.remove();
});
