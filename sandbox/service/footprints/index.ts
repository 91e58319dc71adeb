/*
 * Builds the pages of what a user has viewed and collected, with design cases and articles brought
 * into one `Resource` shape. Both requests make rows of a title and a resource, and `groupedPage`
 * cuts the page first and groups it afterwards, so the page size counts resources and not groups.
 * Case visits come from the same store that `/footMark/addCase` writes to.
 */
import type { Resource } from '@/module/user/footprints/FootprintApi';
import { DAY, dayText } from '../dates';
import { findCase } from '../designCase/cases';
import { collectionOf } from '../designCase/collections';
import { type Body, number } from '../endpoint';
import { feature } from '../feature';
import type { Handlers, UndeclaredHandlers } from '../handlers';
import type { Article } from '../life/articles';
import { collectedArticles, viewedArticles } from '../life/reading';
import { pageOf } from '../page';
import { caseVisits, noteCaseVisit } from './caseVisits';

/**
 * A case that the catalogue no longer has still gets a row, marked as sold out, with a substitute
 * picture and text, so old visits and collected cases do not vanish from the pages.
 */
function caseResource(dnaId: number): Resource {
  const design = findCase(dnaId);
  const resource = { resourceId: dnaId, resourceType: 2, soldOut: !design };
  if (design)
    return { ...resource, headImage: design.pictures[0], title: design.title, desc: design.summary };
  return {
    ...resource,
    headImage: `picture://room/retro-living-${dnaId}`,
    title: '已下架的案例',
    desc: '该案例已不再提供',
  };
}

const articleResource = ({ articleId, pictures, title, summary }: Article): Resource => ({
  resourceId: articleId,
  resourceType: 1,
  soldOut: false,
  headImage: pictures[0],
  title,
  desc: summary,
});

function dayName(at: number): string {
  // Day texts are compared, not elapsed hours: a visit is under 今天 only if its day text equals the
  // present one, however short a time has passed.
  const names = { [dayText(Date.now())]: '今天', [dayText(Date.now() - DAY)]: '昨天' };
  return names[dayText(at)] ?? dayText(at);
}

type Row = [timeDesc: string, resource: Resource];

/** A group that runs over a page's end goes on under the same title. */
function groupedPage(rows: Row[], { pageNo, pageSize }: Body) {
  const page = pageOf(rows, pageNo, pageSize);
  // A `Set` keeps the order of first appearance, so the groups follow the rows. Rows titled 今天,
  // 今天, 昨天 give two groups, of two resources and one.
  const list = [...new Set(page.items.map(([timeDesc]) => timeDesc))].map((timeDesc) => ({
    timeDesc,
    footMarkResourceList: page.items.flatMap(([title, resource]) => (title === timeDesc ? resource : [])),
  }));
  return { list, pageNo: page.pageNo, totalPage: page.totalPages };
}

const handlers: Handlers = {
  '/queryUserFootMarkResource': (paging, { world, user }) => {
    // The two sources are merged and sorted before paging; otherwise the articles would all come
    // after the cases, and a page would not hold the latest visits.
    const visits = [
      ...caseVisits(world).flatMap(({ userId, dnaId, at }) =>
        userId === user.id ? { at, resource: caseResource(dnaId) } : [],
      ),
      ...viewedArticles(world, user).map(({ article, at }) => ({ at, resource: articleResource(article) })),
    ].sort((one, other) => other.at - one.at);
    return groupedPage(
      visits.map(({ at, resource }) => [dayName(at), resource]),
      paging,
    );
  },
  '/queryUserCollectResource': (paging, { world, user }) =>
    groupedPage(
      [
        ...collectionOf(world, user).map((dnaId): Row => ['收藏的案例', caseResource(dnaId)]),
        ...collectedArticles(world, user).map(({ article }): Row => ['收藏的文章', articleResource(article)]),
      ],
      paging,
    ),
};

const undeclaredHandlers: UndeclaredHandlers = {
  /** The host's own case page reports that it was opened. */
  '/footMark/addCase': ({ dnaId }, { world, user }) => {
    // An unknown id is passed over without a refusal. A repeated visit moves to the front instead
    // of being listed twice.
    if (findCase(number(dnaId))) noteCaseVisit(world, user, number(dnaId));
  },
};

export default feature({
  handlers,
  undeclaredHandlers,
  links: ['rn://user/MyFootPrintPage', 'rn://user/MyCollectionPage'],
});
