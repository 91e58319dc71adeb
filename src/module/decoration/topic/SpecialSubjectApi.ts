import { HttpUtil, type Id } from '@/services';
import type { DnaCaseItem } from '../designCase/DnaCaseItem';

export interface SubjectArticle {
  articleId: Id;
  title?: string;
  summary?: string;
  coverUrl?: string;
  browseCount?: number;
}

export interface SubjectCase extends DnaCaseItem {
  collectNum?: number;
}

export const ARTICLE_SUBJECT = 1;

export interface SpecialSubject {
  id?: Id;
  name?: string;
  desc?: string;
  headImage?: string;
  /** The tags, separated by ",". */
  label?: string;
  /** 1 articles, 2 design cases */
  type?: number;
  articleList?: SubjectArticle[];
  dnaList?: SubjectCase[];
}

export const SpecialSubjectApi = {
  queryDissertationDetail: HttpUtil.operation('/dissertation/queryDissertationDetail')<
    { id?: Id },
    SpecialSubject
  >(),
};

declare global {
  interface ServiceCalls {
    SpecialSubjectApi: typeof SpecialSubjectApi;
  }
}
