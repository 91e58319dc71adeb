/*
 * Describes the records that the life requests exchange and the two codes the feed compares them
 * with. `LifeHomeData` is the root of the home page and holds banners, categories, sections and
 * picks, while posts arrive separately as `ShareOrderPost`. Readers supply defaults for absent
 * values, so a new reader should do the same.
 */
import type { Id } from '@/services/request/Id';
import type { Sparse } from '@/services/request/Sparse';

/**
 * Compared with an article's `contentType`; a match puts the sound icon before the title.
 */
export const SOUND_ARTICLE = 1;
/**
 * Compared with the `categoryId` of articles and of whole sections, and acted on only in the tab.
 */
export const VIDEO_CATEGORY = 6;

export type LifeArticleItem = Sparse<{
  articleId: Id;
  title: string;
  coverUrl: string;
  browseCount: number;
  contentType: number;
  headUrl: string;
  penName: string;
  /**
   * Shown right after `penName` on the author line, which is cut to one line.
   */
  introduce: string;
  categoryId: number;
  videoUrl: string;
}>;

/** `type` 1 opens the article, any other the `pageUrl`. */
export type LifeBanner = Sparse<{ coverUrl: string; type: number; pageUrl: string; articleId: Id }>;

/**
 * A section of the home page is passed where this type is wanted although it lacks `iconUrl`, so
 * code that receives a category must cope without an icon.
 */
export type LifeCategory = Sparse<{
  categoryId: number;
  categoryName: string;
  iconUrl: string;
  openUrl: string;
}>;

/** `sortMode` 1 is a horizontal row. */
type LifeCategorySection = Omit<LifeCategory, 'iconUrl'> & {
  sortMode?: number | null;
  /**
   * Shown in full as a horizontal row, but cut to three entries in the vertical form.
   */
  articleList?: LifeArticleItem[] | null;
};

/**
 * The feed treats a list that is null, absent or empty alike, so each part of the page can drop
 * out without affecting the others.
 */
export interface LifeHomeData {
  bannerList?: LifeBanner[] | null;
  categoryList?: LifeCategory[] | null;
  commonArticleList?: LifeCategorySection[] | null;
  recommendList?: LifeArticleItem[] | null;
}

export type LifeArticle = Sparse<{
  title: string;
  summary: string;
  coverUrl: string;
  authorName: string;
  authorIntroduce: string;
  authorHeadUrl: string;
  /** HTML. */
  content: string;
  contentType: number;
  audioUrl: string;
  /**
   * A string here, a boolean in `LifeComment`, and a string or number in `ShareOrderPost`. A check
   * written for one of them does not carry over to the others.
   */
  praised: string;
  praiseCount: number;
  userCollect: boolean;
  collectNum: number;
  dnaInfos: { dnaId: Id; dnaStyleName: string; dnaStyle: Id }[];
}>;

export type ArticleCase = Sparse<{ dnaId: Id; dnaName: string; dnaHeadImage: string }>;

export type LifeComment = Sparse<{
  commentId: Id;
  avatar: string;
  userName: string;
  level: number;
  /**
   * Comes as text or as a number, so it needs a check before any date arithmetic; the same holds
   * for replies.
   */
  time: string | number;
  content: string;
  me: boolean;
  countPraised: number;
  praised: boolean;
  replyList: { userName: string; author: boolean; content: string; time: string | number }[];
}>;

export type DemandPopUp = Sparse<{
  copyWriter: string;
  hyperlinkText: string;
  hyperlinkOpenUrl: string;
  buttonList: { copyWriter: string; openUrl: string }[];
}>;

export type ShareOrderComment = Sparse<{
  commentId: Id;
  shareOrderId: Id;
  userNickName: string;
  replyNickName: string;
  comment: string;
  /** Who is the official account: 1 the commenter, 2 the one replied to, 3 both. */
  officialFlag: number;
  userOfficialName: string;
  userImg: string;
  createTimeDesc: string;
}>;

export type PostPicture = Sparse<{ smallImage: string; bigImage: string }>;

export type TopicData = Sparse<{
  id: Id;
  openPage: string;
  headImgData: { bigImage: string };
  authorImg: string;
  author: string;
  clickCount: number;
  topicType: number;
  /** HTML. */
  content: string;
  firstTitle: string;
  headImg: string;
  lastAllowed: number;
  allowedTag: number;
  praiseTag: boolean;
  storyList: { storyId: Id; coverImg: string; firstTitle: string }[];
}>;

export type ShareOrderPost = Sparse<{
  shareOrderId: Id;
  /** 0 is an owner's post, any other an entry of the editors. */
  type: number;
  userImgUrl: string;
  userNickName: string;
  /**
   * The name on the post card when the nickname is empty or not preferred.
   */
  showName: string;
  textContent: string;
  /**
   * The card shows the first four and uses `smallImage` as their key, so addresses within a post
   * should differ.
   */
  imgObj: PostPicture[];
  cityName: string;
  buildingAddress: string;
  createTimeText: string;
  canDeleteFlag: boolean;
  deleteFlag: number;
  praised: string | number;
  praiseNum: number;
  /**
   * The card takes its comment count from the length of this list, and 0 when it is absent.
   */
  comments: ShareOrderComment[];
  userOfficialName: string;
  buildingTopicData: TopicData;
}>;

/**
 * Fields that accompany a list rather than sit in it; any of them may be absent.
 */
export interface Paging {
  totalCount?: number;
  pageNo?: number;
  totalPage?: number;
}
