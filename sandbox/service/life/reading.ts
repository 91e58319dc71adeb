import type { User } from '../account/people';
import { daysAgo } from '../dates';
import { type World, worldPart } from '../World';
import { type Article, articles } from './articles';

export interface Mark {
  userId: number;
  article: Article;
  at: number;
}

type Kind = 'viewed' | 'collected' | 'praised';

/** Who did what with which article, newest first. */
const marks = worldPart<Record<Kind, Mark[]>>(({ people }) => {
  const seed = (places: number[]) =>
    places.map((place, index) => ({
      userId: people.owner.id,
      article: articles[place],
      at: daysAgo(1 + Math.floor(index / 2), 21 - index),
    }));
  return { viewed: seed([3, 7, 5, 9, 11]), collected: seed([3, 9]), praised: seed([3]) };
});

/** Readings of this world by article, those of visitors too. */
export const viewCounts = worldPart(() => new Map<Article, number>());

export const marksOn = (world: World, kind: Kind, article: Article) =>
  marks(world)[kind].filter((mark) => mark.article === article);

export const hasMark = (world: World, kind: Kind, article: Article, user?: User) =>
  marksOn(world, kind, article).some(({ userId }) => userId === user?.id);

export function removeMark(world: World, kind: Kind, article: Article, user: User): void {
  const all = marks(world);
  all[kind] = all[kind].filter((mark) => mark.article !== article || mark.userId !== user.id);
}

export function addMark(world: World, kind: Kind, article: Article, user: User): void {
  removeMark(world, kind, article, user);
  marks(world)[kind].unshift({ userId: user.id, article, at: Date.now() });
}

/** The articles that a person has read, each once, the latest first. */
export const viewedArticles = (world: World, user: User) =>
  marks(world).viewed.filter(({ userId }) => userId === user.id);

/** The articles that a person has collected, the latest first. */
export const collectedArticles = (world: World, user: User) =>
  marks(world).collected.filter(({ userId }) => userId === user.id);
