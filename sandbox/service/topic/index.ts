/*
 * Answers the query for one topic page and lists a sample link for each topic. A topic's articles
 * or design cases are turned into list items at the time of the request, the cases through
 * listedCase with the caller's own call.
 */
import { listedCase } from '../designCase/board';
import { number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { findTopic, topics } from './topics';

const TAKEN_DOWN = 102666;

const handlers: Handlers = {
  '/dissertation/queryDissertationDetail': ({ id }, call) => {
    const topic = findTopic(number(id));
    if (!topic) throw new Refusal('该专题已下线', TAKEN_DOWN);
    // Both lists are taken out so that the spread below passes on only the plain fields. The one
    // that a topic lacks stays undefined, and so does its list in the answer.
    const { cases, articles, ...heading } = topic;
    return {
      ...heading,
      type: articles ? 1 : 2,
      articleList: articles?.map(({ articleId, title, summary, pictures, praiseCount }) => ({
        articleId,
        title,
        summary,
        coverUrl: pictures[0],
        browseCount: praiseCount * 9,
      })),
      dnaList: cases
        ?.map((design) => listedCase(call, design))
        .map((item) => ({ ...item, collectNum: item.favoriteNum })),
    };
  },
};

export default feature({
  handlers,
  links: topics.map(({ id }) => `rn://decoration/SpecialSubjectPage?id=${id}` as const),
});
