/*
 * Keeps each world's posts and turns shared reviews of goods into posts whenever the list is read.
 * There is no event for a new review, so it shows up at the next call of posts().
 */
import { goodsOrders } from '../goodsOrder/goodsOrders';
import { type World, worldPart } from '../World';
import { type Post, seedPosts } from './postSeeds';

const state = worldPart(({ people }) => ({ posts: seedPosts(people), postedReviews: new WeakSet<object>() }));

export function addPost(
  world: World,
  post: Omit<Post, 'shareOrderId' | 'praiseCount' | 'praisedBy' | 'comments'>,
): void {
  state(world).posts.unshift({
    shareOrderId: world.newId(),
    praiseCount: 0,
    praisedBy: [],
    comments: [],
    ...post,
  });
}

/** Posts, topics and stories, newest first. A review that its writer wanted shared becomes a post, once. */
export function posts(world: World): Post[] {
  const { posts, postedReviews } = state(world);
  for (const { ownerId, lines } of goodsOrders(world)) {
    const writer = Object.values(world.people).find(({ id }) => id === ownerId);
    for (const { review } of lines) {
      // Reviews are remembered by object, so a replaced review object would be posted again. One
      // not yet shared stays unmarked and can still follow later.
      if (!writer || !review?.isShared || postedReviews.has(review)) continue;
      postedReviews.add(review);
      addPost(world, { writer, text: review.text, pictures: review.images, at: review.at });
    }
  }
  return posts.toSorted((one, other) => other.at - one.at);
}
