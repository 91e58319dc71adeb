/*
 * Arranges the articles for display: which categories they belong to, who wrote them, which have
 * sound or film, and how their page is put together. Nearly everything follows from an article's
 * place in the articles array, so nothing here changes while the program runs. Handlers first turn
 * an id into an article and then pass that object to the other functions.
 */
import type { LifeArticleItem } from '@/shared/life/records';
import { cases } from '../designCase/cases';
import { number, Refusal } from '../endpoint';
import { type Article, articles } from './articles';
import { articleTexts } from './texts';

/**
 * Places are indexes into articles, and an article may stand in several categories. Each place
 * listed for category 6 needs an entry in films, by article id: place 9 is 5010.
 */
export const categories = [
  { categoryId: 1, categoryName: '业主故事', icon: 'MY_FAMILY', sortMode: 1, places: [0, 10, 12, 6, 8] },
  {
    categoryId: 2,
    categoryName: '装修攻略',
    icon: 'DESION_PROGRAM',
    sortMode: 2,
    places: [1, 3, 4, 7, 9, 11, 13],
  },
  { categoryId: 3, categoryName: '家居美学', icon: 'ART_GALLERY', sortMode: 2, places: [2, 5, 8, 7] },
  { categoryId: 6, categoryName: '视频看家', icon: 'MY_PAINTED_SCREEN', sortMode: 1, places: [0, 1, 9, 12] },
].map(({ places, ...category }) => ({ ...category, articles: places.map((place) => articles[place]) }));

const authors = [
  { penName: '苏禾', introduce: '家居专栏作者', headUrl: 'picture://face/woman-suhe' },
  { penName: '陆一鸣', introduce: '室内设计师', headUrl: 'picture://face/man-luyiming' },
  { penName: '阿栗', introduce: '整理收纳师', headUrl: 'picture://face/woman-ali' },
];

const films: Record<number, string> = {
  5001: 'story-sun',
  5002: 'story-kitchen',
  5010: 'story-cabinet',
  5013: 'story-hundred',
};

/**
 * Finds the object itself; a copy would give -1 and so no author or text.
 */
const placeOf = (article: Article) => articles.indexOf(article);

export const authorOf = (article: Article) => authors[placeOf(article) % authors.length];

/**
 * True for places 2, 6 and 10, which are articles 5003, 5007 and 5011.
 */
export const hasSound = (article: Article) => placeOf(article) % 4 === 2;

const findArticle = (articleId: unknown) =>
  articles.find((article) => article.articleId === number(articleId));

export function askedArticle(articleId: unknown): Article {
  const article = findArticle(articleId);
  if (!article) throw new Refusal('文章已下架');
  return article;
}

/** A design case for each style in the article's pictures. */
export function casesOf({ pictures }: Article) {
  return cases
    .filter(({ style }) => pictures.some((picture) => picture.includes(`/${style.key}-`)))
    .filter((design, index, all) => all.findIndex(({ style }) => style === design.style) === index);
}

/**
 * The first article starts at a fixed 128,400 views, the others at 17 per praise: the second has
 * 1187 * 17 = 20,179.
 */
export const listedArticle = (article: Article, views: number, categoryId?: number): LifeArticleItem => ({
  articleId: article.articleId,
  title: article.title,
  coverUrl: article.pictures[0],
  browseCount: (placeOf(article) ? article.praiseCount * 17 : 128_400) + views,
  contentType: hasSound(article) && categoryId !== 6 ? 1 : 0,
  ...authorOf(article),
  categoryId,
  videoUrl: categoryId === 6 ? `media://${films[article.articleId]}.webm` : undefined,
});

export function bodyOf(article: Article): string {
  const sections = articleTexts[placeOf(article)].map((section, index) => {
    const [heading, text] = section.split('|');
    // The cover is already shown above the text, so sections start with the second picture. An
    // article with a single picture repeats it in the first section; later sections without one
    // get no image.
    const picture = article.pictures[index + 1] ?? (index ? undefined : article.pictures[0]);
    return `<h3>${heading}</h3><p>${text}</p>${picture ? `<img src="${picture}" alt="">` : ''}`;
  });
  const links =
    '想为自己的家做一份方案？<a href="rn://decoration/SubmitDesignDemandProcess">提交设计需求</a>，或者先<a href="rn://im/chat">问问小Kel</a>。';
  return `<p>${article.summary}。</p>${sections.join('')}<p>${links}</p>`;
}
